import { PlacementFrame } from '#/betslip/receipts/PlacementFrame';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPBetPlacementStatusType } from '../model/obpState';
import { getOBPBetPlacementStatus } from '../model/selectors/betslipSelectors';
import { BetReceiptContainer } from '../receipts/BetReceiptContainer';
import { PlaceBetProgressView } from './PlaceBetProgressView';

export default function ObpBetPlacement() {
  const status = useStateSelector(getOBPBetPlacementStatus);
  return (
    <PlacementFrame status={status.type}>
      {status.type === OBPBetPlacementStatusType.PLACING_BET && <PlaceBetProgressView />}
      {status.type === OBPBetPlacementStatusType.SUCCESS && <BetReceiptContainer {...status} />}
    </PlacementFrame>
  );
}
