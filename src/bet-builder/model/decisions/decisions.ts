import type { Choice } from '#/services/betBuilder/choiceDocuments';
import {
  type BetCombination,
  BetId,
  getBetIdOfChoices,
  isSameBetKey,
  listLegsOf,
  type ObpBetKey,
} from '../bets/betIds';
import { getOfBet } from '../bets/byBet';
import type { ObpState } from '../obpState';
import type { BetDecision } from './betDecision';

/** What the customer saw as they decided: a bet on all that is selected, say, without a leg that was suspended. */
type SeenBet = { betKey: ObpBetKey } & Pick<BetCombination, 'isOnAll' | 'missingChoices'>;

/** A decision as it is kept. It rests while another bet than the one that was seen stands in its place. */
export type KeptDecision = BetDecision & SeenBet;

type Bets = Pick<ObpState, 'betCombinations' | 'choices' | 'selectedChoices' | 'decisions'>;

const getSelected = ({ choices, selectedChoices }: Bets, storeKey: string): Choice[] =>
  (selectedChoices[storeKey] ?? []).flatMap((id) => choices[id] ?? []);

/** Whether a selection makes this bet, on offer or not. */
const makesBet = (selected: readonly Choice[], betKey: ObpBetKey) =>
  listLegsOf(betKey, selected).length > (betKey.id === BetId.OBP_SINGLE ? 0 : 1);

/** An amount may still arrive when its bet is no longer on offer. */
function findBet(state: Bets, betKey: ObpBetKey): SeenBet | undefined {
  const bet = getOfBet(state.betCombinations[betKey.storeKey], betKey);
  if (bet) return { betKey, isOnAll: bet.isOnAll, missingChoices: bet.missingChoices };
  const selected = getSelected(state, betKey.storeKey);
  return makesBet(selected, betKey) ? { betKey, isOnAll: getBetIdOfChoices(selected) === betKey.id } : undefined;
}

/**
 * Whether a decision is about a bet as it stands now. Legs that the customer adds or removes change nothing: they have
 * the amount in sight. Legs that others take away do, and so does a place beside the bet on all, where nobody looks for
 * it.
 */
function isAbout({ selectedChoices }: Bets, { betKey, isOnAll, missingChoices = [] }: SeenBet) {
  const isSelected = (id: string) => selectedChoices[betKey.storeKey]?.includes(id) === true;
  const missing = missingChoices.filter(isSelected);
  return (decision: KeptDecision) => {
    const wasMissing = (decision.missingChoices ?? []).filter(isSelected);
    return (
      isSameBetKey(decision.betKey, betKey) &&
      (isOnAll === true || !decision.isOnAll) &&
      wasMissing.length === missing.length &&
      wasMissing.every((id) => missing.includes(id))
    );
  };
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

/**
 * What was decided about a bet goes once the customer's selections no longer make it. So does what was meant for the rest
 * of its legs, when those that were missing are back.
 */
export function forgetFormerBets(state: Bets, storeKey: string) {
  const selected = getSelected(state, storeKey);
  const decisions = state.decisions[storeKey] ?? [];
  const kept = decisions.filter(({ betKey, missingChoices = [] }) => {
    const bet = getOfBet(state.betCombinations[storeKey], betKey);
    const isBack = ({ id }: Choice) => missingChoices.includes(id) && !bet?.missingChoices?.includes(id);
    return makesBet(selected, betKey) && !(bet && selected.some(isBack));
  });
  // Whoever stores the decisions looks at whether they have changed.
  if (kept.length < decisions.length) state.decisions[storeKey] = kept;
}
