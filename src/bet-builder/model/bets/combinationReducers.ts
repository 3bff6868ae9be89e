import { original, type PayloadAction } from '@reduxjs/toolkit';
import { ChoiceFailureCode, type QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetType } from '#/services/documents/betting';
import type { OddsRecord } from '#/services/documents/odds';
import { OddsChange } from '#/store/prices/movement';
import { followQuote } from '../decisions/decisions';
import type { ObpState } from '../obpState';
import { BetId, type ObpBetKey } from './betIds';
import { type CombinationMap, getOfBet, withValueOfBet } from './byBet';
import { receiveCombinationQuote } from './receiveCombinationQuote';

/** A single at the last known price of its choice: it stands in until the pricing service has answered. */
function getOptimisticCombination(choiceId: string, price: OddsRecord): CombinationMap {
  return {
    [choiceId]: {
      choiceCombinations: [{ choiceId }],
      availableEdges: [],
      edgeOffers: [],
      features: [],
      betType: BetType.SINGLE,
      isSGM: false,
      legs: [choiceId],
      isOnAll: true,
      numLines: 1,
      winAvgOdds: price,
    },
  };
}

/** A betslip without a bet: nothing of the former ones may be placed. */
export function emptyBetslip(state: ObpState, storeKey: string) {
  state.betCombinations[storeKey] = {};
  state.choiceFailures[storeKey] = [];
  delete state.decisions[storeKey];
  delete state.quotedSelections[storeKey];
}

/** At its known price, a choice is a bet to write amounts for. The rewards that were quoted for it stay. */
function offerSingle(state: ObpState, storeKey: string, choiceId: string) {
  const price = state.prices[choiceId]?.winAvgOdds;
  if (!price) return;
  const former = getOfBet(state.betCombinations[storeKey], { id: BetId.OBP_SINGLE, choiceId });
  state.betCombinations[storeKey] = former
    ? { [choiceId]: { ...former, isOnAll: true, winAvgOdds: price } }
    : getOptimisticCombination(choiceId, price);
  delete state.quotedSelections[storeKey];
}

/** One choice that is left needs no answer to be a bet. */
export function offerOnlyChoice(state: ObpState, storeKey: string) {
  const [choiceId, another] = state.selectedChoices[storeKey] ?? [];
  if (choiceId && another === undefined) offerSingle(state, storeKey, choiceId);
}

export const combinationReducers = {
  receiveCombinationQuote(state: ObpState, { payload }: PayloadAction<QuoteAnswer>) {
    Object.assign(state, receiveCombinationQuote(original(state) ?? state, payload));
    if (state.storeKey) followQuote(state, state.storeKey);
    state.betslip.hasQuoteFailed = false;
  },
  noteFailedQuote(state: ObpState) {
    state.betslip.hasQuoteFailed = true;
  },
  /** The selection that a betslip's bets were quoted for; none once its quotes are used up. */
  setQuotedSelection(
    state: ObpState,
    { payload }: PayloadAction<{ storeKey: string; choiceIds: string[] | undefined }>,
  ) {
    if (payload.choiceIds) state.quotedSelections[payload.storeKey] = payload.choiceIds;
    else delete state.quotedSelections[payload.storeKey];
  },
  updateOptimisticCombinationQuote(state: ObpState, { payload }: PayloadAction<{ choiceId: string }>) {
    if (state.storeKey) offerSingle(state, state.storeKey, payload.choiceId);
  },
  /** The choices are closed for good. */
  receiveFatalCombinationError(state: ObpState, { payload }: PayloadAction<string[]>) {
    if (!state.storeKey) return;
    state.choiceFailures[state.storeKey] = payload.map((failedChoice) => ({
      failedChoice,
      failureCode: ChoiceFailureCode.CHOICE_CLOSED,
    }));
    state.betCombinations[state.storeKey] = {};
    state.betslip.isRequestingBets = false;
  },
  clearBetCombinationOddsChange(state: ObpState, { payload: { betKey } }: PayloadAction<{ betKey: ObpBetKey }>) {
    const combinations = state.betCombinations[betKey.storeKey];
    const bet = getOfBet(combinations, betKey);
    if (!bet) return;
    state.betCombinations[betKey.storeKey] = withValueOfBet(combinations, betKey, {
      ...bet,
      oddsChange: OddsChange.NONE,
    });
  },
};
