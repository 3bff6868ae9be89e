import { EventNames } from '#/analytics/catalogue/eventNames';
import { MODAL_ANIMATION_DURATION } from '#/betslip/sharing/shareVocabulary';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import { codeForm, textForm } from '#/navigation/routes/linkParams';
import { overTabs, type PageRecord, type Pages } from '#/navigation/routes/pageRecord';
import { overlay, withoutHeader } from '#/navigation/routes/screenConfig';
import { browsingTabs, homeTabs } from '#/navigation/tabs/tabRoutes';
import { createPassTheLegCanActivateGuard } from './passTheLeg/passTheLegGuard';

/** The web site has no stack of group builds that such a page could open over: there it lies over the tabs. */
function overGroupBuilds(page: PageRecord): PageRecord {
  const guarded = { ...page, canActivate: createPassTheLegCanActivateGuard };
  return isWeb ? overTabs(guarded) : guarded;
}

export const parlayPages = {
  [RouteNames.PARLAY_HUB]: {
    path: '/parlay-hub',
    tabs: browsingTabs,
    options: { title: QVLocalisedString('parlayHub.title'), ...withoutHeader },
    screen: lazyScreen(() => import('./hub/ParlayHubScreen')),
  },
  [RouteNames.BETTING_OPPORTUNITIES_MORE_LEGS_MODAL]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./cards/MoreLegsModalScreen')),
  }),
  [RouteNames.EDITABLE_SELECTIONS]: overTabs({
    owner: Owner.CUSTOMER,
    options: withoutHeader,
    pageViewedEvent: EventNames.EDITABLE_SELECTIONS_PAGE_VIEWED,
    screen: lazyScreen(() => import('./editing/EditableBOSelectionSwapNativeModal')),
  }),
  [RouteNames.EDITABLE_BETTING_OPPORTUNITIES]: overTabs({
    owner: Owner.CUSTOMER,
    options: withoutHeader,
    pageViewedEvent: EventNames.EDITABLE_BETTING_OPPORTUNITIES_PAGE_VIEWED,
    screen: lazyScreen(() => import('./editing/EditableBOOverviewNativeModal')),
  }),

  [RouteNames.PASS_THE_LEG]: overGroupBuilds({
    path: '/pass-the-leg/build',
    linkParams: { collabBetSlipId: codeForm },
    owner: Owner.CUSTOMER,
    options: { ...withoutHeader, title: QVLocalisedString('passTheLeg.landing.title') },
    screen: lazyScreen(() => import('./passTheLeg/groupBuild/PassTheLegScreen')),
  }),
  [RouteNames.PASS_THE_LEG_LANDING]: {
    path: '/pass-the-leg',
    linkParams: { collabBetSlipId: codeForm },
    tabs: homeTabs,
    // Whatever lies over the list of group builds goes when a link or a close button leads here.
    params: { screen: RouteNames.PASS_THE_LEG_LANDING_CONTENT, pop: true },
    options: withoutHeader,
    screen: lazyScreen(() => import('./passTheLeg/PassTheLegStackNavigator')),
  },
  [RouteNames.PASS_THE_LEG_LANDING_CONTENT]: {
    // Links lead to its stack, the page above; the web site's address is that of the page that shows.
    path: '/pass-the-leg',
    options: { title: QVLocalisedString('passTheLeg.landing.title') },
    screen: lazyScreen(() => import('./passTheLeg/landing/PassTheLegLandingScreen')),
  },
  [RouteNames.PASS_THE_LEG_HOW_IT_WORKS]: overGroupBuilds({
    options: { ...withoutHeader, title: QVLocalisedString('passTheLeg.howItWorks.title') },
    screen: lazyScreen(() => import('./passTheLeg/howItWorks/PassTheLegHowItWorksScreen')),
  }),
  [RouteNames.PASS_THE_LEG_SHARE]: overTabs({
    owner: Owner.SESSION,
    options: { ...overlay, title: 'Share Pass The Leg', animationDuration: MODAL_ANIMATION_DURATION },
    screen: lazyScreen(() => import('./passTheLeg/sharing/PassTheLegShareScreen')),
  }),
  [RouteNames.PASS_THE_LEG_HOLDING]: overTabs({
    path: '/pass-the-leg/join',
    linkParams: { deepLinkUrl: textForm, collabBetSlipId: codeForm },
    screen: lazyScreen(() => import('./passTheLeg/sharing/PassTheLegHoldingScreen')),
  }),
} satisfies Pages;
