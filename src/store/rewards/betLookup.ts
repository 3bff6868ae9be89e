import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { type BetKey, BetStateId } from '../maths/betInput';
import { getRunner } from '../prices/runnerSelectors';
import type { RootState } from '../storeTypes';

type Betslip = RootState['betslip'];
type Bet = Betslip['selections'][string] | NonNullable<Betslip['parlay']['betWithOdds']>['bet'];
type BetWithOdds = NonNullable<Betslip['parlay']['betWithOdds']>;

/** The one status of a same game parlay that carries a bet. */
const BETTABLE = 'BETTABLE';
export const isBettableSGP = (entry: Betslip['sameGameParlay'][string] | undefined) => entry?.type === BETTABLE;

function getSameGameParlay({ sameGameParlay }: Betslip, eventId: number | string): BetWithOdds | undefined {
  const entry = sameGameParlay[eventId];
  return isBettableSGP(entry) ? entry?.betWithOdds : undefined;
}

export const getTeaserOdds = (betslip: Betslip, groupId: string): BetWithOdds | undefined =>
  betslip.teaser.bets[groupId]?.teaserBet;

/** The bet that the key names on the betslip. */
export const getBetFromBetKey =
  (betKey: BetKey) =>
  ({ betslip }: RootState): Bet | undefined => {
    switch (betKey.id) {
      case BetStateId.SINGLE:
        return betslip.selections[betKey.marketSelectionId];
      case BetStateId.PARLAY:
        return betslip.parlay.betWithOdds?.bet;
      case BetStateId.ROUND_ROBIN:
        return betslip.roundRobin.bets[betKey.betType]?.bet;
      case BetStateId.SAME_GAME:
        return getSameGameParlay(betslip, betKey.eventId)?.bet;
      case BetStateId.TEASER:
        return getTeaserOdds(betslip, betKey.groupId)?.bet;
      case BetStateId.SAME_GAME_MULTIPLE:
        return betslip.sameGameMultiples.betWithOdds?.bet;
      default:
        return undefined;
    }
  };

function getSingleWithOdds(marketSelectionId: string, state: RootState): BetWithOdds | undefined {
  const bet = state.betslip.selections[marketSelectionId];
  const runner = getRunner(marketSelectionId)(state);
  if (!bet || !runner?.trueOdds) return undefined;
  const { trueOdds, decimalDisplayOdds, oddsChange } = runner;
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
        return getSameGameParlay(betslip, betKey.eventId);
      case BetStateId.SAME_GAME_MULTIPLE:
        return betslip.sameGameMultiples.betWithOdds;
      default:
        return undefined;
    }
  };

export const getTrueDecimalOddsFromBet = (bet: BetWithOdds | undefined) => getTrueDecimalOddsOf(bet?.winAvgOdds);

export function getTrueDecimalOdds(state: RootState, betKey: BetKey): number | undefined {
  const { betslip } = state;
  if (betKey.id === BetStateId.SINGLE) return getTrueDecimalOddsOf(getRunner(betKey.marketSelectionId)(state));
  if (betKey.id === BetStateId.ROUND_ROBIN) return getTrueDecimalOddsFromBet(betslip.roundRobin.bets[betKey.betType]);
  if (betKey.id === BetStateId.TEASER) return getTrueDecimalOddsFromBet(getTeaserOdds(betslip, betKey.groupId));
  return getTrueDecimalOddsFromBet(getBetWithOddsFromBetKey(betKey)(state));
}
