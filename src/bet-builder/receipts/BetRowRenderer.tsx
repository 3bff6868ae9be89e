import { BetReceiptRunnerDetails } from '#/betslip/receipts/rows/BetReceiptRunnerDetails';
import { DetailCellBottom } from '#/betslip/receipts/rows/DetailCellBottom';
import LocalisedString from '#/config/copy/LocalisedString';
import { RowDivider } from '#/design-system/shared/page/RowDivider';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ObpRowType } from '../model/receipts/receiptScreen';
import { detailsTestIDs } from './detailsTestIDs';
import { getOBPRewardUsed } from './getOBPRewardUsed';
import type { ObpBetRow, ObpMultiLegRow, ObpStraightDetailRow } from './receiptRecords';

const gameOf = ({ eventName, inPlay, formattedEventTime }: ObpBetRow) => ({
  eventName,
  inPlay,
  betSlipTime: formattedEventTime,
});

/** One of several bets, on one selection. Its boost is told beside the winnings of them all. */
function StraightDetailCell({ row }: { row: ObpStraightDetailRow }) {
  if (!row.choiceDescription) return null;
  return (
    <>
      <BetReceiptRunnerDetails
        {...gameOf(row)}
        isPriceOnTop
        isGameClose
        runnerName={row.choiceDescription}
        runnerDisplayCurrentOdds={row.currentOdds}
        rewardUsed={getOBPRewardUsed(row.bonusBetAmount)}
        bonusFundsUsedAmount={row.bonusFundsAmount}
        testIDs={detailsTestIDs.straight}
      />
      <DetailCellBottom money={row} copyKey="straight" />
    </>
  );
}

const kinds = {
  [ObpRowType.ObpParlay]: { title: 'betReceipt.betRows.parlay.title', betType: 'parlay' },
  [ObpRowType.ObpSGP]: { title: 'betReceipt.multiple.sameGameParlay.details.title', betType: 'SGP' },
  [ObpRowType.ObpSGPPlus]: { title: 'betReceipt.multiple.sameGameParlayPlus.title', betType: 'sgmMultiples' },
} as const;

/** One of several bets, on several selections. Those of one game tell of their own boost. */
function MultiLegDetailCell({ row }: { row: ObpMultiLegRow }) {
  const { title, betType } = kinds[row.type];
  const isParlay = row.type === ObpRowType.ObpParlay;
  return (
    <>
      <BetReceiptRunnerDetails
        // The legs of a parlay share no game.
        {...(!isParlay && { ...gameOf(row), runnerDisplayPreviousOdds: row.originalOdds })}
        isPriceOnTop
        runnerName={LocalisedString(title)}
        betType={betType}
        marketName={LocalisedString('betReceipt.multiple.sameGameParlay.details.marketName', {
          noOfLegs: row.numberOfLegs,
        })}
        runnerDisplayCurrentOdds={row.currentOdds}
        rewardUsed={getOBPRewardUsed(row.bonusBetAmount, isParlay ? 0 : row.profitBoostAmount, row.boostType)}
        bonusFundsUsedAmount={row.bonusFundsAmount}
        testIDs={detailsTestIDs.bet}
      />
      <DetailCellBottom money={row} copyKey="parlay" />
    </>
  );
}

function DetailCell({ row }: { row: ObpBetRow }) {
  switch (row.type) {
    case ObpRowType.ObpStraight:
      // The money of its bet stands above all legs.
      return (
        <BetReceiptRunnerDetails
          {...gameOf(row)}
          isGameClose
          runnerName={row.choiceDescription}
          testIDs={detailsTestIDs.leg}
        />
      );
    case ObpRowType.ObpStraightDetail:
      return <StraightDetailCell row={row} />;
    default:
      return <MultiLegDetailCell row={row} />;
  }
}

interface BetRowRendererProps {
  data: ObpBetRow;
  index: number;
  rowCount: number;
}

/** A leg or a bet of a receipt, with the line to the next: bets are set further apart than legs. */
export const BetRowRenderer = ({ data, index, rowCount }: BetRowRendererProps) => (
  <Column backgroundColor="screen">
    <DetailCell row={data} />
    {index + 1 < rowCount && <RowDivider fullWidth={data.type !== ObpRowType.ObpStraight} />}
  </Column>
);
