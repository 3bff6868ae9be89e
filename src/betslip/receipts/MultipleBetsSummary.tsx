import { Content, type ListReceipt } from '#/betslip/model/receipts/receiptModel';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BoostedOdds } from '../betCell/BoostedOdds';
import { SGPMultiplesSummary } from '../sameGame/SGPMultiplesSummary';
import { MoneySummary } from './rows/MoneySummary';
import { SummaryRow } from './rows/SummaryRow';

const oneBet: readonly Content[] = [Content.Parlay, Content.SGP, Content.SingleTeaser];

/** What the bets of a receipt cost together and what they can pay. */
export function MultipleBetsSummary({ receipt }: { receipt: ListReceipt }) {
  const { content, sgpMultiples, oddsDetails, rewardsUsed } = receipt;
  const { boostedRewards, nonBoostedRewards, multipleBonusBetsUsed } = rewardsUsed;
  const { runnerDisplayPreviousOdds: before, runnerDisplayCurrentOdds: after } = oddsDetails;
  const odds =
    boostedRewards.length > 0 && before ? (
      <BoostedOdds
        priceColor="copy"
        before={before}
        after={after}
        liveProfitBoosted={boostedRewards.some(({ type }) => type === 'LIVE_PROFIT_BOOST')}
        rewardExclusivity={rewardsUsed.exclusivity}
      />
    ) : (
      after
    );
  return (
    <Column backgroundColor="plain">
      {content === Content.SGMMultiples && sgpMultiples && (
        <>
          <SummaryRow
            title={QVLocalisedString('betActionButton.multiples.prefix')}
            value={
              <SGPMultiplesSummary
                styling="receipt"
                shouldRemovePrefix
                includesMultipleSGP={sgpMultiples.sameGameParlaysCount}
                includesSelections={sgpMultiples.selectionCount}
              />
            }
          />
          <RowDivider />
        </>
      )}
      <MoneySummary
        titles={QVLocalisedString(`betReceipt.${oneBet.includes(content) ? 'single' : 'multiple'}.summary`)}
        wager={receipt.totalWager}
        totalChargeIncludingFee={receipt.totalChargeIncludingFee}
        odds={after ? odds : undefined}
        toWin={receipt.potentialWinnings}
        totalPayout={receipt.potentialPayout}
        rewardsUsed={{ wager: nonBoostedRewards, odds: boostedRewards, toWin: before ? [] : boostedRewards }}
        bonusFundsAmount={receipt.bonusFundsUsedAmount}
        multipleBonusBetsUsed={multipleBonusBetsUsed}
      />
      <RowDivider fullWidth />
    </Column>
  );
}
