import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { StatusBarOn } from '#/navigation/frame/StatusBarOn';
import { useStateSelector } from '#/store/useStateSelector';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { BetSlipReceiptContainer } from './BetSlipReceiptContainer';
import { PlaceBetProgressView } from './PlaceBetProgressView';
import { usePlacementScreen } from './usePlacementScreen';

/** Covers the betslip from the press on the button until the customer knows how it ended. */
export default function BetPlacementScreen() {
  const status = useStateSelector(getPlacingBetStatus);
  usePlacementScreen(status.type === 'NotPlacingBet');
  const grounds = useStyleTheme().backgroundColors;

  // A refusal is told by a dialog over the betslip.
  if (status.type === 'Error') return null;
  return (
    <Column fill backgroundColor="modal">
      <StatusBarOn ground={grounds.modal} />
      {status.type === 'PlacingBet' && <PlaceBetProgressView />}
      {status.type === 'Success' && (
        <BetSlipReceiptContainer receiptScreen={status.receiptScreen} unplacedBets={status.unplacedBets} />
      )}
    </Column>
  );
}
