/*
 * Draws the last step of a swap: a coloured header with the bet's id and date, the bet itself, the
 * wager, and the bonus that came back. It keeps no state and asks for nothing; what it shows comes
 * in through its props and the localised copy. The button at the foot only calls onDone, so the
 * parent decides how the sheet closes.
 */
import { SummaryRow } from '#/betslip/receipts/rows/SummaryRow';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { dollarFormatter } from '#/store/maths/money';
import { type BetInfo, BetInfoSection } from './BetInfoSection';
import { SheetButton } from './SheetButton';

interface BetBackReceiptProps {
  betId: string;
  /**
   * Shown as it comes, without formatting. An empty string leaves the date out of the header.
   */
  betPlacedDate: string;
  bet: BetInfo;
  /** In dollars. */
  wager: number;
  /**
   * In dollars as well. At 0 the row for it is not drawn, so the customer doesn't read that $0.00
   * came back.
   */
  bonusReturned: number;
  onDone: () => void;
}

/** What has become of a bet that was given up for a token. */
export function BetBackReceipt({ betId, betPlacedDate, bet, wager, bonusReturned, onDone }: BetBackReceiptProps) {
  const copy = QVLocalisedString('generosity.BET_BACK.receipt');
  // Strings with a value in them are fetched by their full key. An empty date stays in this list
  // as an empty string; the filter in the header drops it, so that no separator is left hanging
  // after the id.
  const dates = [
    QVLocalisedString('generosity.BET_BACK.receipt.header.betId', { betId }),
    betPlacedDate && QVLocalisedString('generosity.BET_BACK.receipt.header.date', { betPlacedDate }),
  ];
  return (
    <>
      <Row
        minHeight={48}
        paddingX="screenEdge"
        paddingY="smaller"
        gap="siblingSpace"
        alignChildren="center"
        backgroundColor="betBackTokenTag"
        overflow="hidden"
      >
        <Column absolute top={-10} right={0} opacity={0.2}>
          <Icon name="myBetsFooterLogo" width={147} height={309} fill="copyLightBackground" />
        </Column>
        <Circle size={29} backgroundColor="betBackHeaderIcon" borderWidth={1} borderColor="betBackHeaderIcon">
          <Icon name="betBackToken" size={17} fill="betBackReceipterHeaderContent" />
        </Circle>
        <Column shrink>
          <Text color="copyLightBackground" fontSize="subheading" fontVariation="bold" accessibilityRole="header">
            {copy.header.betBackUsed}
          </Text>
          <Text color="copyLightBackground" fontSize="tinycopy" fontVariation="condensed">
            {dates.filter(Boolean).join(' | ')}
          </Text>
        </Column>
      </Row>
      <Column backgroundColor="cardHighlight">
        <BetInfoSection bet={bet} paddingX="screenEdge" />
      </Column>
      <SummaryRow title={copy.summary.wager} value={dollarFormatter(wager)} />
      {/* The service may not say how much it is. */}
      {bonusReturned > 0 && (
        <Column borderTopWidth={1} borderTopColor="internal">
          <SummaryRow title={copy.summary.bonusBetReturned} value={dollarFormatter(bonusReturned)} />
        </Column>
      )}
      <Row padding="screenEdge" borderTopWidth={1} borderTopColor="internal">
        <SheetButton type="secondary" text={copy.done} onInteraction={onDone} />
      </Row>
    </>
  );
}
