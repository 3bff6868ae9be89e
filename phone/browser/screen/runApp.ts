import '../../../src/config/theme/fonts/fontFallbacks.css';
import '../../../src/index.ts';
import { AppRegistry } from 'react-native';
import type { LaunchProperties } from '#/config/launch/launchTypes';

export function runApp(initialProps: LaunchProperties) {
  AppRegistry.runApplication('QuorvelSportsbookNative', { rootTag: document.getElementById('root'), initialProps });
}
