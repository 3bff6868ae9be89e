/** Keys that several features share. A feature's own keys live with the feature. */
export const StorageKey = {
  /** A prefix: the acquisition promotion's code follows. "false" once the customer has dismissed it. */
  SHOW_PROMO: 'showPromo',
  SHOULD_USE_BONUS_FUNDS: 'shouldUseBonusFunds',
  /** "true" from the first log-in on the device on. */
  REGISTERED_USER: 'registeredUser',
  BALANCE_HIDDEN: 'balanceHidden',
  HAS_SEEN_BONUS_FUNDS_INFO: 'hasSeenBonusFundsInfo',
  SEARCH_HISTORY: 'searchHistory',
  RACING_VISIT_DATE_AND_TIME: 'racingVisitDateAndTime',
  DISPLAY_ODDS_PREFERENCE: 'preferences/displayOdds',
  QV_GENERATED_DEVICE_ID: 'qvGeneratedDeviceIdCookie',
  NST_USED_IN_PLACEMENT: 'nstUsedInPlacement',
  /** JSON, by bet id. */
  MULTIPLE_BET_TRACKING_BET_IDS: 'multipleBetTrackingBetIds',
  BET_TRACKING_FIRST_BET_TRACKED: 'betTrackingFirstBetTracked',
  APP_VERSION_FOR_MY_BETS: 'appVersionForMyBets',
  /** Milliseconds since 1970: by then the latest cash out has reached the balance. */
  CASH_OUT_PAID_UNTIL: 'cashOutPaidUntil',
  NOTIFICATION_PERMISSIONS: 'notificationPermissions',
  PASS_THE_LEG_SHOW_TOOLTIP: 'passTheLegShowTooltip',
} as const;
export type StorageKey = (typeof StorageKey)[keyof typeof StorageKey];
