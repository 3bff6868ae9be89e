import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { doneButton, screenConfig, textOf, withoutHeader } from '#/navigation/routes/screenConfig';
import hasHideNativeHeadersFlag from './webViews/screens/hasHideNativeHeadersFlag';

const webViewModalRouteConfig = screenConfig(({ params, navigation }) => ({
  title: textOf(params.title),
  headerShown: !(typeof params.uri === 'string' && hasHideNativeHeadersFlag(params.uri)),
  headerRight: doneButton(navigation),
}));

const debugScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: 'Debug',
  headerRight: doneButton(navigation),
}));

/** The app's own pages around the customer's account; those of the account web site are in a list of theirs. */
export const accountPages = {
  [RouteNames.ACCOUNT_SUMMARY]: {
    tabs: [RouteNames.ACCOUNT_TAB],
    options: { title: QVLocalisedString('account.titles.account') },
    screen: lazyScreen(() => import('./screen/AccountScreen')),
  },
  [RouteNames.SELECT_REGION]: overTabs({
    path: '/select-region',
    screen: lazyScreen(() => import('./region/SelectRegionScreenContent')),
  }),
  [RouteNames.WEB_VIEW_MODAL]: overTabs({
    owner: Owner.CUSTOMER,
    options: webViewModalRouteConfig,
    screen: lazyScreen(() => import('./webViews/screens/WebViewModal')),
  }),
  // It has no screen, and nothing leads here.
  [RouteNames.PROHIBITION]: overTabs({
    options: { ...withoutHeader, presentation: 'transparentModal', animation: 'slide_from_bottom' },
  }),
  [RouteNames.DEBUG]: overTabs({
    options: debugScreenRouteConfig,
    screen: lazyScreen(() => import('./support/SupportDebugScreen')),
  }),
} satisfies Pages;
