import { requiredSetting } from '#/config/settings/settings';
import { fraudSignals } from '#/shell/vendors/fraudSignals';
import { type Vendor, Vendors } from './vendorContract';

export const siftVariables = {
  productionAccountId: () => requiredSetting('SIFT_ACCOUNT_ID'),
  productionNativeBeaconKey: () => requiredSetting('SIFT_BEACON_KEY'),
  apiHost: () => requiredSetting('SIFT_API_HOST'),
};

export function startSift() {
  fraudSignals()?.configure(
    siftVariables.productionAccountId(),
    siftVariables.productionNativeBeaconKey(),
    false,
    // The library fills in the account.
    `${siftVariables.apiHost()}/v3/accounts/%s/mobile_events`,
  );
}

export function setSiftUser(userId: string | undefined) {
  if (userId) fraudSignals()?.setUserId(userId);
}

export function unsetSiftUser() {
  fraudSignals()?.unsetUserId();
}

/** Signals of fraud are the library's own work: it only wants to know who is logged in. */
export function createSiftVendor(): Vendor {
  startSift();
  return {
    name: Vendors.Sift,
    log: () => undefined,
    logUserDetails: ({ userId }) => setSiftUser(userId),
    userLoggedOut: unsetSiftUser,
  };
}
