import { original, type PayloadAction } from '@reduxjs/toolkit';
import { dequal } from 'dequal';
import { ChoiceFailureCode, type QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { emptyBetslip, offerOnlyChoice } from '../bets/combinationReducers';
import { forgetLostBets, pressChoices } from '../decisions/decisions';
import type { ChoicePrice, ObpState } from '../obpState';
import { removeOldChoices } from './removeOldChoices';

interface ChoiceOfBetslip {
  choiceId: string;
  storeKey: string;
}

interface SelectedChoice extends ChoiceOfBetslip {
  /** What can't stand beside it. */
  opposingChoiceIds?: readonly string[];
  shouldRemoveOpposingChoices?: boolean;
}

type Quotation = Pick<QuoteAnswer, 'betCombinations' | 'choiceFailures'>;

/** What has not moved stays the same object, or the button of every quoted choice would be drawn again. */
function receivePrices(state: ObpState, { betCombinations, choiceFailures }: Quotation) {
  const { choices, prices } = original(state) ?? state;
  const received: Record<string, ChoicePrice> = {};
  for (const { choiceCombinations, winAvgOdds } of betCombinations) {
    for (const { choiceId } of choiceCombinations) received[choiceId] = { winAvgOdds };
  }
  for (const { failedChoice, failureCode } of choiceFailures) received[failedChoice] = { error: failureCode };

  for (const choiceId of Object.keys(prices)) {
    if (!(choiceId in choices) && !(choiceId in received)) delete state.prices[choiceId];
  }
  for (const [choiceId, price] of Object.entries(received)) {
    if (!dequal(prices[choiceId], price)) state.prices[choiceId] = price;
  }
}

/**
 * The customer's own change. The last quote may have gone without one of the choices: once the same ones are back, it isn't
 * the bet that they read.
 */
function changeChoices(state: ObpState, storeKey: string, pressed: readonly string[], selected: string[]) {
  pressChoices(state, storeKey, pressed);
  state.selectedChoices[storeKey] = selected;
  forgetLostBets(state, storeKey);
  delete state.quotedSelections[storeKey];
}

export const choiceReducers = {
  selectChoiceByUser(state: ObpState, { payload }: PayloadAction<SelectedChoice>) {
    const { choiceId, storeKey, opposingChoiceIds = [], shouldRemoveOpposingChoices } = payload;
    const dropped = shouldRemoveOpposingChoices ? opposingChoiceIds : [];
    const others = (state.selectedChoices[storeKey] ?? []).filter((id) => !dropped.includes(id));
    changeChoices(state, storeKey, [choiceId, ...dropped], [...others, choiceId]);
    offerOnlyChoice(state, storeKey);
  },
  removeChoiceByUser(state: ObpState, { payload: { choiceId, storeKey } }: PayloadAction<ChoiceOfBetslip>) {
    const left = (state.selectedChoices[storeKey] ?? []).filter((id) => id !== choiceId);
    changeChoices(state, storeKey, [choiceId], left);
    const failures = state.choiceFailures[storeKey];
    if (failures) state.choiceFailures[storeKey] = failures.filter(({ failedChoice }) => failedChoice !== choiceId);
    if (left.length === 0) emptyBetslip(state, storeKey);
    else offerOnlyChoice(state, storeKey);
  },
  clearSelectedChoices(state: ObpState) {
    if (!state.storeKey) return;
    state.selectedChoices[state.storeKey] = [];
    emptyBetslip(state, state.storeKey);
    state.choices = removeOldChoices(state);
  },
  /** One leg of the betslip in use; its bets are quoted anew afterwards. */
  clearSelectedChoice(state: ObpState, { payload: { choiceId } }: PayloadAction<{ choiceId: string }>) {
    const { storeKey = '' } = state;
    const selected = state.selectedChoices[storeKey];
    if (!selected) return;
    const left = selected.filter((id) => id !== choiceId);
    changeChoices(state, storeKey, [choiceId], left);
    if (left.length === 0) emptyBetslip(state, storeKey);
    state.choices = removeOldChoices(state);
  },
  receiveQuotation(state: ObpState, { payload }: PayloadAction<Quotation>) {
    receivePrices(state, payload);
  },
  receiveQuotationError(state: ObpState, { payload }: PayloadAction<readonly string[]>) {
    const failureCode = ChoiceFailureCode.SERVER_ERROR;
    receivePrices(state, {
      betCombinations: [],
      choiceFailures: payload.map((failedChoice) => ({ failedChoice, failureCode })),
    });
  },
  /** The choices have no price and never will, for this reason. */
  receiveQuotationFatalError(
    state: ObpState,
    { payload: { choiceIds, errorCode } }: PayloadAction<{ choiceIds: readonly string[]; errorCode: string }>,
  ) {
    if (!state.currentExperience) return;
    for (const choiceId of choiceIds) state.prices[choiceId] = { error: errorCode };
    state.betslip.isRequestingBets = false;
  },
};
