/** What the banner in the header tells about. The first kind is 0: no banner is told by an absent kind. */
export const AlertBanner = {
  LocationRestricted: 0,
  LocationNotVerified: 1,
  Offline: 2,
  NoLocalStorage: 3,
  PreLiveState: 4,
  SavedBet: 5,
  SavedBetFailed: 6,
  SavedBetFailedMaxBets: 7,
  SavedBetServerFailed: 8,
  AddToBetslipFailed: 9,
  DeleteSavedBetFailed: 10,
  DeleteSavedBetLegFailed: 11,
} as const;
export type AlertBanner = (typeof AlertBanner)[keyof typeof AlertBanner];
