import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { SET_SHOULD_USE_BONUS_FUNDS, type setShouldUseBonusFunds } from '#/store/session/sessionActions';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import { getStoreKey } from './bets/betIds';
import { combinationReducers } from './bets/combinationReducers';
import { cardReducers } from './cards/cardReducers';
import { choiceReducers } from './choices/choiceReducers';
import { entryReducers } from './entries/entryReducers';
import { experienceReducers } from './experiences/experienceReducers';
import {
  INITIAL_OBP_STATE,
  OBPBetPlacementStatusType,
  type ObpBetslipMode,
  type ObpPageSource,
  type ObpState,
  type PlacedObpBets,
} from './obpState';
import { dropBoosts, rewardReducers } from './rewards/rewardReducers';

/** What the betslip and its pages show, and how a placement goes. */
const viewReducers = {
  setCurrentExperience(state: ObpState, { payload }: PayloadAction<string>) {
    state.currentExperience = payload;
  },
  setStoreKey(state: ObpState, { payload }: PayloadAction<{ experienceKey: string; isGlobalBetslipEnabled: boolean }>) {
    state.storeKey = getStoreKey(payload.experienceKey, payload.isGlobalBetslipEnabled);
  },
  setCurrentPageSource(state: ObpState, { payload }: PayloadAction<ObpPageSource>) {
    state.currentPageSource = payload;
  },
  setIsRequestingBets(state: ObpState, { payload }: PayloadAction<boolean>) {
    state.betslip.isRequestingBets = payload;
  },
  setIsBetslipOverlayVisible(state: ObpState, { payload }: PayloadAction<boolean>) {
    state.betslip.isOverlayVisible = payload;
  },
  setIsFastBetFocused(state: ObpState, { payload }: PayloadAction<boolean>) {
    state.betslip.isFastBetFocused = payload;
  },
  setBetslipSinglesExpanded(state: ObpState, { payload }: PayloadAction<boolean>) {
    state.betslip.singlesExpanded = payload;
  },
  setBetslipSGPsExpanded(state: ObpState, { payload }: PayloadAction<boolean>) {
    state.betslip.sameGameParlaysExpanded = payload;
  },
  setKelvoraBetslipInfoDismissed(state: ObpState, { payload }: PayloadAction<boolean>) {
    state.kelvoraBetslipInfoDismissed = payload;
  },
  setBetslipMode(state: ObpState, { payload }: PayloadAction<ObpBetslipMode>) {
    state.betslipMode = payload;
  },
  placingObpBet(state: ObpState) {
    state.betPlacementStatus = { type: OBPBetPlacementStatusType.PLACING_BET };
  },
  /** The receipt names its choices: those that the betslip has lost meanwhile come back. */
  placeObpBetSuccess(
    state: ObpState,
    { payload: { choices = [], ...placed } }: PayloadAction<PlacedObpBets & { choices?: readonly Choice[] }>,
  ) {
    for (const choice of choices) state.choices[choice.id] ??= choice;
    state.betPlacementStatus = { type: OBPBetPlacementStatusType.SUCCESS, ...placed };
  },
  placeObpBetError(state: ObpState, { payload }: PayloadAction<{ code: string; reason?: string }>) {
    state.betPlacementStatus = { type: OBPBetPlacementStatusType.ERROR, ...payload };
  },
  /** What is placed goes with its receipt. */
  clearPlacedChoices(state: ObpState) {
    const status = state.betPlacementStatus;
    if (status.type !== OBPBetPlacementStatusType.SUCCESS) return;
    const { placedChoices } = status;
    if (!placedChoices) return choiceReducers.clearSelectedChoices(state);
    for (const choiceId of placedChoices.choiceIds) {
      const payload = { choiceId, storeKey: placedChoices.storeKey };
      choiceReducers.removeChoiceByUser(state, { type: '', payload });
    }
  },
  notPlacingObpBet(state: ObpState) {
    state.betPlacementStatus = INITIAL_OBP_STATE.betPlacementStatus;
  },
};

const obpSlice = createSlice({
  name: 'obp',
  initialState: INITIAL_OBP_STATE,
  reducers: {
    ...combinationReducers,
    ...entryReducers,
    ...choiceReducers,
    ...cardReducers,
    ...experienceReducers,
    ...rewardReducers,
    ...viewReducers,
  },
  extraReducers: (builder) =>
    builder.addCase<string, ReturnType<typeof setShouldUseBonusFunds>>(SET_SHOULD_USE_BONUS_FUNDS, (state, action) => {
      if (action.payload) dropBoosts(state);
    }),
});

export const obpActions = obpSlice.actions;
export const obpReducer = completeRestoredState(obpSlice.reducer, INITIAL_OBP_STATE);

/** Choices may stay for the next customer, but not what the last one wanted to bet on them. */
export function withoutCustomersObpBets(former: ObpState): ObpState {
  const { betCombinations, quotedSelections, entryValues, rewards, betPlacementStatus } = INITIAL_OBP_STATE;
  return { ...former, betCombinations, quotedSelections, entryValues, rewards, betPlacementStatus };
}
