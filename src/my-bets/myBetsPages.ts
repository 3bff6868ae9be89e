/*
 * Registers the bets page and a modal that opens over the tabs, both by route name. Each screen is
 * given as an import function, so its code is loaded only when lazyScreen calls for it.
 */
import { EventNames } from '#/analytics/catalogue/eventNames';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { titledByPage, withoutHeader } from '#/navigation/routes/screenConfig';

/**
 * Checked against Pages with satisfies, which keeps the exact route keys in the type.
 */
export const myBetsPages = {
  [RouteNames.MY_BETS]: {
    path: '/my-bets',
    tabs: [RouteNames.MY_BETS_TAB],
    options: titledByPage('My Bets'),
    pageViewedEvent: EventNames.MY_BETS_PAGE_VIEWED,
    screen: lazyScreen(() => import('./screen/MyBetsScreen')),
  },
  [RouteNames.MY_BETS_STATE_MODAL]: overTabs({
    owner: Owner.SESSION,
    options: withoutHeader,
    screen: lazyScreen(() => import('./listOptions/OtherStateModal')),
  }),
} satisfies Pages;
