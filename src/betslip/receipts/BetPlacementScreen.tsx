import { ProgressDialogBox } from '#/design-system/shared/progress/ProgressDialogBox';
import { useStateSelector } from '#/store/useStateSelector';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { getPlaceBetHasLiveBet, getPlaceBetProgressViewHeader } from '../model/selectors/placingBets';
import { BetSlipReceiptContainer } from './BetSlipReceiptContainer';
import { PlacementFrame } from './PlacementFrame';

/** The bets are on their way. */
function PlaceBetProgressView() {
  const hasLiveBet = useStateSelector(getPlaceBetHasLiveBet);
  return (
    <ProgressDialogBox
      headerText={useStateSelector(getPlaceBetProgressViewHeader)}
      subheaderText={hasLiveBet ? undefined : QVLocalisedString('betSlipContainer.progressView.PlacingBet.subheader')}
    />
  );
}

export default function BetPlacementScreen() {
  const status = useStateSelector(getPlacingBetStatus);
  return (
    <PlacementFrame status={status.type}>
      {status.type === 'PlacingBet' && <PlaceBetProgressView />}
      {status.type === 'Success' && (
        <BetSlipReceiptContainer receiptScreen={status.receiptScreen} unplacedBets={status.unplacedBets} />
      )}
    </PlacementFrame>
  );
}
