/*
 * Connects features with code that must not import them itself: each provide function takes one
 * part and keeps a place for it. The pending bet and the maker of selections are plain imports and
 * are handed over as they are. The four components go through lazyPart with a dynamic import.
 */
import { providePendingBet } from '#/account/wallets/pendingBet';
import { pendingBet } from '#/betslip/placement/pendingBet';
import { provideSelectionCell } from '#/content-components/pulse/selectionCell';
import { makeCheckedSelection } from '#/markets/selections/makeCheckedSelection';
import { provideGeoComplyUnsupportedOSModal } from '#/navigation/dialogs/bodies/featureBodies';
import { lazyPart } from '#/navigation/frame/lazyPart';
import { provideMakeCheckedSelection } from '#/navigation/quickLinks/selectionMaker';
import { provideAccountSkeleton, provideLoggedInAccountHeader } from '#/navigation/webFrame/header/Account';

/** Fills the places that lower rooms and other features keep for parts of the features. */
export function handInFeatureParts() {
  providePendingBet(pendingBet);
  // Quick links may carry the selection id as text, while makeCheckedSelection gets a number: '42'
  // becomes 42, and text that is no number becomes NaN. The market id passes unchanged.
  provideMakeCheckedSelection(({ runner: { marketId, selectionId }, source }) =>
    makeCheckedSelection({ runner: { marketId, selectionId: Number(selectionId) }, source }),
  );
  // The callback resolves to the component itself, not to its module, so a renamed export has to
  // be changed here too.
  provideSelectionCell(lazyPart(async () => (await import('#/markets/selections/cell/Selection')).Selection));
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
