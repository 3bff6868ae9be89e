import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { placeFor } from '#/config/dependencies/placeFor';
import { Flag } from '#/config/flags/flag';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { overTabs, overTabsWithoutTab, type Pages } from '#/navigation/routes/pageRecord';
import {
  closeButton,
  doneButton,
  overlay,
  screenConfig,
  standsOverTabs,
  withoutHeader,
} from '#/navigation/routes/screenConfig';
import { exploreHeaderRight } from './explore/exploreHeaderRight';

/** The way back from another product, once that product's page allows it. */
const ExitXSellButton = placeFor('ExitXSellButton');

export const isRacingFeatureActive = () => QVFeatureFlags.get(Flag.VORN_ENABLE_RACING_ANDROID);

const casinoScreenRouteConfig = screenConfig(({ params }) => ({
  title: QVLocalisedString('casino.header.title'),
  headerShown: !params.quicklaunch,
  presentation: 'fullScreenModal',
}));

const casinoGameScreenRouteConfig: NativeStackNavigationOptions = isIOSDevice
  ? { ...withoutHeader, presentation: 'transparentModal', orientation: 'default', animation: 'default' }
  : { ...withoutHeader, presentation: 'fullScreenModal' };

const casinoExtraScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: '',
  headerRight: doneButton(navigation),
}));

const casinoPartialModalScreenRouteConfig: NativeStackNavigationOptions = {
  ...withoutHeader,
  gestureEnabled: false,
  ...(Platform.OS === 'ios' && Platform.isPad && { presentation: 'fullScreenModal' }),
};

const racingScreenRouteConfig = screenConfig(({ navigation }) => {
  if (!isRacingFeatureActive()) {
    return {
      title: QVLocalisedString('racing.header.title'),
      presentation: 'fullScreenModal',
      headerRight: doneButton(navigation),
    };
  }
  return {
    title: '',
    presentation: 'fullScreenModal',
    headerRight: () => <ExitXSellButton showButton={false} text={QVLocalisedString('racing.header.backButtonText')} />,
  };
});

const exploreScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('app.tabs.explore'),
  headerRight: () => exploreHeaderRight(!standsOverTabs(navigation), navigation),
}));

const exploreModalRouteConfig = screenConfig(({ navigation }) => ({
  title: '',
  headerRight: closeButton(navigation),
}));

/** The other products: casino, racing and what leads to them. */
export const casinoPages = {
  [RouteNames.CASINO]: overTabsWithoutTab({ path: '/casino', options: casinoScreenRouteConfig }),
  [RouteNames.CASINO_GAME]: overTabsWithoutTab({ options: casinoGameScreenRouteConfig }),
  [RouteNames.CASINO_QL_GAME]: overTabsWithoutTab({ options: { ...withoutHeader, presentation: 'fullScreenModal' } }),
  [RouteNames.CASINO_EXTRA]: overTabsWithoutTab({ options: casinoExtraScreenRouteConfig }),
  [RouteNames.CASINO_VANTRO_HUB]: overTabsWithoutTab({ options: overlay }),
  [RouteNames.CASINO_GAME_INFO]: overTabsWithoutTab({ options: { ...overlay, animation: 'none' } }),
  [RouteNames.CASINO_PARTIAL_MODAL]: overTabs({ options: casinoPartialModalScreenRouteConfig }),
  [RouteNames.RACING]: overTabs({ path: '/racing', options: racingScreenRouteConfig }),
  [RouteNames.EXPLORE]: overTabsWithoutTab({
    path: '/explore',
    tabs: [RouteNames.EXPLORE_TAB],
    options: exploreScreenRouteConfig,
  }),
  [RouteNames.EXPLORE_MODAL]: overTabs({ options: exploreModalRouteConfig }),
} satisfies Pages;
