/**
 * The vocabulary of analytics: the texts are the event names that the vendors know, in English whatever the customer's
 * language. Three of them are storage keys as well. Change none. Reports know all
 * of them, also those that no screen logs.
 */

export const BetSlipEvents = {
  OPENED_BETSLIP: 'Opened Betslip',
  CLOSED_BETSLIP: 'Closed Betslip',
  ADD_TO_BETSLIP: 'Add To Betslip',
  ADD_TO_BETSLIP_BLOCKED: 'Add To Betslip Blocked',
  BETSLIP_MODULE_VIEWED: 'Betslip Module Viewed',
  BETSLIP_TOOLTIP_OPENED: 'Betslip Tooltip Opened',
  INCREASED_SPREAD: 'Increased Spread',
  DECREASED_SPREAD: 'Decreased Spread',
  OPENED_MULTIBET_BETSLIP: 'Opened Multibet Betslip',
  REMOVED_SELECTION: 'Removed Selection',
  REMOVED_ALL_SELECTIONS: 'Removed All Selections',
  INFO_ICON_CLICKED: 'Info Icon Clicked',
  PREFERENCES_MODAL_VIEWED: 'Preferences Modal Viewed',
  PREFERENCES_MODAL_CLOSED: 'Preferences Modal Closed',
  BETSLIP_DEPOSIT_BUTTON_VIEWED: 'Betslip Deposit Button Viewed',
  BETSLIP_CTA_CLICKED: 'Betslip Cta Clicked',
  NAVIGATED_TO_LOGIN_FROM_BETSLIP: 'Navigated To Login From Betslip',
  SELECTION_SUCCESS: 'Selection Success',
  PLACED_SUCCESS: 'Placed Success',
  PLACED_ATTEMPT: 'Placed Attempt',
  PLACED_FAILED: 'Placed Failed',
  PLACED_IMPLY_FAILED: 'Placed Imply Failed',
  FIRST_PLACED_SUCCESS: 'First Placed Success',
  BETSLIP_ERROR: 'Betslip Error',
  BETSLIP_RELOAD_SCREEN_CLOSED: 'Betslip Reload Screen Closed',
  ODDS_MOVEMENT_TOGGLED_ON: 'Odds Movement Toggled On',
  ODDS_MOVEMENT_TOGGLED_OFF: 'Odds Movement Toggled Off',
  BETSLIP_TOGGLED_ON: 'Betslip Toggled On',
  BETSLIP_TOGGLED_OFF: 'Betslip Toggled Off',
  BETSLIP_REWARDS_NOT_ADDED: 'Betslip Rewards Not Added',
  BETSLIP_REWARDS_ADDED: 'Betslip Rewards Added',
  BETSLIP_REWARDS_SELECTED: 'Betslip Rewards Selected',
  OPENED_INFO_ICON: 'Opened Info Icon',
  CHECKED_SELECTION: 'Checked Selection',
  UNCHECKED_SELECTION: 'Unchecked Selection',
  BETSLIP_CONTAINER_EXPANDED: 'Betslip Container Expanded',
  BETSLIP_CONTAINER_COLLAPSED: 'Betslip Container Collapsed',
  TRENDING_LEGS_EXPANDED: 'Trending Legs Expanded',
  BETSLIP_INFO_CTA_CLICKED: 'Cta Clicked',
  BETSLIP_FIELD_ERROR: 'Field Error',
  BETSLIP_WAGER_COMPLETED: 'Betslip Wager Field Completed',
  BETSLIP_TO_WIN_COMPLETED: 'Betslip To Win Field Completed',
  FAST_BET_EXPANDED: 'Fast Betslip Expanded',
  FAST_BET_COLLAPSED: 'Fast Betslip Collapsed',
  FAST_BET_TRANSITIONED: 'Fast Betslip Transitioned',
} as const;

export const CashoutEvents = {
  CASHOUT_CONFIRMED: 'Cashout Confirmed',
  CASHOUT_SUBMITTED: 'Cashout Submitted',
  CASHOUT_SUCCESS: 'Cashout Success',
  CASHOUT_FAILED: 'Cashout Failed',
} as const;

export const CasinoEvents = {
  CASINO_TRANSFER_BANNER_COMPLETED: 'Casino Transfer Banner Completed',
  CASINO_OPENED: 'Casino Opened',
  CASINO_GAME_SELECTED: 'Casino Game Selected',
  CASINO_QUICK_LAUNCH_GEO_FAILED: 'Casino Ql Transfer Geo Failed',
  CASINO_QUICK_LAUNCH_GEO_SUCCESS: 'Casino Ql Transfer Geo Successful',
  CASINO_QUICK_LAUNCH_LOGIN_PROMPT_CANCELLED: 'Casino Ql Login Prompt Cancelled',
  CASINO_QUICK_LAUNCH_LOGIN_SUCCESS: 'Casino Ql Seamless Login Success',
  CASINO_QUICK_LAUNCH_LOBBY_INITIALIZED: 'Casino Ql Lobby Initialized',
  CASINO_QUICK_LAUNCH_ENTRY_POINT_SELECTED: 'Casino Ql Entry Point Selected',
  CASINO_LOBBY_CLOSED: 'Casino Closed',
  CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_SHOW: 'Casino Game Geocomply Dialog Show',
  CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_HIDE: 'Casino Game Geocomply Dialog Hide',
  CASINO_GAME_GEOCOMPLY_BLOCK_WAGERING_FAILURE: 'Casino Game Geocomply Failure',
  CASINO_SBK_GAME_SELECTED: 'CAS SBK Game Selected',
} as const;

export const LiveBettingEvents = {
  PLAY_BY_PLAY_FETCH_ERROR: 'Play By Play Fetch Error',
  QUICK_BETS_FETCH_ERROR: 'Quick Bets Fetch Error',
  PLAY_BY_PLAY_MODAL_VIEWED: 'Play By Play Modal Viewed',
  PLAY_BY_PLAY_MODAL_CLOSED: 'Play By Play Modal Closed',
  PLAY_BY_PLAY_SECTION_EXPANDED: 'Play By Play Section Expanded',
  PLAY_BY_PLAY_SECTION_COLLAPSED: 'Play By Play Section Collapsed',
  BOX_SCORE_PLAYER_MARKETS_EXPANDED: 'Box Score Player Markets Expanded',
  BOX_SCORE_PLAYER_MARKETS_COLLAPSED: 'Box Score Player Markets Collapsed',
  BOX_SCORE_PLAYER_MARKETS_TAB_VIEWED: 'Box Score Player Markets Tab Viewed',
  BOX_SCORE_TEAM_SELECTED: 'Box Score Team Selected',
  BOX_SCORE_MODAL_VIEWED: 'Box Score Modal Viewed',
  BOX_SCORE_MODAL_CLOSED: 'Box Score Modal Closed',
  QUICK_BETS_PLAYER_MARKETS_EXPANDED: 'Quick Bets Player Markets Expanded',
  QUICK_BETS_PLAYER_MARKETS_COLLAPSED: 'Quick Bets Player Markets Collapsed',
  QUICK_BETS_PILL_SELECTED: 'Quick Bets Pill Selected',
  QUICK_BETS_FILTER_APPLIED: 'Quick Bets Filter Applied',
  MARKET_LINE_UPDATED: 'Market Line Updated',
  LSC_COMPARED: 'LSC Compared',
  SCOREBOARD_CHANGED: 'Live Event Score Board Changed',
} as const;

export const ParlayEvents = {
  PARLAY_HUB_FILTER_OPENED: 'Parlay Hub Filter Opened',
  PARLAY_HUB_FILTER_APPLIED: 'Parlay Hub Filter Applied',
  PARLAY_HUB_FILTER_CANCELLED: 'Parlay Hub Filter Cancelled',
  PARLAY_HUB_LEGS_EXPANDED: 'Parlay Hub Legs Expanded',
  PARLAY_HUB_LINK_CLICKED: 'Parlay Hub Link Clicked',
  PARLAY_MODULE_VIEWED: 'Parlay Module Viewed',
  SGP_MODULE_VIEWED: 'Sgp Module Viewed',
} as const;

export const PerimeterXEvents = {
  PERIMETER_X_CAPTCHA_REQUESTED: 'Perimeter X Captcha Requested',
  PERIMETER_X_CAPTCHA_COMPLETED: 'Perimeter X Captcha Completed',
  PERIMETER_X_INITIALIZATION_FAILURE: 'Perimeter X Initialization Failure',
  PERIMETER_X_INITIALIZATION_DETAIL: 'Perimeter X Initialization Detail',
} as const;

export const PromotionsEvents = {
  PROMOS: 'Promos',
  PROMOS_MODAL_OPENED: 'Promos Modal Opened',
  PROMOS_MODAL_CLOSED: 'Promos Modal Closed',
  PROMOS_CTA_CLICKED: 'Promos Cta Clicked',
  PROMOS_ACQUISITION_CTA_CLICKED: 'Promos Acquisition Cta Clicked',
  PROMOS_ACQUISITION_OFFER_VIEWED: 'Promos Acquisition Offer Viewed',
  PROMO_OFFER_PAGE_VIEWED: 'Promo Offer Page Viewed',
  PROMO_OFFER_LINK_CLICKED: 'Promo Offer Link Clicked',
  PROMO_OPT_IN_SUCCESSFUL: 'Promo Opt In Successful',
  PROMO_OPT_IN_SUBMITTED: 'Promo Opt In Submitted',
  PROMO_OPT_IN_FAILED: 'Promo Opt In Failed',
  CLICKED_PLAY_NOW: 'Clicked Play Now',
  BANNER_LINK_CLICKED: 'Banner Link Clicked',
  BANNER_VIEWED: 'Banner Viewed',
  PROMO_HUB_EXPANDED: 'Promo Hub Expanded',
  REWARD_ANIMATION_CLOSED: 'Reward Animation Closed',
  BONUS_BET_CLAIMED: 'Bonus Bet Claimed',
  PROFIT_BOOST_CLAIMED: 'Profit Boost Claimed',
  NO_SWEAT_CLAIMED: 'No Sweat Claimed',
  BOOST_BUILDER_CLAIMED: 'Boost Builder Claimed',
  BET_BACK_CLAIMED: 'Bet Back Claimed',
  EARLY_WIN_CLAIMED: 'Early Win Claimed',
  BET_BACK_USED: 'Bet Back Used',
  CHOOSE_YOUR_REWARD_PROMO_DETAILS_CLOSED: 'Promo Option Details Closed',
  CHOOSE_YOUR_REWARD_PROMO_DETAILS_OPENED: 'Promo Option Details Opened',
  CHOOSE_YOUR_REWARD_PROMO_LEARN_MORE_CLICKED: 'Promo Option CTA Clicked',
  PROMO_OFFER_CTA_CLICKED: 'Promo Offer CTA Clicked',
  QV_PRO_ELIGIBLE: 'Quorvel Pro Eligible',
  QV_PRO_OPTED_IN: 'Quorvel Pro Opted In',
  QV_PRO_INTRO_MODAL_VIEWED: 'Quorvel Pro Intro Modal Viewed',
  QV_PRO_INTRO_MODAL_CLOSED: 'Quorvel Pro Intro Modal Closed',
  QV_PRO_SUCCESS_MODAL_VIEWED: 'Quorvel Pro Opted In Modal Viewed',
  QV_PRO_SUCCESS_MODAL_CLOSED: 'Quorvel Pro Opted In Modal Closed',
  QV_PRO_CTA_CLICKED: 'Quorvel Pro CTA Clicked',
  QV_PRO_HUB_PRE_PAGE_VIEWED: 'Quorvel Pro Hub Pre Page Viewed',
  QV_PRO_HUB_POST_PAGE_VIEWED: 'Quorvel Pro Hub Post Page Viewed',
  QV_PRO_FAQ_SELECTED: 'Quorvel Pro FAQ Selected',
  QV_PRO_TERMS_AND_CONDITIONS_VIEWED: 'Quorvel Pro Terms Page Viewed',
  QV_PRO_SUBSCRIBE_CLICKED: 'Quorvel Pro Subscribe Clicked',
  QV_PRO_REWARD_HUB_CLICKED: 'Quorvel Pro Rewards Hub CTA Clicked',
  QV_PRO_PROMO_CARD_CLICKED: 'Quorvel Pro Learn More Card Link Clicked',
  QV_SBK_NFL_SIR_IAM_TRIGGER: 'QV SBK NFL Sir Iam Trigger',
} as const;

export const RewardsEvents = {
  REWARDS_MODULE_VIEWED: 'Rewards Module Viewed',
  REWARDS_CARD_VIEWED: 'Rewards Card Viewed',
  REWARDS_MODULE_OPENED: 'Rewards Module Opened',
  REWARDS_MODULE_CLOSED: 'Rewards Module Closed',
  REWARDS_CONTEXTUAL_OPENED: 'Rewards Contextual Opened',
  REWARDS_CONTEXTUAL_CLOSED: 'Rewards Contextual Closed',
  REWARDS_CONTEXTUAL_REWARDS_HUB_REDIRECT: 'Rewards Contextual Rewards Hub Redirect',
  REWARDS_TILE_SELECTED: 'Rewards Tile Selected',
  REWARDS_CONTEXTUAL_EXPANDED: 'Rewards Contextual Expanded',
  REWARDS_MODULE_LINK_CLICKED: 'Rewards Module Link Clicked',
  REWARDS_CARD_LINK_CLICKED: 'Rewards Card Link Clicked',
  REWARD_APPLIED: 'Reward Applied',
  REWARD_NOT_APPLIED: 'Reward Not Applied',
  VIEW_ALL_PROFIT_BOOSTS: 'View All Profit Boosts',
  VIEW_ALL_CASINO_BONUS: 'View All Casino Bonus',
  VIEW_ALL_RACING_BONUS: 'View All Racing Bonus',
  VIEW_ALL_NO_SWEAT_TOKENS: 'View All No Sweat Tokens',
  VIEW_ALL_LIVE_PROFIT_BOOSTS: 'View All Live Profit Boosts',
  YOUR_REWARDS_INFO_MODAL_OPENED: 'Your Rewards Info Modal Opened',
  YOUR_REWARDS_INFO_MODAL_CLOSED: 'Your Rewards Info Modal Closed',
  REWARDS_FILTER_APPLIED: 'Rewards Filter Applied',
  REWARDS_CTA_CLICKED: 'Rewards CTA Clicked',
  REWARDS_READABLE_CTA_CLICKED: 'Your Rewards CTA Clicked',
  BONUS_BETS_NONREDEEMABLEAMOUNT_ROUNDING_DECIMAL: 'Free Bets Nonredeemableamount Rounding Decimal',
  VIEW_ALL_BONUS_BETS: 'View All Free Bets',
  REWARDS_HUB_TAB_CLICKED: 'Rewards Hub Tab Viewed',
  QV_PRO_ACCOUNT_PAGE_CLICKED: 'Quorvel Pro Account Page CTA Clicked',
  WILD_CARD_MODAL_OPENED: 'Wildcard Modal Opened',
  WILD_CARD_OPT_IN_SUBMITTED: 'Wildcard Opt In Submitted',
  WILD_CARD_OPT_IN_SUCCESSFUL: 'Wildcard Opt In Successful',
  WILD_CARD_OPT_IN_FAILED: 'Wildcard Opt In Failed',
  WILD_CARD_MODAL_CTA_CLICKED: 'Wildcard Modal CTA Clicked',
} as const;

export const ScreenViewEvents = {
  CONTENT_LOADED: 'Content Loaded',
  HOME_PAGE_VIEWED: 'Home Page Viewed',
  HOME_PAGE_CONTENT_LOADED: 'Home Page Content Loaded',
  PAGE_TAB_VIEWED: 'Page Tab Viewed',
  PAGE_SUB_TAB_VIEWED: 'Page Sub Tab Viewed',
  EVENT_PAGE_VIEWED: 'Event Page Viewed',
  COMPETITION_PAGE_VIEWED: 'Competition Page Viewed',
  SPORT_PAGE_VIEWED: 'Sport Page Viewed',
  MAINTENANCE_PAGE_VIEWED: 'Maintenance Page Viewed',
  MY_BETS_PAGE_VIEWED: 'My Bets Page Viewed',
  PLAYER_PROPS_PAGE_VIEWED: 'Player Props Page Viewed',
  POP_NAV_LOADED: 'Pop Nav Loaded',
  SCREEN_LOAD: 'screen_load',
  CMS_PAGE_VIEWED: 'Navigation Page Viewed',
  EDITABLE_BETTING_OPPORTUNITIES_PAGE_VIEWED: 'Edit Selections Page Viewed',
  EDITABLE_SELECTIONS_PAGE_VIEWED: 'Edit Selections Detail Page Viewed',
} as const;

export const GlobalWalletEvents = {
  BALANCE_DETAILS_EXPANDED: 'Balance Details Expanded',
  BALANCE_DETAILS_COLLAPSED: 'Balance Details Collapsed',
  BALANCE_DETAILS_PAGE_VIEWED: 'Balance Details Page Viewed',
  PLAYABLE_BALANCE_INFO_OPENED: 'Playable Balance Info Opened',
  PLAYABLE_BALANCE_INFO_CLOSED: 'Playable Balance Info Closed',
  NAVIGATION_LINK_CLICKED: 'Navigation Link Clicked',
  YOUR_REWARDS_EXPANDED: 'Your Rewards Expanded',
  YOUR_REWARDS_COLLAPSED: 'Your Rewards Collapsed',
  BALANCE_DETAILS_CTA_CLICKED: 'Balance Details CTA Clicked',
} as const;

export const PageEvents = {
  MARKET_FILTER_APPLIED: 'Market Filter Applied',
} as const;

export const ShareBetEvents = {
  SOCIAL_SHARE_LINK_SELECTED: 'Social Share Link Selected',
  SOCIAL_SHARE_LINK_SELECTED_ERROR: 'Social Share Link Selected Error',
  SOCIAL_SHARE_LINK_SHARED: 'Social Share Link Shared',
  SOCIAL_SHARE_LINK_SHOWN: 'Social Share Link Shown',
  SOCIAL_SHARE_LINK_CLICKED: 'Social Share Link Clicked',
  SOCIAL_SHARE_LINK_COPIED: 'Social Share Link Copied',
  SOCIAL_SHARE_LINK_SHARE_FAILED: 'Social Share Link Share Failed',
  SHARED_BET_LANDING_PAGE_VIEWED: 'Shared Bet Landing Page Viewed',
  SOCIAL_SHARE_MODAL_CLOSED: 'Social Share Modal Closed',
  SHARED_OPEN_BET_CTA_CLICKED: 'Shared Open Bet CTA Clicked',
  INCORRECT_SHARE_BET_ID: 'Incorrect Share Bet ID',
} as const;

export const VIPEvents = {
  VIP_SIGNUP_CHECKBOX_CHECKED: 'VIP Attestation Field Completed',
  VIP_SIGNUP_FORM_SUBMITTED: 'VIP Attestation Form Submitted',
  VIP_SIGNUP_VIEWED: 'VIP Attestation Modal Viewed',
  VIP_SIGNUP_CTA_CLICKED: 'VIP Attestation CTA Clicked',
  VIP_MODAL_CTA_CLICKED: 'VIP Onboarding Modal CTA Clicked',
  VIP_CONFIRMATION_VIEWED: 'VIP Confirmation Modal Viewed',
  VIP_CONFIRMATION_MODAL_CLICKED: 'VIP Confirmation Modal CTA Clicked',
  VIP_MODAL_OPENED: 'VIP Onboarding Modal Opened',
  VIP_MODAL_VIEWED: 'VIP Onboarding Modal Viewed',
  VIP_MODAL_CLOSED: 'VIP Modal Closed',
  VIP_MODAL_SWIPED: 'VIP Onboarding Modal Page Swipes',
  VIP_SIGNUP_MODAL_CLOSED: 'VIP Attestation Modal Closed',
  VIP_CONFIRMATION_MODAL_CLOSED: 'VIP Confirmation Modal Closed',
  VIP_ATTESTATION_FORM_ERROR: 'VIP Attestation Form Error',
} as const;

export const PermissionStatusEvents = {
  LOCATION_PERMISSION_UNAVAILABLE: 'Location Permission Unavailable',
  LOCATION_PERMISSION_DENIED: 'Location Permission Denied',
  LOCATION_PERMISSION_LIMITED: 'Location Permission Limited',
  LOCATION_PERMISSION_GRANTED: 'Location Permission Granted',
  LOCATION_PERMISSION_BLOCKED: 'Location Permission Blocked',
} as const;

const otherEvents = {
  ACCOUNT_UM_GET_SESSION_ASYNC_RESPONSE: 'Account Um Get Session Async Response',
  ZIB_CLOSED: 'Zib Closed',
  ZIB_OPENED: 'Zib Opened',
  APPEARANCE_SELECTED: 'Appearance Selected',
  APP_SYNC_CONNECTED: 'App Sync Connected',
  APP_SYNC_CONNECTING: 'App Sync Connecting',
  APP_SYNC_DISCONNECTED: 'App Sync Disconnected',
  APP_SYNC_ERROR: 'App Sync Error',
  APP_SYNC_RECONNECTED: 'App Sync Reconnected',
  APP_SYNC_RECONNECTING: 'App Sync Reconnecting',
  AW_EVENTS: 'Aw Events',
  BETTING_OPPORTUNITY_TRANSFORM_ERROR: 'Betting Opportunity Transform Error',
  BET_ERROR: 'Bet Error',
  BET_RECEIPT_CTA_CLICKED: 'Bet Receipt Cta Clicked',
  BET_RECEIPT_XSELL_MODULE_CLOSED: 'Bet Receipt Xsell Module Closed',
  CACHED_REGION_MATCHED_QV_REGION: 'Cached Region Matched Qv Region',
  CASINO_VANTRO_CLOSED: 'Casino Vantro Closed',
  CASINO_VANTRO_GAME_SELECTED: 'Casino Vantro Game Selected',
  CASINO_VANTRO_OPENED: 'Casino Vantro Opened',
  CASINO_VANTRO_TOGGLED_OFF: 'Casino Vantro Toggled Off',
  CASINO_VANTRO_TOGGLED_ON: 'Casino Vantro Toggled On',
  CLICKED_CTA: 'Clicked Cta',
  CLICKED_SHARE: 'Clicked Share',
  CLOSED_COUPON: 'Closed Coupon',
  CLOSED_MODAL: 'Closed Modal',
  CLOSED_SHOW_ALL: 'Closed Show All',
  CLOSED_STATS_OVERLAY: 'Closed Stats Overlay',
  CONTEXTUAL_SEARCH_CLEARED: 'Contextual Search Cleared',
  DATA_VIZ_STREAMING_TOGGLED: 'Data Viz Streaming Toggled',
  DEAD_HEAT_LINK_CLICKED: 'Dead Heat Link Clicked',
  DEAD_HEAT_MODAL_CLOSED: 'Dead Heat Modal Closed',
  DEAD_HEAT_MODAL_VIEWED: 'Dead Heat Modal Viewed',
  DEPOSIT_FAILED: 'Deposit Failed',
  DEPOSIT_SUCCESS: 'Deposit Success',
  EDIT_SELECTIONS_MARKET_SELECTED: 'Edit Selections Market Selected',
  EDIT_SELECTIONS_MARKET_UPDATED: 'Edit Selections Market Updated',
  EVENT_HEADER_CLOSED: 'Event Header Closed',
  EVENT_HEADER_OPENED: 'Event Header Opened',
  EXPLORE_VIEW_TAG_INVALID: 'Explore View Tag Invalid',
  FAILED_TO_LOAD_FEATURE_FLAGS: 'Failed To Load Feature Flags',
  FIRST_APP_LAUNCH_IN_STATE: 'First App Launch In State',
  FIRST_DEPOSIT_ATTEMPT: 'First Deposit Attempt',
  FIRST_DEPOSIT_SUCCESS: 'First Deposit Success',
  GEO_BET_PLACEMENT_FAILURE: 'Geo Bet Placement Failure',
  IMPLY_BETS_CALLED: 'Imply Bets Called',
  LAUNCH_IN_STATE: 'Launch In State',
  LIVE_STATS_CLOSED: 'Live Stats Closed',
  LIVE_STATS_OPENED: 'Live Stats Opened',
  LIVE_STREAM_CLOSED: 'Live Stream Closed',
  LIVE_STREAM_OPENED: 'Live Stream Opened',
  LOGIN_ATTEMPT: 'Login Attempt',
  LOGIN_FAILED: 'Login Failed',
  LOGIN_SUCCESS: 'Login Success',
  MARKET_PRICE_SUBSCRIPTION_ERROR: 'Market Price Subscription Error',
  MARKET_PRICE_SUBSCRIPTION_UPDATE_ERROR: 'Market Price Subscription Update Error',
  MY_BETS_LIVE_TRACKING_OFF_TOGGLED: 'My Bets Live Tracking Off Toggled',
  MY_BETS_LIVE_TRACKING_ON_TOGGLED: 'My Bets Live Tracking On Toggled',
  NAVIGATED_TO: 'Navigated To',
  NAV_LINK_CLICKED: 'Nav Link Clicked',
  NEW_APP_VERSION_FIRST_ENTER_MY_BETS: 'New App Version First Enter My Bets',
  OPENED_COUPON: 'Opened Coupon',
  OPENED_SHOW_ALL: 'Opened Show All',
  OPENED_STATS_OVERLAY: 'Opened Stats Overlay',
  OPTIMISATION: 'Optimisation',
  PASS_THE_LEG_ADDED: 'Pass The Leg Added',
  PASS_THE_LEG_EVENT_SELECTED: 'Pass The Leg Event Selected',
  PASS_THE_LEG_GROUP_BUILD_OPENED: 'Pass The Leg Group Build Opened',
  PASS_THE_LEG_MODAL_CLOSED: 'Pass The Leg Modal Closed',
  PASS_THE_LEG_MODAL_OPENED: 'Pass The Leg Modal Opened',
  PILL_SELECTED: 'Pill Selected',
  PLACE_BET_LEG_GENERATOR_ERROR: 'Place Bet Leg Generator Error',
  PLAYER_CARD_FILTER_APPLIED: 'Player Card Filter Applied',
  PLAYER_CARD_INSIGHTS_COLLAPSED: 'Player Card Insights Collapsed',
  PLAYER_CARD_INSIGHTS_EXPANDED: 'Player Card Insights Expanded',
  PLAYER_CAROUSEL_CLOSED: 'Player Carousel Closed',
  PLAYER_CAROUSEL_OPENED: 'Player Carousel Opened',
  POPULAR_PARLAYS_FILTER_APPLIED: 'Popular Parlays Filter Applied',
  PULSE_MARKET_LINE_UPDATED: 'Pulse Market Line Updated',
  RACING_XSELL_CLOSED: 'Racing Xsell Closed',
  RECENT_SEARCH_CLEARED: 'Recent Search Cleared',
  RECENT_SEARCH_SELECTED: 'Recent Search Selected',
  RECENT_SEARCHES_ALL_CLEARED: 'Recent Searches All Cleared',
  REGION_CACHED: 'Region Cached',
  REGION_SELECTOR_LAUNCH_SPORTSBOOK_REGION_FALLBACK: 'Region Selector Launch Sportsbook Region Fallback',
  REGISTRATION_ATTEMPT: 'Registration Attempt',
  REGISTRATION_FAILED: 'Registration Failed',
  REGISTRATION_SUCCESSFUL: 'Registration Successful',
  SAVED_BET_INFO_ICON_CLICKED: 'Saved Bet Info Icon Clicked',
  SAVED_BET_REMOVED_FROM_SAVED_TAB: 'Saved Bet Removed From Saved Tab',
  SAVED_BET_TO_SAVED_TAB: 'Saved Bet To Saved Tab',
  SAW_MODAL: 'Saw Modal',
  SEARCH_AUTOCOMPLETE_TERM_SELECTED: 'Search Autocomplete Term Selected',
  SEARCH_BAR_CLEARED: 'Search Bar Cleared',
  SEARCH_INITIALIZED: 'Search Initialized',
  SEARCH_MODAL_CLOSED: 'Search Modal Closed',
  SEARCH_OPENED: 'Search Opened',
  SEARCH_PROMOTION_BANNER_CLICKED: 'Search Promotion Banner Clicked',
  SEARCH_RESULTS_RETURNED: 'Search Results Returned',
  SEARCH_RESULT_SELECTED: 'Search Result Selected',
  SEARCH_STARTED: 'Search Started',
  SEARCH_TRENDING_TERM_SELECTED: 'Search Trending Term Selected',
  SELECTION_MARKET_VIEW_SCROLLED: 'Selection Market View Scrolled',
  SESSION_ID_MISMATCH_USE_PLACE_BET: 'Session Id Mismatch Use Place Bet',
  VELMORA_CLOSED: 'Velmora Closed',
  SUBSCRIPTION_LATENCY: 'Subscription Latency',
  SUPPORT_CHAT_SUBJECT: 'Support Chat Subject',
  TRACK_LIVE_CLOSED: 'Track Live Closed',
  TRACK_LIVE_OPENED: 'Track Live Opened',
  UPCOMING_RACES_MODAL_OPENED: 'Upcoming Races Modal Opened',
  UPCOMING_RACES_SCROLLED: 'Upcoming Races Scrolled',
  VERIFICATION_FAILED: 'Verification Failed',
  VERIFICATION_SUCCESS: 'Verification Success',
  WITHDRAWAL_FAILED: 'Withdrawal Failed',
  WITHDRAWAL_SUCCESS: 'Withdrawal Success',
  KELVORA_CLOSED: 'Kelvora Closed',
  KELVORA_EXIT_MODAL_CTA_CLICKED: 'Kelvora Exit Modal Cta Clicked',
  KELVORA_OPENED: 'Kelvora Opened',
} as const;

/** Every event that the app logs by name. */
export const EventNames = {
  ...BetSlipEvents,
  ...CashoutEvents,
  ...CasinoEvents,
  ...LiveBettingEvents,
  ...ParlayEvents,
  ...PerimeterXEvents,
  ...PromotionsEvents,
  ...RewardsEvents,
  ...ScreenViewEvents,
  ...GlobalWalletEvents,
  ...PageEvents,
  ...ShareBetEvents,
  ...VIPEvents,
  ...PermissionStatusEvents,
  ...otherEvents,
} as const;

// The names that native libraries and the location component emit. Vendor lists take each group whole.

export const GeolocationEvents = {
  GEOLOCATION_REQUESTED: 'Geolocation Requested',
  GEOLOCATION_PASSED: 'Geolocation Passed',
  GEOLOCATION_FAILED: 'Geolocation Failed',
  GEOLOCATION_INVALIDATED: 'Geolocation Invalidated',
  GEOLOCATION_CONFIG_ERROR: 'Geolocation Config Error',
} as const;

export const AccountManagerEvents = {
  ACCOUNT_MANAGER_SESSION_STARTED: 'Account Manager Session Started',
  ACCOUNT_MANAGER_SESSION_ENDED: 'Account Manager Session Ended',
  ACCOUNT_MANAGER_SESSION_ERROR: 'Account Manager Session Error',
} as const;

export const SalesforceEvents = {
  SALESFORCE_CHAT_OPENED: 'Salesforce Chat Opened',
  SALESFORCE_CHAT_CLOSED: 'Salesforce Chat Closed',
  SALESFORCE_CHAT_ERROR: 'Salesforce Chat Error',
} as const;

export const AmplitudeExperimentDatadogEvents = {
  EXPERIMENT_FETCH_SUCCESS: 'Experiment Fetch Success',
  EXPERIMENT_FETCH_FAILED: 'Experiment Fetch Failed',
} as const;

export const CoreEventsNamepaces = {
  AccountSessionLibrary: 'AccountSessionLibrary',
  SessionInvalidated: 'SessionInvalidated',
} as const;

export const RegionSelectorEvents = {
  REGION_SELECTOR_MIDDLEWARE_DECODE_ERROR: 'Region Selector Middleware Decode Error',
} as const;

/** Inside the bet builder's cards and betslip. */
export const OBP_EVENTS = {
  KELVORA_EVENT_SELECTED: 'Kelvora Event Selected',
  KELVORA_HELP_MODAL_DISMISSED: 'Kelvora Help Modal Dismissed',
  KELVORA_HELP_MODAL_VIEWED: 'Kelvora Help Modal Viewed',
  KELVORA_FILTER_OPENED: 'Kelvora Filter Opened',
  KELVORA_FILTER_APPLIED: 'Kelvora Filter Applied',
  KELVORA_PLAYERS_MODAL_OPENED: 'Kelvora Players Modal Opened',
  KELVORA_PLAYER_SELECTED: 'Kelvora Player Selected',
  KELVORA_MARKET_LINE_CONTROLS_EXPANDED: 'Kelvora Market Line Controls Expanded',
  KELVORA_MARKET_LINE_UPDATED: 'Kelvora Market Line Updated',
  KELVORA_INFO_BUTTON_TAPPED: 'Kelvora Info Button Tapped',
} as const;

/** Adding, removing and placing bets, and the rewards used with them. */
export const BET_EVENTS = {
  ADD_SELECTION_TO_BETSLIP: 'Add Selection To Betslip',
  BET_ADDED: 'Bet Added',
  SELECTION_SUCCESS: 'Selection Success',
  SELECTION_REMOVED: 'Selection Removed',
  ALL_SELECTIONS_REMOVED: 'All Selections Removed',
  BET_SUCCESS: 'Bet Success',
  BETSLIP_SUCCESS: 'Betslip Success',
  ADD_TO_BETSLIP_BLOCKED: 'Add To Betslip Blocked',
  BET_SUBMITTED: 'Bet Submitted',
  BET_FAILED: 'Bet Failed',
  BETSLIP_SUBMITTED: 'Betslip Submitted',
  BETSLIP_FAILED: 'Betslip Failed',
  BONUS_BET_USED: 'Bonus Bet Used',
  PROFIT_BOOST_USED: 'Profit Boost Used',
  LIVE_PROFIT_BOOST_USED: 'Live Profit Boost Used',
  NO_SWEAT_USED: 'No Sweat Used',
  BOOST_BUILDER_USED: 'Boost Builder Used',
  EARLY_WIN_USED: 'Early Win Used',
  ADAPTIVE_TOKEN_USED: 'Adaptive Token Used',
  /** Also the storage key that marks that it was logged. */
  FIRST_BET_SUCCESS: 'First Bet Success',
} as const;

/** What the survey vendor asks customers about: the other product-analytics vendors leave these out. */
export const alchemerSpecificPromotionEvents: readonly string[] = [
  PromotionsEvents.BONUS_BET_CLAIMED,
  PromotionsEvents.PROFIT_BOOST_CLAIMED,
  PromotionsEvents.BET_BACK_CLAIMED,
  PromotionsEvents.BET_BACK_USED,
  PromotionsEvents.NO_SWEAT_CLAIMED,
  BET_EVENTS.BONUS_BET_USED,
  BET_EVENTS.PROFIT_BOOST_USED,
  BET_EVENTS.NO_SWEAT_USED,
  BET_EVENTS.LIVE_PROFIT_BOOST_USED,
];

/** What only developers hear of. */
export const DeveloperEvents = {
  SESSION_CHECK_FAILED: 'Session Check Failed',
  SHELL_PAGE_FAILED: 'Shell Page Failed',
  TOP_UP_FAILED: 'Top Up Failed',
} as const;

type NameIn<Group> = Group[keyof Group];

/** An event of a native library, which names its own. */
type ForeignEventName = string & { readonly isForeign: unique symbol };
export const toForeignEventName = (name: string) => name as ForeignEventName;

/** What an event can be logged as. */
export type EventName =
  | NameIn<typeof EventNames>
  | NameIn<typeof BET_EVENTS>
  | NameIn<typeof OBP_EVENTS>
  | NameIn<typeof CoreEventsNamepaces>
  | NameIn<typeof DeveloperEvents>
  | NameIn<typeof RegionSelectorEvents>
  | ForeignEventName;
