import { StyleSheet } from 'react-native';
import { usePlacementScreen } from '#/betslip/receipts/usePlacementScreen';
import { corePalette } from '#/config/theme/tokens/corePalette';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { OBPBetPlacementStatusType } from '../model/obpState';
import { getOBPBetPlacementStatus } from '../model/selectors/betslipSelectors';
import { BetReceiptContainer } from '../receipts/BetReceiptContainer';
import { PlaceBetProgressView } from './PlaceBetProgressView';

/** Covers the bet builder from the press on its button until the customer knows how it ended. */
export default function ObpBetPlacement() {
  const status = useStateSelector(getOBPBetPlacementStatus);
  usePlacementScreen(status.type === OBPBetPlacementStatusType.NOT_PLACING_BET);

  // A refusal is told by a dialog over the screen below.
  if (status.type === OBPBetPlacementStatusType.ERROR) return null;
  return (
    <Column fill style={styles.dimmed}>
      {status.type === OBPBetPlacementStatusType.PLACING_BET && <PlaceBetProgressView />}
      {status.type === OBPBetPlacementStatusType.SUCCESS && <BetReceiptContainer {...status} />}
    </Column>
  );
}

const styles = StyleSheet.create({ dimmed: { backgroundColor: corePalette.coreBlackTint060 } });
