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

/** All selections together make the main bet, and the others beside it, whether they are on offer or not. */
function isMadeOf(selected: readonly Choice[], { betKey: { id, choiceId, eventId }, mainBetId }: PlaceOfDecision) {
  if (mainBetId !== getBetIdOfChoices(selected)) return false;
  if (id === BetId.OBP_SINGLE) return selected.some((choice) => choice.id === choiceId);
  return (
    id !== BetId.OBP_SAME_GAME || selected.filter((choice) => String(choice.sportexEventId) === eventId).length > 1
  );
}

const isOffered = ({ betCombinations }: Bets, { betKey, mainBetId }: PlaceOfDecision) => {
  const combinations = betCombinations[betKey.storeKey];
  return getOfBet(combinations, betKey) !== undefined && getMainBetId(listBets(combinations)) === mainBetId;
};

const getSelected = ({ choices, selectedChoices }: Bets, storeKey: string): Choice[] =>
  (selectedChoices[storeKey] ?? []).flatMap((id) => choices[id] ?? []);

/** Nothing for a bet that neither is on offer nor can be with these selections. */
function findPlace(state: Bets, betKey: ObpBetKey): PlaceOfDecision | undefined {
  const selected = getSelected(state, betKey.storeKey);
  const mainBetIds = [getMainBetId(listBets(state.betCombinations[betKey.storeKey])), getBetIdOfChoices(selected)];
  return mainBetIds
    .flatMap((mainBetId) => (mainBetId ? { betKey, mainBetId } : []))
    .find((place) => isOffered(state, place) || isMadeOf(selected, place));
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

/** What was decided about a bet goes when the customer's selections no longer make it. */
export function forgetFormerBets(state: Bets, storeKey: string) {
  const selected = getSelected(state, storeKey);
  const decisions = state.decisions[storeKey] ?? [];
  state.decisions[storeKey] = decisions.filter(
    (decision) => isOffered(state, decision) || isMadeOf(selected, decision),
  );
}
