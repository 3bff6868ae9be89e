import { dequal } from 'dequal';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { getBetIdOfChoices, isSameBetKey, listLegsOf, type ObpBetKey } from '../bets/betIds';
import { getOfBet } from '../bets/byBet';
import type { ObpState } from '../obpState';
import type { BetDecision } from './betDecision';

/** A decision with the bet as the customer saw it. While that is not on offer, it rests. */
export interface KeptDecision extends BetDecision {
  betKey: ObpBetKey;
  /** What the customer has selected for the bet. */
  legs?: string[];
  /** It was on all that they had selected, and no part of a larger one. */
  isOnAll?: boolean;
  /** The legs that it had to do without. */
  missingChoices?: string[];
}

type Bets = Pick<ObpState, 'betCombinations' | 'choices' | 'selectedChoices' | 'decisions'>;

/** What a bet is made of, on offer or not; nothing where the selections make another one. */
function findLegs({ choices, selectedChoices }: Bets, betKey: ObpBetKey): string[] | undefined {
  const selected: Choice[] = (selectedChoices[betKey.storeKey] ?? []).flatMap((id) => choices[id] ?? []);
  const legs = listLegsOf(betKey, selected);
  return getBetIdOfChoices(legs) === betKey.id ? legs.map(({ id }) => id) : undefined;
}

/** Legs that the customer adds or removes change nothing: they have the amount before them. */
function isAbout({ betCombinations, selectedChoices }: Bets, betKey: ObpBetKey) {
  const selected = selectedChoices[betKey.storeKey] ?? [];
  const bet = getOfBet(betCombinations[betKey.storeKey], betKey);
  const nameMissing = (ids: readonly string[] = []) => selected.filter((id) => ids.includes(id)).join();
  return (decision: KeptDecision) =>
    isSameBetKey(decision.betKey, betKey) &&
    nameMissing(decision.missingChoices) === nameMissing(bet?.missingChoices) &&
    // Beside the bet on all, nobody would look for it.
    (bet?.isOnAll !== false || !decision.isOnAll);
}

const noDecision: BetDecision = {};

export const findDecision = (state: Bets, betKey: ObpBetKey): BetDecision =>
  state.decisions[betKey.storeKey]?.findLast(isAbout(state, betKey)) ?? noDecision;

// These change a draft of the store.

/** What the customer has before them. An amount may still arrive when its bet is no longer on offer. */
function describeBet(state: Bets, betKey: ObpBetKey): KeptDecision | undefined {
  const { [betKey.storeKey]: selected = [] } = state.selectedChoices;
  const bet = getOfBet(state.betCombinations[betKey.storeKey], betKey);
  const legs = findLegs(state, betKey);
  if (!bet) return legs && { betKey, legs, isOnAll: legs.length === selected.length };
  return { betKey, legs: legs ?? [...selected], isOnAll: bet.isOnAll, missingChoices: bet.missingChoices };
}

export function decide(state: Bets, betKey: ObpBetKey, change: (decision: BetDecision) => BetDecision) {
  const bet = describeBet(state, betKey);
  if (!bet) return;
  const isFormer = isAbout(state, betKey);
  const others = (state.decisions[betKey.storeKey] ?? []).filter((decision) => !isFormer(decision));
  state.decisions[betKey.storeKey] = [...others, { ...change(findDecision(state, betKey)), ...bet }];
}

/** Who removes a leg of a bet that isn't before them gives up what they had decided about it. */
export function followSelection(state: Bets, storeKey: string) {
  const selected = state.selectedChoices[storeKey] ?? [];
  const decisions = state.decisions[storeKey] ?? [];
  const kept = decisions.flatMap((decision): KeptDecision[] => {
    const legs = findLegs(state, decision.betKey);
    if (legs) return [{ ...decision, legs }];
    return decision.legs?.every((id) => selected.includes(id)) ? [decision] : [];
  });
  // Whoever stores the decisions looks at whether they have changed.
  if (!dequal(kept, decisions)) state.decisions[storeKey] = kept;
}
