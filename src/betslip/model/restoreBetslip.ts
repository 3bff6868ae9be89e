import { getRunnerId } from '#/store/core/getRunnerId';
import { getDefaultRunnerDetails } from './bets/singles';
import type { Bet, BetslipState, BetWithOdds, Selection } from './betslipTypes';

const isWhole = ({ bet }: BetWithOdds) => {
  const { legs, entryValue, rewardData }: Partial<Bet> = bet;
  return legs !== undefined && entryValue !== undefined && rewardData?.rewards !== undefined;
};

function restoreSelections(selections: Readonly<Record<string, Partial<Selection>>> = {}): BetslipState['selections'] {
  const restored = Object.values(selections).flatMap((single): [string, Selection][] => {
    const { rewardData, entryValue, ...details } = single;
    const [runner] = single.legs ?? [];
    if (!runner) return [];
    const id = getRunnerId(runner);
    // Without its rewards nobody knows whether a bonus bet was to pay the wager.
    const wager = rewardData?.rewards && entryValue ? { rewardData, entryValue } : {};
    return [[id, { ...getDefaultRunnerDetails({ id, runner }), ...details, ...wager }]];
  });
  return Object.fromEntries(restored);
}

/**
 * The betslip of an earlier run, perhaps of another version of the app. Selections get what they lack. The bets on them
 * come back all or none: their next price makes them anew.
 */
export function restoreBetslip(initial: BetslipState, stored: Partial<BetslipState>): BetslipState {
  const selections = restoreSelections(stored.selections);
  const { parlay, roundRobin, teaser, sameGameParlay, sameGameMultiples, ...others } = stored;
  const restored = { ...initial, ...others, selections, selectionCount: Object.keys(selections).length };

  if (!parlay || !roundRobin?.bets || !teaser?.bets || !sameGameParlay || !sameGameMultiples) return restored;
  const bets = [
    parlay.betWithOdds,
    ...Object.values(roundRobin.bets),
    ...Object.values(teaser.bets).map(({ teaserBet }) => teaserBet),
    ...Object.values(sameGameParlay).map(({ betWithOdds }) => betWithOdds),
    sameGameMultiples.betWithOdds,
  ];
  return bets.every((bet) => bet === undefined || isWhole(bet))
    ? { ...restored, parlay, roundRobin, teaser, sameGameParlay, sameGameMultiples }
    : restored;
}
