/**
 * Every place that the router can show. A value is one segment of a web address, the screen's name in the navigation
 * container and the page id in content links, so a published one never changes.
 */
export const RouteNames = {
  // Container
  MAIN: 'main',
  NATIVE_MODAL: 'native-modal',
  // Tabs
  HOME_TAB: 'home-tab',
  H2_0_TAB: 'home-2-tab',
  LIVE_NOW_TAB: 'live-now-tab',
  ALL_SPORTS_TAB: 'all-sports-tab',
  MY_BETS_TAB: 'my-bets-tab',
  CASINO_TAB: 'casino-tab',
  RACING_TAB: 'racing-tab',
  PROMOS_TAB: 'promos-tab',
  REFER_TAB: 'refer-tab',
  EXPLORE_TAB: 'explore-tab',
  ACCOUNT_TAB: 'account-tab',
  // Content pages
  HOME: 'home',
  H2_0: 'home-2',
  LIVE: 'live',
  ALL_SPORTS: 'all-sports',
  SPORT: 'sport',
  COMPETITION: 'competition',
  EVENT: 'event',
  CUSTOM_CMS_PAGE: 'navigation',
  PARLAY_HUB: 'parlay-hub',
  SEARCH: 'search',
  EXPLORE: 'explore',
  REFER: 'refer',
  RACING: 'racing',
  MY_BETS: 'my-bets',
  PLAYER_PROPS: 'player-props',
  BOX_SCORE: 'box-score',
  PLAY_BY_PLAY: 'play-by-play',
  QUICK_BETS: 'quick-bets',
  KELVORA: 'kelvora',
  ZIB_AI: 'zib-ai',
  VIEW_ALL_PRODUCTS: 'view-all-products',
  BRAZE_INBOX: 'braze-inbox',
  SHARE_BET: 'share-bet',
  DEBUG: 'debug',
  UPCOMING_RACES: 'upcoming-races',
  PROHIBITION: 'prohibition',
  VELMORA: 'velmora',
  // Promotions
  PROMOTIONS: 'promotions',
  PROMOTIONS_IN_HOME_TAB: 'promotions-in-home-tab',
  PROMOTIONS_IN_MODAL: 'promotions-in-modal',
  PROMOTION_DETAILS: 'promotion-details',
  PROMOTIONS_CHOOSE_YOUR_REWARD: 'promotions-choose-your-reward',
  PROMOTIONS_QUORVEL_PRO_CHECKOUT: 'promotions-pro-checkout',
  PROMOTIONS_QUORVEL_PRO: 'promotions-pro',
  PROMOTIONS_QUORVEL_PRO_MANAGE: 'promotions-pro-manage',
  PROMOTIONS_WILDCARD: 'promotions-wildcard',
  // Pass the leg
  PASS_THE_LEG: 'pass-the-leg',
  PASS_THE_LEG_LANDING: 'pass-the-leg-landing',
  PASS_THE_LEG_LANDING_CONTENT: 'pass-the-leg-landing-content',
  PASS_THE_LEG_HOW_IT_WORKS: 'pass-the-leg-how-it-works',
  PASS_THE_LEG_SHARE: 'pass-the-leg-share',
  PASS_THE_LEG_HOLDING: 'pass-the-leg-holding',
  // Betslip and bets
  BETSLIP: 'betslip',
  ROUND_ROBIN: 'round-robin',
  TEASERS: 'teasers',
  COMBINED_RR_TEASERS: 'combined-rr-teasers',
  BET_PLACEMENT: 'bet-placement',
  OBP_BETSLIP: 'obp-betslip',
  QUICK_DEPOSIT: 'quick-deposit',
  DEEPLINK_ADD_TO_BETSLIP: 'add-to-betslip',
  EDITABLE_SELECTIONS: 'editable-selections',
  EDITABLE_BETTING_OPPORTUNITIES: 'editable-betting-opportunities',
  OBP_BET_PLACEMENT: 'obp-bet-placement',
  // Modals
  DDUI_MODAL: 'ddui-modal',
  EVENT_MODAL: 'event-modal',
  EVENT_TO_EVENT_MODAL: 'event-to-event-modal',
  MARKET_BLURB_MODAL: 'market-blurb-modal',
  MY_BETS_STATE_MODAL: 'my-bets-state-modal',
  EXPANDABLE_OBP_PLAYER_MODAL: 'expandable-obp-player-modal',
  BETTING_OPPORTUNITIES_MORE_LEGS_MODAL: 'betting-opportunities-more-legs-modal',
  EXPLORE_MODAL: 'explore-modal',
  WEB_VIEW_MODAL: 'web-view-modal',
  // Casino
  CASINO: 'casino',
  CASINO_GAME: 'casino-game',
  CASINO_QL_GAME: 'casino-ql-game',
  CASINO_EXTRA: 'casino-extra',
  CASINO_VANTRO_HUB: 'casino-vantro-hub',
  CASINO_GAME_INFO: 'casino-game-info',
  CASINO_PARTIAL_MODAL: 'casino-partial-modal',
  // Account and wallet
  LOGIN: 'login',
  LOGOUT: 'logout',
  JOIN: 'join',
  ACCOUNT: 'account',
  ACCOUNT_SUMMARY: 'account-summary',
  BALANCE: 'balance',
  DEPOSIT: 'deposit',
  WITHDRAWALS: 'withdrawals',
  VERIFICATION: 'verification',
  ACCEPT_TERMS: 'accept-terms',
  TRANSACTION_HISTORY: 'transaction-history',
  TAX_INFORMATION: 'tax-information',
  PREFERENCES: 'preferences',
  SUPPORT: 'support',
  RESPONSIBLE_GAMING: 'responsible-gaming',
  REALITY_CHECK: 'reality-check',
  SELECT_REGION: 'select-region',
  // Account web pages
  ACCOUNT_WEBVIEW: 'account-webview',
  DRAVIK_LOYALTY: 'dravik-loyalty',
  USER_LIMITS: 'user-limits',
  FAQ: 'faq',
  ABOUT: 'about',
  TERMS: 'terms',
  PRIVACY: 'privacy',
  FORGOTTEN_PASSWORD: 'forgot-password',
  BONUS_BETS: 'bonus-bets',
  PROFIT_BOOSTS: 'profit-boosts',
  BET_BACK: 'bet-back',
  NO_SWEATS: 'no-sweats',
  MY_SPEND: 'my-spend',
  VIP_ACCOUNT_MANAGER: 'vip-account-manager',
  VIP_EXCLUSIVE_BENEFITS: 'vip-exclusive-benefits',
  VIP_FAQ: 'vip-faq',
} as const satisfies Record<string, Lowercase<string>>;
export type RouteName = (typeof RouteNames)[keyof typeof RouteNames];

/** The content pages, as search names them. */
export const AppRouteNames = {
  EVENT: RouteNames.EVENT,
  SPORT: RouteNames.SPORT,
  COMPETITION: RouteNames.COMPETITION,
  CUSTOM_CMS_PAGE: RouteNames.CUSTOM_CMS_PAGE,
} as const;

const routeNames = new Set<string>(Object.values(RouteNames));

/** The route of that name, which editors may write in capitals; nothing for a text that names none. */
export function findRouteNameFrom(text: string | undefined): RouteName | undefined {
  const name = text?.toLowerCase();
  return name !== undefined && routeNames.has(name) ? (name as RouteName) : undefined;
}
