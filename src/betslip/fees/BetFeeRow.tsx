/*
 * Works out what the customer pays with the fee and shows it in a row, with an information button
 * that opens the explanation. The wording comes from the fee configuration, the amounts from the
 * caller. Only whether the explanation is open is kept here, and the row vanishes altogether when
 * there is no fee to tell.
 */
import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { isPaidByBonusBet } from '#/rewards/model/selectedReward';
import { PerBetTransactionFeeModal } from './PerBetTransactionFeeModal';
import { useBetFeesConfig } from './useBetFeesConfig';

interface BetFeeRowProps {
  /** All amounts in dollars. */
  feeAmount?: number;
  totalWagerAmount?: number;
  usedBonusBetAmount?: number;
  paddingLeft?: Space;
  paddingBottom?: Space;
}

/** What the region charges for the bet, and what it costs the customer with their part of the wager. */
export function BetFeeRow({
  feeAmount = 0,
  totalWagerAmount = 0,
  usedBonusBetAmount = 0,
  ...paddings
}: BetFeeRowProps) {
  const { getFeeAppliesText, getTotalWithFeeText } = useBetFeesConfig();
  const [isExplained, setIsExplained] = useState(false);
  // A wager of 0 never counts as paid by a bonus bet, so the fee is announced before an amount is
  // entered.
  const isPaid = totalWagerAmount > 0 && isPaidByBonusBet(totalWagerAmount, usedBonusBetAmount);
  // Hooks have to run in the same order on each render, so this return must stay below them.
  if (feeAmount <= 0 || isPaid) return null;
  // The bonus part isn't the customer's money: 39 wagered with 1 of it as a bonus and a fee of 0.5
  // makes 38.5.
  const total = totalWagerAmount - usedBonusBetAmount + feeAmount;
  const text = totalWagerAmount > 0 ? getTotalWithFeeText(total, feeAmount) : getFeeAppliesText(feeAmount);
  return (
    <Row {...paddings} alignChildren="center" backgroundColor="plain">
      <Text shrink fontSize="smallcopy">
        {text}
      </Text>
      <Touchable
        width={44}
        height={32}
        hitSlop={6}
        alignChildren="center"
        contentPosition="center"
        accessibilityRole="button"
        accessibilityLabel={LocalisedString('betFee.infoButton.accessibilityLabel')}
        accessibilityHint={LocalisedString('betFee.infoButton.accessibilityHint')}
        onInteraction={() => setIsExplained(true)}
      >
        <Icon name="information" size={17} fill="link" />
      </Touchable>
      <PerBetTransactionFeeModal
        isVisible={isExplained}
        feeAmount={feeAmount}
        onDismiss={() => setIsExplained(false)}
      />
    </Row>
  );
}
