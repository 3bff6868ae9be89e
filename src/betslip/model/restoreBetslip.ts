import { getRunnerId } from '#/store/core/getRunnerId';
import { BetInputedValuesUpdatedBy, BetInputField } from '#/store/maths/betInput';
import { getDefaultRunnerDetails } from './bets/singles';
import type { Bet, BetslipState, BetWithOdds, Selection } from './betslipTypes';
import type { BetDecision } from './decisions/betDecision';
import { decide } from './decisions/decisions';
import { listBetKeys, resolveEntry } from './entries/betEntries';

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

/** What the customer must have decided for a bet to say this. A wager that a bonus bet filled was none of theirs. */
function readDecision({ entryValue: { WAGER, TO_WIN }, rewardData }: Bet): BetDecision | undefined {
  const { selectedReward: id, selectedRewardLeg } = rewardData;
  const { marketId, selectionId } = selectedRewardLeg ?? {};
  const leg = marketId !== undefined && selectionId !== undefined ? { marketId, selectionId } : undefined;
  const field = TO_WIN?.updatedBy === BetInputedValuesUpdatedBy.USER ? BetInputField.TO_WIN : BetInputField.WAGER;
  const text = (field === BetInputField.WAGER ? WAGER : TO_WIN)?.stringFormattedValue;
  const isTyped = text && WAGER?.updatedBy !== BetInputedValuesUpdatedBy.BONUS_BET;
  if (!isTyped && id === undefined) return undefined;
  return {
    ...(isTyped && { amount: { field, text, ...(field === BetInputField.TO_WIN && { wager: WAGER?.decimal }) } }),
    ...(id !== undefined && { reward: { id, leg } }),
  };
}

/** Earlier versions of the app kept what the bets say, and not the bet that the customer saw as they decided. */
function restoreDecisions(betslip: BetslipState, stored: unknown): BetslipState['decisions'] {
  if (Array.isArray(stored)) return stored;
  const restored: BetslipState = { ...betslip, decisions: [] };
  for (const betKey of listBetKeys(restored)) {
    const bet = resolveEntry(restored, betKey);
    if (bet) decide(restored, betKey, () => readDecision(bet));
  }
  return restored.decisions;
}

/**
 * The betslip of an earlier run, perhaps of another version of the app. Selections get what they lack. The bets on them
 * come back all or none: their next price makes them anew.
 */
export function restoreBetslip(initial: BetslipState, stored: Partial<BetslipState>): BetslipState {
  const selections = restoreSelections(stored.selections);
  const { parlay, roundRobin, teaser, sameGameParlay, sameGameMultiples, ...others } = stored;
  let restored = { ...initial, ...others, selections, selectionCount: Object.keys(selections).length };

  if (parlay && roundRobin?.bets && teaser?.bets && sameGameParlay && sameGameMultiples) {
    const bets = { parlay, roundRobin, teaser, sameGameParlay, sameGameMultiples };
    const entries = [
      parlay.betWithOdds,
      ...Object.values(roundRobin.bets),
      ...Object.values(teaser.bets).map(({ teaserBet }) => teaserBet),
      ...Object.values(sameGameParlay).map(({ betWithOdds }) => betWithOdds),
      sameGameMultiples.betWithOdds,
    ];
    if (entries.every((entry) => entry === undefined || isWhole(entry))) restored = { ...restored, ...bets };
  }
  return { ...restored, decisions: restoreDecisions(restored, stored.decisions) };
}
