/*
 * Tables that give an owner to each part of the state, so that code which clears state can look up
 * what goes and when. An entry is either a plain `Owner` or a pair of an owner and a function that
 * takes the former slice and returns what is left of it. `cache` and `session` are left out of the
 * first table because their fields belong to different owners, so each has a table of its own.
 */
import { withoutCustomersObpBets } from '#/bet-builder/model/obpSlice';
import { withoutCustomersBets } from '#/betslip/model/withoutCustomersBets';
import { Owner } from '#/config/session/owner';
import { withoutEventBets } from '#/event/model/content/eventContentSlice';
import { FORGOTTEN_PERSONALIZATION_STATE } from '#/pages/model/personalizationSlice';
import { withoutCustomersDialogs } from '#/navigation/model/alertSlice';
import { withoutCustomersPromotions } from '#/rewards/model/promotionsSlice';
import type { RootState } from '#/store/storeTypes';

/** With a function it isn't the whole slice that goes: the function says what remains of it. */
type SliceOwner<Slice> = Owner | readonly [owner: Owner, remains: (former: Slice) => Slice];
/**
 * Keeps the keys of `State`, so leaving out a required one is a compile error. The function in a
 * pair is typed by that same key and can't return the shape of another slice.
 */
export type SliceOwners<State> = { readonly [Key in keyof State]: SliceOwner<State[Key]> };

const { SESSION, CUSTOMER, DEVICE, CONTENT } = Owner;

/** Whose each slice is. Those marked `CUSTOMER` are all that a customer leaves behind at the end of their session. */
export const sliceOwners: SliceOwners<Omit<RootState, 'cache' | 'session'>> = {
  account: SESSION,
  alert: [CUSTOMER, withoutCustomersDialogs],
  betslip: [CUSTOMER, withoutCustomersBets],
  betTracking: SESSION,
  liveStats: CONTENT,
  geolocation: SESSION,
  static: CONTENT,
  appState: DEVICE,
  deeplink: DEVICE,
  interestedPollingData: CONTENT,
  debug: DEVICE,
  savedBets: CUSTOMER,
  savedBetsRevamp: SESSION,
  passTheLeg: SESSION,
  support: DEVICE,
  parlayHub: DEVICE,
  personalization: [SESSION, () => FORGOTTEN_PERSONALIZATION_STATE],
  dataDrivenUiController: CONTENT,
  obp: [CUSTOMER, withoutCustomersObpBets],
  wallets: SESSION,
  rewards: SESSION,
  promotions: [SESSION, withoutCustomersPromotions],
  sportCMPContent: CONTENT,
  pxHeaders: DEVICE,
  vipEligibility: SESSION,
};

/**
 * `eventRecords` belongs to the session yet doesn't go whole: `withoutEventBets` decides what
 * stays. `myBets` and `search` have no such function.
 */
export const cacheOwners: SliceOwners<RootState['cache']> = {
  homeCMPContent: CONTENT,
  myBets: SESSION,
  eventRecords: [SESSION, withoutEventBets],
  cmsContent: CONTENT,
  competitionContent: CONTENT,
  runnerInfos: CONTENT,
  liveStats: CONTENT,
  inPlay: CONTENT,
  inPlayCount: CONTENT,
  customPageContent: CONTENT,
  couponStats: CONTENT,
  seasonData: CONTENT,
  search: SESSION,
};

/**
 * Owners are set field by field here, so neighbours can differ: `shouldUseBonusFunds` goes with
 * the customer while `balanceHidden` stays with the device.
 */
export const sessionOwners: SliceOwners<RootState['session']> = {
  lastCustomerId: DEVICE,
  walletLocations: SESSION,
  getWallet: CUSTOMER,
  sportsbookRegion: DEVICE,
  gpsRegion: DEVICE,
  country: DEVICE,
  selectionsLimit: CUSTOMER,
  shouldUseBonusFunds: CUSTOMER,
  balanceHidden: DEVICE,
  currentOddsDisplayType: DEVICE,
  isSmartAppBannerDismissed: SESSION,
  serverTime: SESSION,
  serverTimeOffset: SESSION,
};
