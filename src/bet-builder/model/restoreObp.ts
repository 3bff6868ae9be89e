import { BetInputField } from '#/store/maths/betInput';
import { getBetStateKeyFromBetCombinationImpl } from './bets/betIds';
import { getOfBet, listBets } from './bets/byBet';
import { EntryValueUpdatedBy } from './decisions/entryValue';
import type { EventExperience } from './experiences/experienceReducers';
import type { ObpState } from './obpState';
import { type KeptDecision, listLegs } from './decisions/decisions';

/** Earlier versions of the app kept the bets only: with amounts that the customer or a bonus bet had written. */
function readDecisions(obp: ObpState, storeKey: string): KeptDecision[] {
  const { [storeKey]: bets } = obp.betCombinations;
  return listBets(bets).flatMap((bet) => {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, bet, obp);
    if (!betKey) return [];
    const { formattedValue: text, updatedBy } = getOfBet(obp.entryValues[storeKey], betKey)?.WAGER ?? {};
    const amount = text && updatedBy !== EntryValueUpdatedBy.REWARD ? { field: BetInputField.WAGER, text } : undefined;
    const { appliedRewardId: rewardId, missingChoices: missing = [], isOnAll } = bet;
    return { betKey, amount, rewardId, legs: listLegs(bet, bets), missing, isBeside: !isOnAll };
  });
}

/** Later ones kept whether the bet was on all that was selected; at first also what it had to go without as its legs. */
interface FormerDecision extends Omit<KeptDecision, 'legs' | 'missing' | 'isBeside'> {
  legs?: string[];
  missing?: string[];
  missingChoices?: string[];
  isOnAll?: boolean;
}

function completeDecision(obp: ObpState, stored: KeptDecision | FormerDecision): KeptDecision {
  if ('isBeside' in stored) return stored;
  const { legs, missingChoices = [], missing = missingChoices, isOnAll, ...decision } = stored;
  const { [decision.betKey.storeKey]: bets } = obp.betCombinations;
  const bet = getOfBet(bets, decision.betKey);
  const wanted = legs ?? (bet ? listLegs(bet, bets) : []);
  return { ...decision, legs: wanted.filter((id) => !missing.includes(id)), missing, isBeside: !isOnAll };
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
  const decisions = stored.decisions
    ? Object.entries(stored.decisions).map(([key, kept]) => [key, kept.map((one) => completeDecision(obp, one))])
    : storeKeys.map((key) => [key, readDecisions(obp, key)]);
  return { ...obp, experiencesV2: Object.fromEntries(known), decisions: Object.fromEntries(decisions) };
}
