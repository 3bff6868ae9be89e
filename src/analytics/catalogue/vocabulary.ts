/** Where on screen an action happened. */
export const ModuleNames = {
  ACCOUNT: 'account',
  ACCOUNT_PANEL: 'account_panel',
  BETSLIP: 'betslip',
  BOX_SCORE_MODAL: 'boxscore_modal',
  CASINO_GAME_ZONE: 'casino_game_zone',
  CASINO_VANTRO: 'casino_vantro',
  CHOOSE_YOUR_REWARD: 'choose_your_reward',
  COUPON: 'coupon',
  DEAD_HEAT_MODAL: 'dead_heat_modal',
  EDIT_SELECTIONS: 'edit_selections',
  EVENT_DISPLAY: 'event_display',
  EVENT_PAGE: 'event_page',
  QV_PRO_ACCOUNT: 'qv_pro_account',
  QV_PRO_INTRO_MODAL: 'qv_pro_intro_modal',
  QV_PRO_PROGRAM_PAGE: 'qv_pro_program_page',
  QV_PRO_SUCCESS_MODAL: 'qv_pro_success_modal',
  FEATURED_PLAYERS: 'featured_players',
  FILTER_RIBBON: 'filter_ribbon',
  HOMEPAGE: 'homepage',
  LIVE_NOW_CASINO: 'live_now_casino',
  LIVE_PAGE_HEADER: 'live_page_header',
  LIVE_RACING_HOME: 'live_racing_home',
  LIVE_STATS_MODAL: 'live_stats_modal',
  MAIN_RIBBON: 'main_ribbon',
  MARKET_CAROUSEL: 'market_carousel',
  PAGE_RIBBON: 'page_ribbon',
  PARLAY_HUB: 'parlay_hub',
  PASS_THE_LEG: 'pass_the_leg',
  PLAYER_CARD: 'player_card',
  PLAYER_CAROUSEL: 'player_carousel',
  PLAY_BY_PLAY_MODAL: 'play_by_play_modal',
  PROMINENT_BANNER: 'prominent_banner',
  PROMO_HUB_HOME: 'promo_hub_home',
  PROMO_HUB_OFFER: 'promo_hub_offer',
  QL_VANTRO_GAME: 'ql_vantro_game',
  QUICK_BETS: 'quick_bets',
  REWARDS_DRAWER: 'rewards_drawer',
  REWARDS_HUB: 'rewards_hub',
  SCOREBOARD_CAROUSEL: 'scoreboard_carousel',
  SEARCH: 'search',
  TRENDING_MODULE: 'trending_module',
  UNKNOWN: 'unknown',
  WILDCARD_MODAL: 'wildcard_modal',
} as const;
/**
 * One import of this name gives both the constant and the union of its strings. `as const` on the
 * object keeps the strings literal; without it the union would widen to `string` and a misspelt
 * module would compile.
 */
export type ModuleNames = (typeof ModuleNames)[keyof typeof ModuleNames];

/**
 * Some strings stand both here and in `ModuleNames`, such as 'quick_bets' and 'prominent_banner'.
 * The types are plain string unions, so the compiler accepts a shared string as either one and
 * does not notice a constant taken from the wrong object.
 */
export const EventLabel = {
  ADD_TO_BETSLIP: 'add_to_betslip',
  BOX_SCORE_MODAL: 'boxscore_modal',
  CASINO: 'casino',
  DEPOSIT_RELOAD: 'deposit_reload',
  EVENT_POPULAR_SGP: 'event_popular_sgp',
  HERO_BANNER: 'hero_banner',
  IMAGE: 'image',
  MORE_INFO: 'more_info',
  PLAYER_HEADSHOT: 'player_headshot',
  PLAYER_NAME: 'player_name',
  PLAY_BY_PLAY_MODAL: 'play_by_play_modal',
  POPULAR_PARLAY: 'popular_parlay',
  POPULAR_SGP: 'popular_sgp',
  PRIMARY: 'primary',
  PROMINENT_BANNER: 'prominent_banner',
  QUICK_BETS: 'quick_bets',
  RACING: 'racing',
  SAVED_BETS: 'saved_bets',
  SCREEN_VIEW: 'screen_view',
  WAGER_AMOUNT_STAKE_TOO_LARGE: 'wager_amount_stake_too_large',
  WAGER_AMOUNT_STAKE_TOO_SMALL: 'wager_amount_stake_too_small',
} as const;
/**
 * Derived from the object, so a new entry joins the union by itself and a removed one turns its
 * remaining uses into compile errors.
 */
export type EventLabel = (typeof EventLabel)[keyof typeof EventLabel];

/**
 * 'betslip' and 'coupon' are also module names, but nothing ties the two entries together:
 * changing the string here leaves the other as it was.
 */
export const EventCategories = {
  BANNER: 'banner',
  BET: 'bet',
  BETSLIP: 'betslip',
  COUPON: 'coupon',
  NAVIGATION: 'navigation',
  PROMOS: 'promos',
  SPORTSBOOK: 'sportsbook',
} as const;
/**
 * `keyof typeof` gives the keys, and indexing with them gives the values, so the type accepts
 * 'bet' but not 'BET'.
 */
export type EventCategories = (typeof EventCategories)[keyof typeof EventCategories];

/** Where a bet was built or placed. */
export const BetModule = {
  BETSLIP: 'betslip',
  FAST_BET: 'fast_betslip',
  MYBETS: 'my_bets',
  PASS_THE_LEG: 'pass_the_leg',
} as const;
/**
 * The strings cannot be worked out from the keys: `FAST_BET` holds 'fast_betslip' and `MYBETS`
 * holds 'my_bets'. The type takes the strings.
 */
export type BetModule = (typeof BetModule)[keyof typeof BetModule];

/** Where a promotion tag stood. */
export const PromoTagLocationValues = {
  BETSLIP: 'betslip',
  MARKET_LEVEL: 'market_level',
  UNKNOWN: 'unknown',
} as const;
/**
 * `UNKNOWN` is an ordinary member, so a caller that cannot tell the place still satisfies the
 * type.
 */
export type PromoTagLocationValues = (typeof PromoTagLocationValues)[keyof typeof PromoTagLocationValues];

/**
 * No type of the same name goes with this constant; derive one with `typeof` where a parameter
 * needs it.
 */
export const FilterNames = { PLAYER_CARD_RECENT_PERFORMANCE: 'player_card_recent_performance' } as const;
export const ProductNames = { SPORTSBOOK_LOBBY: 'sportsbook_lobby' } as const;

/** The module that a tab bar names when the customer changes its tab. */
export const AnalyticsTabsModuleKey = {
  LIVE_TAB: 'live_tab',
  SPORTS_TAB: 'sports_tab',
  CUSTOM_EVENT_TAB: 'custom_event_tab',
  MY_BETS_TAB: 'my_bets_tab',
  PARLAY_HUB_TAB: 'parlay_hub_tab',
  COMPETITION_TAB: 'competition_tab',
  EVENT_TAB: 'event_tab',
  SEARCH_TAB: 'search_tab',
  EMPTY: '',
  COMBINED_ROUND_ROBIN_TEASERS_TAB: 'combined_round_robin_teasers_tab',
  PROMOTION_HUB: 'promotion_hub',
} as const;
/**
 * Not every member ends in '_tab': `PROMOTION_HUB` holds 'promotion_hub'. Code that handles these
 * values cannot rely on the suffix.
 */
export type AnalyticsTabsModuleKey = (typeof AnalyticsTabsModuleKey)[keyof typeof AnalyticsTabsModuleKey];
