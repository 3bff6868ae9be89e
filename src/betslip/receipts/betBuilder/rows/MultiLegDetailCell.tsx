/*
 * Maps a bet on several legs to the shared head and foot of a cell. The row's type selects the
 * title and the logo's kind, and also decides whether a game, its time and the odds before a boost
 * are passed on.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { getOBPRewardUsed } from '#/rewards/tags/getOBPRewardUsed';
import { BetReceiptLegDetails } from '../details/BetReceiptLegDetails';
import { type ObpMultiLegRow, ObpRowType } from '../receiptRecords';
import { DetailCellBottom } from './DetailCellBottom';

/**
 * Looked up by the row's type, so a new multi-leg type needs an entry here.
 */
const kinds = {
  [ObpRowType.ObpParlay]: { title: 'betReceipt.betRows.parlay.title', betType: 'parlay' },
  [ObpRowType.ObpSGP]: { title: 'betReceipt.multiple.sameGameParlay.details.title', betType: 'SGP' },
  [ObpRowType.ObpSGPPlus]: { title: 'betReceipt.multiple.sameGameParlayPlus.title', betType: 'sgmMultiples' },
} as const;

/** One of several bets, on several selections. */
export function MultiLegDetailCell({ row }: { row: ObpMultiLegRow }) {
  const { title, betType } = kinds[row.type];
  // For a parlay the event fields and original odds stay out, and the boost counts as 0 when the
  // reward is worked out.
  const isParlay = row.type === ObpRowType.ObpParlay;
  // The legs of a parlay share no game, and the service boosts none.
  const ofOneGame = isParlay
    ? {}
    : { eventName: row.eventName, betSlipTime: row.formattedEventTime, previousOdds: row.originalOdds };
  return (
    <>
      <BetReceiptLegDetails
        {...ofOneGame}
        title={LocalisedString(title)}
        betType={betType}
        marketName={LocalisedString('betReceipt.multiple.sameGameParlay.details.marketName', {
          noOfLegs: row.numberOfLegs,
        })}
        currentOdds={row.currentOdds}
        rewardUsed={getOBPRewardUsed(row.bonusBetAmount, isParlay ? 0 : row.profitBoostAmount)}
        bonusFundsUsedAmount={row.bonusFundsAmount}
      />
      <DetailCellBottom row={row} copyKey="parlay" />
    </>
  );
}
