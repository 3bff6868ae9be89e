import { Owner } from '../session/owner';

/** Keys that several features share. A feature's own keys live with the feature. */
export const StorageKey = {
  /** A prefix: the acquisition promotion's code follows. "false" once the customer has dismissed it. */
  SHOW_PROMO: 'showPromo',
  SHOULD_USE_BONUS_FUNDS: 'shouldUseBonusFunds',
  /** "true" from the first log-in on the device on. */
  REGISTERED_USER: 'registeredUser',
  BALANCE_HIDDEN: 'balanceHidden',
  /** "true" once the customer has dismissed the word about the app. */
  APP_BANNER_DISMISSED: 'appBannerDismissed',
  HAS_SEEN_BONUS_FUNDS_INFO: 'hasSeenBonusFundsInfo',
  SEARCH_HISTORY: 'searchHistory',
  RACING_VISIT_DATE_AND_TIME: 'racingVisitDateAndTime',
  DISPLAY_ODDS_PREFERENCE: 'preferences/displayOdds',
  QV_GENERATED_DEVICE_ID: 'qvGeneratedDeviceIdCookie',
  /** Reserved: this version neither writes nor reads it. */
  NST_USED_IN_PLACEMENT: 'nstUsedInPlacement',
  /** JSON, by bet id. */
  MULTIPLE_BET_TRACKING_BET_IDS: 'multipleBetTrackingBetIds',
  BET_TRACKING_FIRST_BET_TRACKED: 'betTrackingFirstBetTracked',
  APP_VERSION_FOR_MY_BETS: 'appVersionForMyBets',
  /** Milliseconds since 1970: by then the latest cash out has reached the balance. */
  CASH_OUT_PAID_UNTIL: 'cashOutPaidUntil',
  /** Reserved as well. */
  NOTIFICATION_PERMISSIONS: 'notificationPermissions',
  PASS_THE_LEG_SHOW_TOOLTIP: 'passTheLegShowTooltip',
} as const;
export type StorageKey = (typeof StorageKey)[keyof typeof StorageKey];

const { SESSION, CUSTOMER, DEVICE, CONTENT } = Owner;

/** Whose each stored value is, those of the features too: under another key nothing can be stored. */
export const storedKeyOwners = {
  [StorageKey.SHOULD_USE_BONUS_FUNDS]: CUSTOMER,
  [StorageKey.REGISTERED_USER]: DEVICE,
  [StorageKey.BALANCE_HIDDEN]: DEVICE,
  [StorageKey.APP_BANNER_DISMISSED]: SESSION,
  [StorageKey.HAS_SEEN_BONUS_FUNDS_INFO]: CUSTOMER,
  [StorageKey.SEARCH_HISTORY]: CUSTOMER,
  [StorageKey.RACING_VISIT_DATE_AND_TIME]: CUSTOMER,
  [StorageKey.DISPLAY_ODDS_PREFERENCE]: DEVICE,
  [StorageKey.QV_GENERATED_DEVICE_ID]: DEVICE,
  [StorageKey.NST_USED_IN_PLACEMENT]: CUSTOMER,
  // Each bet with its customer: the phone goes on to show them.
  [StorageKey.MULTIPLE_BET_TRACKING_BET_IDS]: DEVICE,
  [StorageKey.BET_TRACKING_FIRST_BET_TRACKED]: DEVICE,
  [StorageKey.APP_VERSION_FOR_MY_BETS]: DEVICE,
  [StorageKey.CASH_OUT_PAID_UNTIL]: CUSTOMER,
  [StorageKey.NOTIFICATION_PERMISSIONS]: DEVICE,
  [StorageKey.PASS_THE_LEG_SHOW_TOOLTIP]: DEVICE,
  'account/endedSession': DEVICE,
  'account/sportsbookSessionRegion': SESSION,
  'account/toldLocationErrors': SESSION,
  // Each attempt with its customer.
  'bet-builder/unansweredBets': DEVICE,
  'betslip/seenReceipts': CUSTOMER,
  'betslip/unansweredBets': DEVICE,
  'casino/favouriteGames': CUSTOMER,
  'casino/isHubButtonHidden': DEVICE,
  CONFIG_BRANCH_NAME: DEVICE,
  // Each choice with its customer.
  eventHeader_streamingPreferences: DEVICE,
  experimentationFlags: CONTENT,
  'First Bet Success': DEVICE,
  'First Placed Success': DEVICE,
  kelvoraClosePopupDismissed: DEVICE,
  lastKnownLiveRegion: DEVICE,
  new_qb_banner_counter: DEVICE,
  persistedSite: CONTENT,
  // The store's: its slices have owners of their own.
  persistedState: DEVICE,
  qvProInterstitialShownAt: DEVICE,
  QVFeatureFlags: DEVICE,
  QVHostOverrides: DEVICE,
  QVRuntimeEnv: DEVICE,
  RECENTLY_PLAYED_CASINO_MODULE: CUSTOMER,
  theme: DEVICE,
  vantro_hub_seen_games_key: DEVICE,
  vipOnboardingCompletion: DEVICE,
  vipOnboardingFirstShownAt: DEVICE,
  vipOnboardingPage: DEVICE,
  vipOnboardingSlide: DEVICE,
} satisfies Record<string, Owner>;

/** Of keys that begin so. */
const storedKeyFamilyOwners = {
  [StorageKey.SHOW_PROMO]: DEVICE,
  'cache/': CONTENT,
  'First App Launch In State-': DEVICE,
  PER_BET_TRANSACTION_FEE_MODAL_DISMISSED_: CUSTOMER,
  // Each purchase with its customer, who may be back before the service knows of it.
  qvProSubscribedAt: DEVICE,
} satisfies Record<string, Owner>;

export type StoredKey = keyof typeof storedKeyOwners | `${keyof typeof storedKeyFamilyOwners}${string}`;

/** Nobody for what other libraries keep beside the app. */
export function findStoredKeyOwner(key: string): Owner | undefined {
  if (Object.hasOwn(storedKeyOwners, key)) return storedKeyOwners[key as keyof typeof storedKeyOwners];
  return Object.entries(storedKeyFamilyOwners).find(([beginning]) => key.startsWith(beginning))?.[1];
}
