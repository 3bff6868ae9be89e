import { EventNames } from '#/analytics/catalogue/eventNames';
import LocalisedString from '#/config/copy/LocalisedString';
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { Owner } from '#/config/session/owner';
import { lazyScreen } from '#/navigation/frame/lazyScreen';
import type { ScreenCloser } from '#/navigation/headers/HeaderDoneButton';
import { codeForm, textForm } from '#/navigation/routes/linkParams';
import { overTabs, overTabsUnlessInTab, type Pages } from '#/navigation/routes/pageRecord';
import { doneButton, screenConfig, standsOverTabs, withoutHeader } from '#/navigation/routes/screenConfig';
import { browsingTabs, homeTabs } from '#/navigation/tabs/tabRoutes';
import { VelmoraHeaderClose } from './loyalty/VelmoraHeaderClose';

const packageCloseButton = (navigation: ScreenCloser) =>
  doneButton(navigation, { textOverride: LocalisedString('promotions.modalCloseButtonOverride') });

/** In a tab the container's back button leads out; over the tabs there is none. */
const inTabOrOver = (titleKey: CopyKey) =>
  screenConfig(({ navigation }) => ({
    title: QVLocalisedString(titleKey),
    ...(standsOverTabs(navigation) && { headerRight: packageCloseButton(navigation) }),
  }));

const closable = (titleKey: CopyKey) =>
  screenConfig(({ navigation }) => ({
    title: QVLocalisedString(titleKey),
    headerRight: packageCloseButton(navigation),
  }));

const inAppPromotionsScreenRouteConfig = inTabOrOver('generosity.promotionsHub.rewards');

const promotionsModal = screenConfig(({ params, navigation }) => ({
  title: QVLocalisedString(
    params.promoCode ? 'generosity.promotionsHub.promotionsView' : 'generosity.promotionsHub.rewards',
  ),
  headerRight: packageCloseButton(navigation),
}));

const referAFriendScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: LocalisedString('referAFriend.navBarTitle'),
  ...(standsOverTabs(navigation) && { headerRight: doneButton(navigation) }),
}));

const velmoraScreenRouteConfig = screenConfig(({ navigation }) => ({
  title: QVLocalisedString('generosity.velmora.overlay.title'),
  headerRight: () => <VelmoraHeaderClose navigation={navigation} />,
}));

const membershipShop = lazyScreen(() => import('./membership/checkout/CheckoutScreen'));
const promotionsScreen = lazyScreen(() => import('./promotions/hub/PromotionsScreen'));

export const rewardsPages = {
  [RouteNames.PROMOTIONS]: overTabs({
    path: '/promotions',
    linkParams: { promoCode: textForm, displayCasinoOnly: codeForm },
    tabs: browsingTabs,
    options: inAppPromotionsScreenRouteConfig,
    screen: promotionsScreen,
  }),
  [RouteNames.PROMOTIONS_IN_HOME_TAB]: {
    tabs: homeTabs,
    options: inAppPromotionsScreenRouteConfig,
    screen: promotionsScreen,
  },
  [RouteNames.PROMOTIONS_IN_MODAL]: overTabs({ options: promotionsModal, screen: promotionsScreen }),
  [RouteNames.PROMOTION_DETAILS]: overTabs({
    path: '/promotions/:promoCode',
    linkParams: { promoCode: textForm },
    tabs: browsingTabs,
    options: inTabOrOver('generosity.promotionsHub.promotionsView'),
    pageViewedEvent: EventNames.PROMO_OFFER_PAGE_VIEWED,
    screen: lazyScreen(() => import('./promotions/details/PromotionDetailsScreen')),
  }),
  [RouteNames.PROMOTIONS_CHOOSE_YOUR_REWARD]: overTabs({
    options: withoutHeader,
    screen: lazyScreen(() => import('./promotions/choice/ChooseYourRewardScreen')),
  }),
  [RouteNames.PROMOTIONS_QUORVEL_PRO]: overTabs({
    path: '/promotions-pro',
    options: { ...withoutHeader, title: 'Quorvel Pro' },
    screen: lazyScreen(() => import('./membership/program/PromotionsQuorvelProScreen')),
  }),
  [RouteNames.PROMOTIONS_QUORVEL_PRO_CHECKOUT]: overTabs({
    path: '/promotions-pro-checkout',
    owner: Owner.CUSTOMER,
    options: closable('generosity.qvPro.checkout.title'),
    screen: membershipShop,
  }),
  [RouteNames.PROMOTIONS_QUORVEL_PRO_MANAGE]: overTabs({
    path: '/promotions-pro-manage',
    owner: Owner.CUSTOMER,
    options: closable('generosity.qvPro.manage.title'),
    screen: membershipShop,
  }),
  [RouteNames.PROMOTIONS_WILDCARD]: overTabs({
    options: { ...withoutHeader, presentation: 'transparentModal' },
    screen: lazyScreen(() => import('./cardGame/WildcardScreen')),
  }),
  [RouteNames.REFER]: overTabsUnlessInTab({
    path: '/refer',
    tabs: [RouteNames.REFER_TAB],
    options: referAFriendScreenRouteConfig,
    screen: lazyScreen(() => import('./referral/ReferAFriendScreen')),
  }),
  [RouteNames.VELMORA]: overTabs({
    path: '/velmora',
    options: velmoraScreenRouteConfig,
    screen: lazyScreen(() => import('./loyalty/VelmoraScreen')),
  }),
} satisfies Pages;
