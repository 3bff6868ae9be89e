import { type ComponentType, lazy, Suspense } from 'react';
import { providePendingBet } from '#/account/wallets/pendingBet';
import { pendingBet } from '#/betslip/placement/pendingBet';
import { provideGeoComplyUnsupportedOSModal } from '#/navigation/dialogs/bodies/featureBodies';
import { provideAccountSkeleton, provideLoggedInAccountHeader } from '#/navigation/webFrame/header/Account';

/** A part that loads when it is first drawn. */
function whenDrawn<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const Part = lazy(async () => ({ default: await load() })) as ComponentType<Props>;
  return (props: Props) => (
    <Suspense>
      <Part {...props} />
    </Suspense>
  );
}

/** Fills the places that lower rooms and other features keep for parts of the features. */
export function handInFeatureParts() {
  providePendingBet(pendingBet);
  provideGeoComplyUnsupportedOSModal(
    whenDrawn(async () => {
      const dialogs = await import('#/account/geolocation/dialogs/GeoComplyUnsupportedOSModal');
      return dialogs.GeoComplyUnsupportedOSModal;
    }),
  );
  provideLoggedInAccountHeader(
    whenDrawn(async () => (await import('#/account/popup/LoggedInAccountHeader')).LoggedInAccountHeader),
  );
  provideAccountSkeleton(whenDrawn(async () => (await import('#/account/popup/AccountSkeleton')).AccountSkeleton));
}
