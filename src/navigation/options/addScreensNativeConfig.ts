import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { accountRoutes, unifiedModulesRoutes } from '../routes/routeTable';
import type { RouteState, ScreenOptions } from '../stacks/appRouting';
import * as account from './accountScreenConfigs';
import * as bets from './betScreenConfigs';
import * as casino from './casinoScreenConfigs';
import * as content from './contentScreenConfigs';
import * as promotions from './promotionScreenConfigs';
import * as tabs from './tabConfigs';

const webPages = Object.fromEntries(
  [...accountRoutes, ...unifiedModulesRoutes].map(({ name }) => [name, account.awWebViewScreenRouteConfig]),
);

const configs: Partial<Record<RouteName, ScreenOptions>> = {
  ...webPages,

  [RouteNames.ACCOUNT_TAB]: tabs.accountTabRouteConfig,
  [RouteNames.ALL_SPORTS_TAB]: tabs.allSportsTabRouteConfig,
  [RouteNames.CASINO_TAB]: tabs.casinoTabRouteConfig,
  [RouteNames.EXPLORE_TAB]: tabs.exploreTabRouteConfig,
  [RouteNames.H2_0_TAB]: tabs.h20TabRouteConfig,
  [RouteNames.HOME_TAB]: tabs.homeTabRouteConfig,
  [RouteNames.LIVE_NOW_TAB]: tabs.liveNowTabRouteConfig,
  [RouteNames.MY_BETS_TAB]: tabs.myBetsTabRouteConfig,
  [RouteNames.PROMOS_TAB]: tabs.promosTabRouteConfig,
  [RouteNames.RACING_TAB]: tabs.racingTabRouteConfig,
  [RouteNames.REFER_TAB]: tabs.referAFriendTabRouteConfig,

  [RouteNames.ALL_SPORTS]: content.allSportsScreenRouteConfig,
  [RouteNames.COMPETITION]: content.competitionScreenRouteConfig,
  [RouteNames.CUSTOM_CMS_PAGE]: content.customCMSPageScreenRouteConfig,
  [RouteNames.DDUI_MODAL]: content.dduiModalScreenRouteConfig,
  [RouteNames.EVENT]: content.eventScreenRouteConfig,
  [RouteNames.EVENT_MODAL]: content.eventModalScreenRouteConfig,
  [RouteNames.EVENT_TO_EVENT_MODAL]: content.eventToEventModalScreenRouteConfig,
  [RouteNames.EXPLORE]: content.exploreScreenRouteConfig,
  [RouteNames.EXPLORE_MODAL]: content.exploreModalRouteConfig,
  [RouteNames.H2_0]: content.h20ScreenRouteConfig,
  [RouteNames.HOME]: content.homeScreenRouteConfig,
  [RouteNames.KELVORA]: content.kelvoraRouteConfig,
  [RouteNames.LIVE]: content.liveScreenRouteConfig,
  [RouteNames.MARKET_BLURB_MODAL]: content.marketBlurbModalScreenRouteConfig,
  [RouteNames.PARLAY_HUB]: content.parlayHubScreenRouteConfig,
  [RouteNames.SEARCH]: content.searchScreenRouteConfig,
  [RouteNames.SPORT]: content.sportScreenRouteConfig,
  [RouteNames.UPCOMING_RACES]: content.upcomingRacesRouteConfig,
  [RouteNames.ZIB_AI]: content.zibAiRouteConfig,

  [RouteNames.BETSLIP]: bets.betSlipScreenRouteConfig,
  [RouteNames.BETTING_OPPORTUNITIES_MORE_LEGS_MODAL]: bets.bettingOpportunitiesShowMoreModalScreenRouteConfig,
  [RouteNames.BET_PLACEMENT]: bets.betPlacementScreenRouteConfig,
  [RouteNames.COMBINED_RR_TEASERS]: bets.combinedRoundRobinTeasersConfig,
  [RouteNames.DEEPLINK_ADD_TO_BETSLIP]: bets.deepLinkAddToBetSlipScreenRouteConfig,
  [RouteNames.EDITABLE_BETTING_OPPORTUNITIES]: bets.editableBettingOpportunitiesRouteConfig,
  [RouteNames.EDITABLE_SELECTIONS]: bets.editableSelectionsRouteConfig,
  [RouteNames.EXPANDABLE_OBP_PLAYER_MODAL]: bets.expandableOBPPlayerModalRouteConfig,
  [RouteNames.MY_BETS]: bets.myBetsScreenRouteConfig,
  [RouteNames.MY_BETS_STATE_MODAL]: bets.myBetsOtherStateModalScreen,
  [RouteNames.OBP_BETSLIP]: bets.OBPBetslipConfig,
  [RouteNames.OBP_BET_PLACEMENT]: bets.obpBetPlacementScreenRouteConfig,
  [RouteNames.ROUND_ROBIN]: bets.roundRobinScreenRouteConfig,
  [RouteNames.SHARE_BET]: bets.shareBetScreenRouteConfig,
  [RouteNames.TEASERS]: bets.teasersScreenRouteConfig,

  [RouteNames.CASINO]: casino.casinoScreenRouteConfig,
  [RouteNames.CASINO_EXTRA]: casino.casinoExtraScreenRouteConfig,
  [RouteNames.CASINO_GAME]: casino.casinoGameScreenRouteConfig,
  [RouteNames.CASINO_GAME_INFO]: casino.casinoGameInfoScreenRouteConfig,
  [RouteNames.CASINO_PARTIAL_MODAL]: casino.casinoPartialModalScreenRouteConfig,
  [RouteNames.CASINO_QL_GAME]: casino.casinoQuickLaunchGameRouteConfig,
  [RouteNames.CASINO_VANTRO_HUB]: casino.casinoVantroHubScreenRouteConfig,
  [RouteNames.RACING]: casino.racingScreenRouteConfig,

  [RouteNames.PROMOTIONS]: promotions.inAppPromotionsScreenRouteConfig,
  [RouteNames.PROMOTIONS_CHOOSE_YOUR_REWARD]: promotions.ChooseYourRewardRouteConfig,
  [RouteNames.PROMOTIONS_IN_HOME_TAB]: promotions.inAppPromotionsScreenRouteConfig,
  [RouteNames.PROMOTIONS_IN_MODAL]: promotions.promotionsModal,
  [RouteNames.PROMOTIONS_QUORVEL_PRO]: promotions.promotionsQuorvelProScreenRouteConfig,
  [RouteNames.PROMOTIONS_QUORVEL_PRO_CHECKOUT]: promotions.promotionsQuorvelProCheckoutScreenRouteConfig,
  [RouteNames.PROMOTIONS_QUORVEL_PRO_MANAGE]: promotions.promotionsQuorvelProManageScreenRouteConfig,
  [RouteNames.PROMOTIONS_WILDCARD]: promotions.wildcardScreenRouteConfig,
  [RouteNames.PROMOTION_DETAILS]: promotions.inAppPromotionDetailsViewScreenRouteConfig,
  [RouteNames.REFER]: promotions.referAFriendScreenRouteConfig,

  [RouteNames.ACCOUNT_SUMMARY]: account.accountScreenRouteConfig,
  [RouteNames.BRAZE_INBOX]: account.brazeInboxScreenRouteConfig,
  [RouteNames.DEBUG]: account.debugScreenRouteConfig,
  [RouteNames.PREFERENCES]: account.preferencesRouteConfig,
  [RouteNames.PROHIBITION]: account.prohibitionScreenRouteConfig,
  [RouteNames.VIEW_ALL_PRODUCTS]: account.allProductsRouteConfig,
  [RouteNames.WEB_VIEW_MODAL]: account.webViewModalRouteConfig,
};

/** How a route's screen is shown. Features answer for the screens that they keep to themselves. */
export const addScreensNativeConfig = ({ name }: RouteState): ScreenOptions | undefined => configs[name as RouteName];
