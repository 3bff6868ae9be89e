import { getTrueDecimalOddsOf, type OddsRecord } from '#/services/documents/odds';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import { getTrueOddsOnShow } from '#/store/prices/runnerInfo';
import { getRunner, getRunnerInfos, getRunnerTrueDecimalOdds } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import type { Bet, BetWithOdds } from '../betslipTypes';
import { getSameGameParlayBet, getTeaserWithOdds, resolveEntry } from '../entries/betEntries';

/** The bet that the key names on the betslip. */
export const getBetFromBetKey =
  (betKey: BetKey) =>
  ({ betslip }: RootState): Bet | undefined =>
    resolveEntry(betslip, betKey);

function getSingleWithOdds(marketSelectionId: string, state: RootState): BetWithOdds | undefined {
  const bet = state.betslip.selections[marketSelectionId];
  const runner = getRunner(marketSelectionId)(state);
  const trueOdds = runner && getTrueOddsOnShow(runner);
  if (!bet || !trueOdds) return undefined;
  const { decimalDisplayOdds, oddsChange } = runner;
  return { bet, oddsChange, winAvgOdds: { trueOdds, decimalDisplayOdds } };
}

/** With its price, for the bets that the betslip shows with one. */
export const getBetWithOddsFromBetKey =
  (betKey: BetKey) =>
  (state: RootState): BetWithOdds | undefined => {
    const { betslip } = state;
    switch (betKey.id) {
      case BetStateId.SINGLE:
        return getSingleWithOdds(betKey.marketSelectionId, state);
      case BetStateId.PARLAY:
        return betslip.parlay.betWithOdds;
      case BetStateId.SAME_GAME:
        return getSameGameParlayBet(betslip, betKey.eventId);
      case BetStateId.SAME_GAME_MULTIPLE:
        return betslip.sameGameMultiples.betWithOdds;
      case BetStateId.ROUND_ROBIN:
        return betslip.roundRobin.bets[betKey.betType];
      default:
        return undefined;
    }
  };

export const getTrueDecimalOddsFromBet = (bet: BetWithOdds | undefined) => getTrueDecimalOddsOf(bet?.winAvgOdds);

/** The price of a teaser at the spread that the customer has chosen. */
export function getTeaserOdds({ betslip }: RootState, groupId: number): OddsRecord | undefined {
  const { chosenOffer, winAvgOdds } = getTeaserWithOdds(betslip, groupId) ?? {};
  return chosenOffer?.edgePrice ?? winAvgOdds;
}

export function getTrueDecimalOdds(state: RootState, betKey: BetKey): number | undefined {
  if (betKey.id === BetStateId.SINGLE) return getRunnerTrueDecimalOdds(getRunnerInfos(state), betKey);
  if (betKey.id === BetStateId.TEASER) return getTrueDecimalOddsOf(getTeaserOdds(state, betKey.groupId));
  return getTrueDecimalOddsFromBet(getBetWithOddsFromBetKey(betKey)(state));
}
