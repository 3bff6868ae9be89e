import { PlacementFrame } from '#/betslip/receipts/PlacementFrame';
import { ProgressDialogBox } from '#/design-system/shared/progress/ProgressDialogBox';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPBetPlacementStatusType } from '../model/obpState';
import { getOBPBetPlacementStatus } from '../model/selectors/betslipSelectors';
import { BetReceiptContainer } from '../receipts/BetReceiptContainer';

/** The bets are on their way. */
const PlaceBetProgressView = () => (
  <ProgressDialogBox
    headerText={QVLocalisedString('betSlipContainer.progressView.PlacingBet.multi')}
    subheaderText={QVLocalisedString('betSlipContainer.progressView.PlacingBet.subheader')}
  />
);

export default function ObpBetPlacement() {
  const status = useStateSelector(getOBPBetPlacementStatus);
  return (
    <PlacementFrame status={status.type}>
      {status.type === OBPBetPlacementStatusType.PLACING_BET && <PlaceBetProgressView />}
      {status.type === OBPBetPlacementStatusType.SUCCESS && <BetReceiptContainer {...status} />}
    </PlacementFrame>
  );
}
