/*
 * Maps the betslip's route names to page records, which ofBetslip and overTabs make from options,
 * a screen and, for some, a path. Screens are given as import() callbacks, so listing a page here
 * doesn't load its code together with this table.
 */
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { codeForm, numberForm, textForm } from '#/navigation/routes/linkParams';
import { ofBetslip, overTabs, type Pages } from '#/navigation/routes/pageRecord';
import { overlay, withoutHeader } from '#/navigation/routes/screenConfig';
import { MODAL_ANIMATION_DURATION } from './sharing/shareVocabulary';

/**
 * The `satisfies` at the end checks the table against Pages but keeps its exact type, so the keys
 * stay known one by one. Placing and sharing a bet have no path of their own. The add-to-betslip
 * page gives a form to each parameter of its link; selectionId is a number there, as in a BetLeg.
 * For sharing, animationDuration follows the spread and so wins over the one in overlay.
 */
export const betslipPages = {
  [RouteNames.BETSLIP]: ofBetslip({
    path: '/betslip',
    options: withoutHeader,
    screen: lazyScreen(() => import('./screen/MainBetslipScreen')),
  }),
  [RouteNames.ROUND_ROBIN]: ofBetslip({
    path: '/round-robin',
    options: withoutHeader,
    screen: lazyScreen(() => import('./otherViews/roundRobin/RoundRobinScreen')),
  }),
  [RouteNames.TEASERS]: ofBetslip({
    path: '/teasers',
    options: withoutHeader,
    screen: lazyScreen(() => import('./otherViews/teasers/TeasersScreen')),
  }),
  [RouteNames.COMBINED_RR_TEASERS]: ofBetslip({
    path: '/combined-rr-teasers',
    options: withoutHeader,
    screen: lazyScreen(() => import('./otherViews/teasers/CombinedRoundRobinTeasersScreen')),
  }),
  [RouteNames.BET_PLACEMENT]: ofBetslip({
    options: overlay,
    screen: lazyScreen(() => import('./receipts/BetPlacementScreen')),
  }),
  [RouteNames.DEEPLINK_ADD_TO_BETSLIP]: overTabs({
    path: '/add-to-betslip',
    linkParams: {
      marketId: codeForm,
      selectionId: numberForm,
      shareBetId: textForm,
      shareCode: textForm,
      holdingVisited: codeForm,
    },
    options: { headerShown: false, presentation: 'transparentModal' },
    screen: lazyScreen(() => import('./sharing/received/DeepLinkAddToBetSlipScreen')),
  }),
  [RouteNames.SHARE_BET]: overTabs({
    owner: Owner.SESSION,
    options: { ...overlay, animationDuration: MODAL_ANIMATION_DURATION },
    screen: lazyScreen(() => import('./sharing/sheet/ShareBetScreen')),
  }),
} satisfies Pages;
