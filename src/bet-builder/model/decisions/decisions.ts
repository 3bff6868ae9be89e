import { dequal } from 'dequal';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { BetId, getBetIdOfChoices, isSameBetKey, listLegsOf, type ObpBetKey } from '../bets/betIds';
import { getBetTypesFromCombinationMap, getOfBet } from '../bets/byBet';
import type { ObpState } from '../obpState';
import type { BetDecision } from './betDecision';

/** A bet as the customer saw it. */
interface SeenBet {
  betKey: ObpBetKey;
  /** It was on all that could be bet on, and no part of a larger one. */
  isOnAll?: boolean;
  legs?: string[];
  /** Selected choices that it had to do without. */
  missingChoices?: string[];
}

/** A decision as it is kept. It rests while its bet is none that the customer saw. */
export type KeptDecision = BetDecision & SeenBet;

type Bets = Pick<ObpState, 'betCombinations' | 'choices' | 'selectedChoices' | 'decisions'>;

/** An amount may still arrive when its bet is no longer on offer. */
function findBet({ betCombinations, choices, selectedChoices }: Bets, betKey: ObpBetKey): SeenBet | undefined {
  const combinations = betCombinations[betKey.storeKey];
  const bet = getOfBet(combinations, betKey);
  if (bet) {
    const { singles } = getBetTypesFromCombinationMap(combinations);
    const legs =
      betKey.id === BetId.OBP_PARLAY ? Object.keys(singles) : bet.choiceCombinations.map(({ choiceId }) => choiceId);
    return { betKey, legs, isOnAll: bet.isOnAll, missingChoices: bet.missingChoices };
  }
  const selected: Choice[] = (selectedChoices[betKey.storeKey] ?? []).flatMap((id) => choices[id] ?? []);
  const legs = listLegsOf(betKey, selected).map(({ id }) => id);
  if (legs.length < (betKey.id === BetId.OBP_SINGLE ? 1 : 2)) return undefined;
  return { betKey, legs, isOnAll: getBetIdOfChoices(selected) === betKey.id };
}

/**
 * Whether a decision is about a bet as it stands now. Legs that the customer adds or removes change nothing: they have
 * the amount before them. Those that others take away or bring back do, and so does a place beside the bet on all, where
 * nobody looks for it.
 */
function isAbout({ selectedChoices }: Bets, { betKey, legs = [], isOnAll }: SeenBet) {
  const selected = selectedChoices[betKey.storeKey] ?? [];
  return ({ legs: seenLegs = [], missingChoices = [], ...seen }: KeptDecision) =>
    isSameBetKey(seen.betKey, betKey) &&
    (isOnAll === true || !seen.isOnAll) &&
    seenLegs.every((id) => legs.includes(id) || !selected.includes(id)) &&
    !missingChoices.some((id) => legs.includes(id));
}

const noDecision: BetDecision = {};

export function findDecision(state: Bets, betKey: ObpBetKey): BetDecision {
  const bet = findBet(state, betKey);
  return (bet && state.decisions[betKey.storeKey]?.findLast(isAbout(state, bet))) ?? noDecision;
}

// These change a draft of the store.

export function decide(state: Bets, betKey: ObpBetKey, change: (decision: BetDecision) => BetDecision) {
  const bet = findBet(state, betKey);
  if (!bet) return;
  const isFormer = isAbout(state, bet);
  const others = (state.decisions[betKey.storeKey] ?? []).filter((decision) => !isFormer(decision));
  state.decisions[betKey.storeKey] = [...others, { ...change(findDecision(state, betKey)), ...bet }];
}

/** What the customer sees goes along with their selections. What rests goes with the first of its legs that they remove. */
export function followSelection(state: Bets, storeKey: string) {
  const selected = state.selectedChoices[storeKey] ?? [];
  const decisions = state.decisions[storeKey] ?? [];
  const kept = decisions.flatMap((decision): KeptDecision[] => {
    const { betKey, legs = [] } = decision;
    if (findDecision(state, betKey) !== decision) return legs.every((id) => selected.includes(id)) ? [decision] : [];
    const bet = findBet(state, betKey);
    return [{ ...decision, legs: bet?.legs, missingChoices: bet?.missingChoices }];
  });
  if (!dequal(kept, decisions)) state.decisions[storeKey] = kept;
}
