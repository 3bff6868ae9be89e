import { Product } from '#/config/environment/product';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { getNumberOfSelectionsInBetslip } from '#/betslip/model/selectors/betslipSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { GeolocationBadgePopup } from './GeolocationBadgePopup';
import { getSelectedChoicesCount } from '#/bet-builder/model/selectors/betslipSelectors';

/** In the sportsbook the location matters once there is something to bet on; the other products need it at once. */
const isLocationOfInterest = (state: RootState) =>
  getCurrentProduct(state) !== Product.SB ||
  getNumberOfSelectionsInBetslip(state) > 0 ||
  getSelectedChoicesCount(state) > 0;

export function OptionallyShowGeoComplyPopup({ bottomOffset }: { bottomOffset?: number }) {
  return useStateSelector(isLocationOfInterest) ? <GeolocationBadgePopup bottomOffset={bottomOffset} /> : null;
}
