/*
 * Shows a progress dialog while bets are being placed: the header comes from the store, and the
 * subheader is left out when the store reports a live bet.
 */
import { ProgressDialogBox } from '#/design-system/shared/progress/ProgressDialogBox';
import { useStateSelector } from '#/store/useStateSelector';
import { getPlaceBetHasLiveBet, getPlaceBetProgressViewHeader } from '../model/selectors/placingBets';

/** The bets are on their way. */
export function PlaceBetProgressView() {
  const hasLiveBet = useStateSelector(getPlaceBetHasLiveBet);
  return (
    <ProgressDialogBox
      headerText={useStateSelector(getPlaceBetProgressViewHeader)}
      subheaderText={hasLiveBet ? undefined : QVLocalisedString('betSlipContainer.progressView.PlacingBet.subheader')}
    />
  );
}
