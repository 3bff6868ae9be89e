import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { withoutHeader } from '#/navigation/routes/screenConfig';
import { browsingTabs, homeTabs } from '#/navigation/tabs/tabRoutes';

export const parlayPages = {
  [RouteNames.PARLAY_HUB]: {
    path: '/parlay-hub',
    tabs: browsingTabs,
    options: { title: QVLocalisedString('parlayHub.title'), ...withoutHeader },
    screen: lazyScreen(() => import('./hub/ParlayHubScreen')),
  },
  [RouteNames.BETTING_OPPORTUNITIES_MORE_LEGS_MODAL]: overTabs({ options: withoutHeader }),
  [RouteNames.EDITABLE_SELECTIONS]: overTabs({
    options: withoutHeader,
    pageViewedEvent: EventNames.EDITABLE_SELECTIONS_PAGE_VIEWED,
    screen: lazyScreen(() => import('./editing/EditableBOSelectionSwapNativeModal')),
  }),
  [RouteNames.EDITABLE_BETTING_OPPORTUNITIES]: overTabs({
    options: withoutHeader,
    pageViewedEvent: EventNames.EDITABLE_BETTING_OPPORTUNITIES_PAGE_VIEWED,
    screen: lazyScreen(() => import('./editing/EditableBOOverviewNativeModal')),
  }),

  [RouteNames.PASS_THE_LEG]: {},
  [RouteNames.PASS_THE_LEG_LANDING]: { path: '/pass-the-leg', tabs: homeTabs },
  [RouteNames.PASS_THE_LEG_LANDING_CONTENT]: {},
  [RouteNames.PASS_THE_LEG_HOW_IT_WORKS]: {},
  [RouteNames.PASS_THE_LEG_SHARE]: {},
  [RouteNames.PASS_THE_LEG_HOLDING]: overTabs({ path: '/pass-the-leg/join' }),
} satisfies Pages;
