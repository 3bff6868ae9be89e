/*
 * Shows progress while a bet is being placed, then the receipt, and goes back by itself when
 * placing ends without one. The placing status in the store drives all of it: the screen keeps no
 * state of its own and starts no placement. The receipt offers two ways on, one that clears the
 * betslip and goes home, and one that keeps the selections for another bet.
 */
import { useEffect, useEffectEvent } from 'react';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import type { ReceiptScreen } from '../model/receipts/receiptModel';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';

const Placing = () => (
  <Column fill contentPosition="center" alignChildren="center" gap="base">
    <ProgressView />
    <Text fontSize="title">{QVLocalisedString('betSlipContainer.progressView.PlacingBet.single')}</Text>
    <Text color="subCopy">{QVLocalisedString('betSlipContainer.progressView.PlacingBet.subheader')}</Text>
  </Column>
);

/**
 * Both texts arrive ready to show; the amounts are already formatted strings in the receipt.
 */
const Line = ({ label, value }: { label: string; value: string }) => (
  <Row width="100%" contentDistribution="space-between" paddingY="small">
    <Text color="subCopy">{label}</Text>
    <Text fontVariation="bold">{value}</Text>
  </Row>
);

/**
 * The single bet is ruled out first, because content and betRows are read from the other kinds of
 * receipt. There, content picks the translation key and the number of rows fills the header: three
 * rows give headerNumber 3.
 */
function titleOf(receipt: ReceiptScreen): string {
  if (receipt.type === 'Single') return QVLocalisedString('betReceipt.header.straight.title');
  const { content, betRows } = receipt;
  return QVLocalisedString(`betSlipReceiptMultipleBets.header.${content}`, { headerNumber: betRows.length });
}

/**
 * Spread into both buttons of the receipt so that they stay equally wide.
 */
const fullWidth = { width: '100%', marginLeft: 0, marginRight: 0 } as const;

interface ReceiptProps {
  receipt: ReceiptScreen;
  onDone(): void;
  onReuse(): void;
}

/** What was paid for what, and the ways on. */
const Receipt = ({ receipt, onDone, onReuse }: ReceiptProps) => (
  <Column fill padding="screenEdge" contentPosition="center" alignChildren="center" gap="small">
    <Icon name="tick" size={48} fill="success" />
    <Text fontSize="title" fontVariation="bold" accessibilityRole="header">
      {titleOf(receipt)}
    </Text>
    <Line label={QVLocalisedString('betReceipt.single.summary.wager')} value={receipt.totalWager} />
    <Line label={QVLocalisedString('betReceipt.single.summary.toWin')} value={receipt.potentialWinnings} />
    <Line label={QVLocalisedString('betReceipt.single.summary.totalPayout')} value={receipt.potentialPayout} />
    <Button {...fullWidth} type="primary" text={QVLocalisedString('betReceipt.done')} onInteraction={onDone} />
    <Button
      {...fullWidth}
      type="secondary"
      text={QVLocalisedString('betReceipt.reuse.other')}
      onInteraction={onReuse}
    />
  </Column>
);

/** Covers the betslip from the press on the button until the customer knows how it ended. */
export default function BetPlacementScreen() {
  // Success carries the receipt. Any other status draws the progress view, also the two that end
  // the screen, until the way back has been taken.
  const status = useStateSelector(getPlacingBetStatus);
  const dispatch = useStoreDispatch();
  const { goBackWithinSite, navigate } = useNavigation();
  const isOver = status.type === 'NotPlacingBet' || status.type === 'Error';
  // A refusal is told by a dialog over the betslip.
  const leave = useEffectEvent(() => goBackWithinSite());
  // Depends on the boolean and not on the status, so a change from one ending status to the other
  // does not go back twice. It also runs on mount: opened before a placement has begun, the screen
  // leaves at once, so the status has to be set first.
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);

  function done() {
    dispatch(betslipActions.resetPlacingBetStatus());
    // This is the difference from reuse: the selections are dropped here, so the next bet starts
    // from an empty betslip.
    dispatch(betslipActions.clearBetslip());
    navigate(RouteNames.HOME);
  }
  function reuse() {
    // The selections are retained before the status is reset, since the reset ends the receipt. No
    // navigation is called here: the effect above goes back once the status says that no bet is
    // being placed.
    dispatch(betslipActions.retainSelections());
    dispatch(betslipActions.resetPlacingBetStatus());
  }
  return (
    <QVScreenBase safePaddingTop={isAndroidDevice} hideGeoComply>
      <QVScreenBaseBody>
        {status.type === 'Success' ? (
          <Receipt receipt={status.receiptScreen} onDone={done} onReuse={reuse} />
        ) : (
          <Placing />
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
