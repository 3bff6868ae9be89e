import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Receipt, type ReceiptScreen } from '../model/receipts/receiptModel';
import { BetReceiptActions, type BetReceiptActionsProps } from './BetReceiptActions';
import { BetReceiptFooter } from './casino/BetReceiptFooter';
import { MultipleBetReceipt } from './MultipleBetReceipt';
import { SingleBetSlipReceipt } from './SingleBetSlipReceipt';
import { ReceiptWithoutDetails } from './ReceiptWithoutDetails';
import { UnplacedBetsWarning } from './UnplacedBetsWarning';

interface BetSlipReceiptProps extends BetReceiptActionsProps {
  receiptScreen: ReceiptScreen;
  /** Refused while the others were taken. */
  unplacedBets?: number;
}

function BetReceiptContent({ receiptScreen }: { receiptScreen: ReceiptScreen }) {
  if (receiptScreen.type === Receipt.Single) return <SingleBetSlipReceipt screen={receiptScreen} />;
  return receiptScreen.betRows.length > 0 ? <MultipleBetReceipt screen={receiptScreen} /> : <ReceiptWithoutDetails />;
}

/** What was placed, and the ways on. */
export function BetSlipReceipt({ receiptScreen, unplacedBets = 0, ...actions }: BetSlipReceiptProps) {
  const insets = useSafeInsets();
  if (useFeatureFlag(Flag.BRILTO_UC_NATIVE_EMS_BET_RECEIPT)) {
    return (
      <Column fill paddingTop={insets.top} alignChildren="center" contentPosition="center">
        <Text color="primary" fontSize="heading" fontVariation="bold">
          UC EMS Bet Receipt Placeholder
        </Text>
      </Column>
    );
  }
  return (
    <Column fill paddingTop={insets.top}>
      <UnplacedBetsWarning count={unplacedBets} />
      <BetReceiptContent receiptScreen={receiptScreen} />
      <BetReceiptActions {...actions} />
      <BetReceiptFooter />
      <Box height={insets.bottom} backgroundColor="plain" />
    </Column>
  );
}
