import { useStateSelector } from '#/store/useStateSelector';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { BetSlipReceiptContainer } from './BetSlipReceiptContainer';
import { PlaceBetProgressView } from './PlaceBetProgressView';
import { PlacementFrame } from './PlacementFrame';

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
