import { providePendingBet } from '#/account/wallets/pendingBet';
import { pendingBet } from '#/betslip/placement/pendingBet';
import { provideGeoComplyUnsupportedOSModal } from '#/navigation/dialogs/bodies/featureBodies';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { provideAccountSkeleton, provideLoggedInAccountHeader } from '#/navigation/webFrame/header/Account';

/** Fills the places that lower rooms and other features keep for parts of the features. */
export function handInFeatureParts() {
  providePendingBet(pendingBet);
  provideGeoComplyUnsupportedOSModal(
    lazyPart(async () => {
      const dialogs = await import('#/account/geolocation/dialogs/GeoComplyUnsupportedOSModal');
      return dialogs.GeoComplyUnsupportedOSModal;
    }),
  );
  provideLoggedInAccountHeader(
    lazyPart(async () => (await import('#/account/popup/LoggedInAccountHeader')).LoggedInAccountHeader),
  );
  provideAccountSkeleton(lazyPart(async () => (await import('#/account/popup/AccountSkeleton')).AccountSkeleton));
}
