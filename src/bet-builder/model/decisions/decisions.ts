import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { BetId, getBetIdOfChoices, isSameBetKey, type ObpBetKey } from '../bets/betIds';
import { getMainBetId, getOfBet, listBets } from '../bets/byBet';
import type { ObpState } from '../obpState';
import type { BetDecision } from './betDecision';

/**
 * A decision as it is kept. While another kind of bet is the main one, it rests: what was typed for a parlay is not meant
 * for the single that is left of it as long as the other leg is suspended.
 */
export interface KeptDecision extends BetDecision {
  betKey: ObpBetKey;
  mainBetId: BetId;
}

type Bets = Pick<ObpState, 'betCombinations' | 'choices' | 'selectedChoices' | 'decisions'>;
type PlaceOfDecision = Pick<KeptDecision, 'betKey' | 'mainBetId'>;

const getSelected = ({ choices, selectedChoices }: Bets, storeKey: string): Choice[] =>
  (selectedChoices[storeKey] ?? []).flatMap((id) => choices[id] ?? []);

/** Whether a selection makes this bet, on offer or not. */
function makesBet(selected: readonly Choice[], { id, choiceId, eventId }: ObpBetKey): boolean {
  if (id === BetId.OBP_SINGLE) return selected.some((choice) => choice.id === choiceId);
  const legs = id === BetId.OBP_SAME_GAME ? selected.filter((leg) => String(leg.sportexEventId) === eventId) : selected;
  return legs.length > 1;
}

/** An amount may still arrive when its bet is no longer on offer. */
function findPlace(state: Bets, betKey: ObpBetKey): PlaceOfDecision | undefined {
  const combinations = state.betCombinations[betKey.storeKey];
  const selected = getSelected(state, betKey.storeKey);
  const isOffered = getOfBet(combinations, betKey) !== undefined;
  const mainBetId = isOffered ? getMainBetId(listBets(combinations)) : getBetIdOfChoices(selected);
  return mainBetId && (isOffered || makesBet(selected, betKey)) ? { betKey, mainBetId } : undefined;
}

const isAt = (place: PlaceOfDecision | undefined) => (decision: KeptDecision) =>
  decision.mainBetId === place?.mainBetId && isSameBetKey(decision.betKey, place.betKey);

const noDecision: BetDecision = {};

export const findDecision = (state: Bets, betKey: ObpBetKey): BetDecision =>
  state.decisions[betKey.storeKey]?.find(isAt(findPlace(state, betKey))) ?? noDecision;

// These change a draft of the store.

export function decide(state: Bets, betKey: ObpBetKey, change: (decision: BetDecision) => BetDecision) {
  const place = findPlace(state, betKey);
  if (!place) return;
  const others = (state.decisions[betKey.storeKey] ?? []).filter((decision) => !isAt(place)(decision));
  state.decisions[betKey.storeKey] = [...others, { ...change(findDecision(state, betKey)), ...place }];
}

/**
 * What was decided about a bet goes once the customer's selections no longer make it. So does what was meant for a part
 * of them, when all of them can be bet on again.
 */
export function forgetFormerBets(state: Bets, storeKey: string) {
  const selected = getSelected(state, storeKey);
  const mainBetId = getBetIdOfChoices(selected);
  const isComplete = getMainBetId(listBets(state.betCombinations[storeKey])) === mainBetId;
  const decisions = state.decisions[storeKey] ?? [];
  const kept = decisions.filter(
    (decision) => makesBet(selected, decision.betKey) && (!isComplete || decision.mainBetId === mainBetId),
  );
  // Whoever stores the decisions looks at whether they have changed.
  if (kept.length < decisions.length) state.decisions[storeKey] = kept;
}
