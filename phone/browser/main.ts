/*
 * Waits for the app's entry module, then starts the app in `root`.
 */
import '../../src/config/theme/fonts/fontFallbacks.css';
import { AppRegistry } from 'react-native';

await import('../../src/index.ts');
AppRegistry.runApplication('QuorvelSportsbookNative', { rootTag: document.getElementById('root'), initialProps: {} });
