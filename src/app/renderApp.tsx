import '#/config/copy/QVLocalisedString';
import { AppRegistry } from 'react-native';
import { handInParts } from '#/config/dependencies/appPart';
import { appParts } from './appParts';
import { RootApp } from './start/RootApp';

const ROOT_COMPONENT_NAME = 'QuorvelSportsbookNative';

export function renderApp() {
  handInParts(appParts);
  AppRegistry.registerComponent(ROOT_COMPONENT_NAME, () => RootApp);
}
