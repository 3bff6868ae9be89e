import { BetInputField } from '#/store/maths/betInput';
import { getBetStateKeyFromBetCombinationImpl } from './bets/betIds';
import { getOfBet, listBets } from './bets/byBet';
import { EntryValueUpdatedBy } from './decisions/entryValue';
import type { EventExperience } from './experiences/experienceReducers';
import type { ObpState } from './obpState';
import type { KeptDecision } from './decisions/decisions';

/** Earlier versions of the app kept the bets only: with amounts that the customer or a bonus bet had written. */
function readDecisions(obp: ObpState, storeKey: string): KeptDecision[] {
  return listBets(obp.betCombinations[storeKey]).flatMap((bet) => {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, bet, obp);
    if (!betKey) return [];
    const { formattedValue: text, updatedBy } = getOfBet(obp.entryValues[storeKey], betKey)?.WAGER ?? {};
    const amount = text && updatedBy !== EntryValueUpdatedBy.REWARD ? { field: BetInputField.WAGER, text } : undefined;
    return { betKey, amount, rewardId: bet.appliedRewardId };
  });
}

/** The app may have ended between the news of a game and what they were about: it asks for the choices' states anew. */
const withoutStatusClock = ({ logicalClock, ...experience }: EventExperience): EventExperience => ({
  ...experience,
  logicalClock: { ...logicalClock, status: undefined },
});

export function restoreObp(initial: ObpState, stored: Partial<ObpState>): ObpState {
  const obp = { ...initial, ...stored };
  const known = Object.entries(obp.experiencesV2).map(([eventId, event]) => [eventId, withoutStatusClock(event)]);
  const storeKeys = Object.keys(obp.betCombinations);
  return {
    ...obp,
    experiencesV2: Object.fromEntries(known),
    decisions: stored.decisions ?? Object.fromEntries(storeKeys.map((key) => [key, readDecisions(obp, key)])),
  };
}
