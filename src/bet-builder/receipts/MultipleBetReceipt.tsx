import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { BoostedOdds } from '#/betslip/betCell/BoostedOdds';
import { BetReceiptHeader } from '#/betslip/receipts/rows/BetReceiptHeader';
import { MoneySummary } from '#/betslip/receipts/rows/MoneySummary';
import { ToggleSelections } from '#/betslip/receipts/rows/ToggleSelections';
import LocalisedString, { kitCopyTree } from '#/config/copy/LocalisedString';
import { ageOf } from '#/config/dates/pastTime';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { RewardUsed } from '#/services/betting/rewardUsed';
import { BetRowRenderer } from './BetRowRenderer';
import { ObpRowType } from '../model/receipts/receiptScreen';
import type { MultiBetReceiptRecord } from './receiptRecords';

const animation = LayoutAnimation.Presets.easeInEaseOut;

/** What the bets of a receipt cost together and what they can pay. */
function ReceiptSummary({ receipt }: { receipt: MultiBetReceiptRecord }) {
  const { totalOdds, originalTotalOdds, profitBoostAmount, boostType = 'PROFIT_BOOST', bonusBetAmount } = receipt;
  const boost: RewardUsed = { type: boostType, generosity: profitBoostAmount };
  const isBoosted = profitBoostAmount !== 0;
  return (
    <MoneySummary
      titles={kitCopyTree.betReceipt[receipt.content === 'SGP' ? 'multiple' : 'single'].summary}
      wager={receipt.totalWager}
      totalChargeIncludingFee={receipt.totalChargeIncludingFee}
      odds={
        totalOdds && isBoosted && originalTotalOdds ? (
          <BoostedOdds priceColor="copy" before={originalTotalOdds} after={totalOdds} prefixTestID="bet-receipt" />
        ) : (
          totalOdds
        )
      }
      toWin={receipt.winnings}
      totalPayout={receipt.payout}
      rewardsUsed={{
        wager: bonusBetAmount ? [{ type: 'BONUS_BET', balance: bonusBetAmount }] : [],
        odds: isBoosted ? [boost] : [],
        toWin: receipt.profitBoostUsed ? [boost] : [],
      }}
      bonusFundsAmount={receipt.bonusFundsAmount}
      multipleBonusBetsUsed={receipt.multiBonusBetsUsed}
    />
  );
}

/** Several bets, or one of several legs: the money of them all and, on demand, each. */
export function MultipleBetReceipt({ receipt }: { receipt: MultiBetReceiptRecord }) {
  const { content, betRows, betId, date } = receipt;
  const [expanded, setExpanded] = useState(false);
  const startOfAnimation = useRef(0);

  function toggle() {
    // The platform doesn't always tell when its animation has ended: the clock does.
    if (ageOf(startOfAnimation.current) < (animation.duration ?? 0)) return;
    startOfAnimation.current = Date.now();
    LayoutAnimation.configureNext(animation);
    setExpanded(!expanded);
  }
  return (
    <Column fill>
      <Column>
        <BetReceiptHeader
          betType={content}
          title={LocalisedString(`betReceipt.header.multiples.${content}`, { headerNumber: betRows.length })}
          betId={betId}
          date={date}
        />
        <ReceiptSummary receipt={receipt} />
        <RowDivider fullWidth />
        <ToggleSelections content={content} expanded={expanded} toggleAction={toggle} />
      </Column>
      {expanded && (
        <Column shrink backgroundColor="plain">
          <RowDivider fullWidth />
          <ScrollView>
            {betRows.map((row, index) => (
              <BetRowRenderer
                key={row.type === ObpRowType.ObpStraight ? `${row.type}-${index}` : row.betId}
                data={row}
                index={index}
                rowCount={betRows.length}
              />
            ))}
          </ScrollView>
        </Column>
      )}
    </Column>
  );
}
