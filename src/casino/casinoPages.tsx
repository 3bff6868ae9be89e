/*
 * Declares the pages for casino, racing and explore as one record, keyed by route name. Each entry
 * joins display options to a screen whose module is imported through lazyScreen; some also have a
 * path and the forms that the parameters of a link must take. The options are either fixed objects
 * or functions given to screenConfig, which read the route's params or its navigation.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Platform } from 'react-native';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { codeForm, ownPageForm, sitePathForm } from '#/navigation/routes/linkParams';
import { overTabs, overTabsUnlessInTab, type Pages } from '#/navigation/routes/pageRecord';
import {
  closeButton,
  doneButton,
  overlay,
  screenConfig,
  standsOverTabs,
  withoutHeader,
} from '#/navigation/routes/screenConfig';
import { exploreHeaderRight } from './explore/exploreHeaderRight';
import { isRacingFeatureActive } from './racing/isRacingFeatureActive';
import { RacingExitButton } from './racing/RacingExitButton';

/**
 * The header depends on how the page was opened: a route with quicklaunch in its params shows
 * none, while the title is set in either case.
 */
const casinoScreenRouteConfig = screenConfig(({ params }) => ({
  title: QVLocalisedString('casino.header.title'),
  headerShown: !params.quicklaunch,
  presentation: 'fullScreenModal',
}));

/**
 * On iOS the game is a transparent modal with the default orientation and animation, elsewhere a
 * full-screen modal. The spread comes first, so that the keys written after it win.
 */
const casinoGameScreenRouteConfig: NativeStackNavigationOptions = isIOSDevice
  ? { ...withoutHeader, presentation: 'transparentModal', orientation: 'default', animation: 'default' }
  : { ...withoutHeader, presentation: 'fullScreenModal' };

/**
 * An empty title and not an absent one, because the native stack falls back to the route's name
 * when it has no title.
 */
const casinoExtraScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: '',
  headerRight: doneButton(navigation),
}));

/**
 * With the gesture off, a swipe on iOS doesn't dismiss the page. Only an iPad gets a presentation
 * here: elsewhere the condition is false, and spreading false adds no key. The system is compared
 * first because isPad exists for iOS alone.
 */
const casinoPartialModalScreenRouteConfig: NativeStackNavigationOptions = {
  ...withoutHeader,
  gestureEnabled: false,
  ...(Platform.OS === 'ios' && Platform.isPad && { presentation: 'fullScreenModal' }),
};

/**
 * The feature is asked inside the callback and not when the module loads. Title and button go
 * together: an empty title with RacingExitButton while it is active, otherwise the localised title
 * with the done button.
 */
const racingScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: isRacingFeatureActive() ? '' : QVLocalisedString('racing.header.title'),
  presentation: 'fullScreenModal',
  headerRight: isRacingFeatureActive() ? () => <RacingExitButton navigation={navigation} /> : doneButton(navigation),
}));

const exploreScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('app.tabs.explore'),
  // The first argument is the opposite of what standsOverTabs answers, so it is true for the page
  // inside a tab and false for the page over the tabs.
  headerRight: () => exploreHeaderRight(!standsOverTabs(navigation), navigation),
}));

const exploreModalRouteConfig = screenConfig(({ navigation }) => ({
  title: '',
  headerRight: closeButton(navigation),
}));

/** The shell's views get the params of these pages beside the session: there the tab, too, is only a code. */
const ofShell = { tab: codeForm };

/** The other products: casino, racing and what leads to them. */
export const casinoPages = {
  [RouteNames.CASINO]: overTabsUnlessInTab({
    path: '/casino',
    linkParams: { ...ofShell, category: codeForm, page: codeForm, quicklaunch: ownPageForm, gameUrl: ownPageForm },
    options: casinoScreenRouteConfig,
    screen: lazyScreen(() => import('./lobby/CasinoLobbyScreen')),
  }),
  [RouteNames.CASINO_GAME]: overTabsUnlessInTab({
    owner: Owner.CUSTOMER,
    options: casinoGameScreenRouteConfig,
    screen: lazyScreen(() => import('./game/LobbyGameScreen')),
  }),
  [RouteNames.CASINO_QL_GAME]: overTabsUnlessInTab({
    options: { ...withoutHeader, presentation: 'fullScreenModal' },
    screen: lazyScreen(() => import('./quickLaunch/QuickLaunchScreen')),
  }),
  [RouteNames.CASINO_EXTRA]: overTabsUnlessInTab({
    path: '/casino-extra',
    linkParams: { ...ofShell, content: codeForm },
    options: casinoExtraScreenRouteConfig,
    screen: lazyScreen(() => import('./extra/CasinoExtraScreen')),
  }),
  [RouteNames.CASINO_VANTRO_HUB]: overTabsUnlessInTab({
    options: overlay,
    screen: lazyScreen(() => import('./quickGames/CasinoVantroHubScreen')),
  }),
  // Tells of a game before it opens. No list leads there.
  [RouteNames.CASINO_GAME_INFO]: overTabsUnlessInTab({
    options: { ...overlay, animation: 'none' },
    screen: lazyScreen(() => import('./gameInfo/CasinoGameInfoScreen')),
  }),
  [RouteNames.CASINO_PARTIAL_MODAL]: overTabs({
    options: casinoPartialModalScreenRouteConfig,
    screen: lazyScreen(() => import('./quickLaunch/CasinoPartialModalScreen')),
  }),
  [RouteNames.RACING]: overTabs({
    path: '/racing',
    linkParams: { pathExtension: sitePathForm },
    options: racingScreenRouteConfig,
    screen: lazyScreen(() => import('./racing/RacingScreen')),
  }),
  [RouteNames.EXPLORE]: overTabsUnlessInTab({
    path: '/explore',
    tabs: [RouteNames.EXPLORE_TAB],
    options: exploreScreenRouteConfig,
    screen: lazyScreen(() => import('./explore/ExploreScreen')),
  }),
  [RouteNames.EXPLORE_MODAL]: overTabs({
    options: exploreModalRouteConfig,
    screen: lazyScreen(() => import('./explore/ExploreScreenModal')),
  }),
} satisfies Pages;
