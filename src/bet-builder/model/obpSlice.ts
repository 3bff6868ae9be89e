import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { accountActions } from '#/account/model/accountSlice';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import { isOnLegs } from '#/store/maths/seenBet';
import { getStoreKey } from './bets/betIds';
import { combinationReducers } from './bets/combinationReducers';
import { cardReducers } from './cards/cardReducers';
import { choiceReducers } from './choices/choiceReducers';
import { removeOldChoices } from './choices/removeOldChoices';
import { restoreObp } from './restoreObp';
import { forgetAbsentBets } from './decisions/decisions';
import { entryReducers } from './decisions/entryReducers';
import { experienceCardReducers } from './experiences/experienceCardReducers';
import { experienceReducers } from './experiences/experienceReducers';
import {
  INITIAL_OBP_STATE,
  OBPBetPlacementStatusType,
  type ObpBetslipMode,
  type ObpPageSource,
  type ObpState,
  type PlacedChoices,
  type PlacedObpBets,
} from './obpState';
import { rewardReducers } from './betRewards/rewardReducers';

/** All that was chosen when the customer pressed, or is now. */
function findPlacedChoices({ betPlacementStatus, storeKey = '', selectedChoices }: ObpState): PlacedChoices {
  if ('placedChoices' in betPlacementStatus) return betPlacementStatus.placedChoices;
  return { storeKey, choiceIds: [...(selectedChoices[storeKey] ?? [])] };
}

/** What the betslip and its pages show, and how a placement goes. */
const viewReducers = {
  setCurrentExperience(state: ObpState, { payload }: PayloadAction<string>) {
    state.currentExperience = payload;
  },
  setStoreKey(state: ObpState, { payload }: PayloadAction<{ experienceKey: string; isGlobalBetslipEnabled: boolean }>) {
    state.storeKey = getStoreKey(payload.experienceKey, payload.isGlobalBetslipEnabled);
  },
  gameOpened(state: ObpState, { payload: eventId }: PayloadAction<string>) {
    state.openGames.push(eventId);
  },
  gameClosed(state: ObpState, { payload: eventId }: PayloadAction<string>) {
    state.openGames.splice(state.openGames.indexOf(eventId), 1);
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
    state.betPlacementStatus = { type: OBPBetPlacementStatusType.PLACING_BET, placedChoices: findPlacedChoices(state) };
    // What the customer doesn't see as they place these must not wait for them afterwards.
    forgetAbsentBets(state, state.storeKey ?? '');
  },
  /** The receipt names its choices: those that the betslip has lost meanwhile come back. */
  placeObpBetSuccess(
    state: ObpState,
    {
      payload,
    }: PayloadAction<Partial<PlacedObpBets> & { choices?: readonly Choice[]; legsOfBets?: readonly string[][] }>,
  ) {
    const { choices = [], legsOfBets = [], placedChoices = findPlacedChoices(state), ...receipt } = payload;
    for (const choice of choices) state.choices[choice.id] ??= choice;
    state.betPlacementStatus = { type: OBPBetPlacementStatusType.SUCCESS, ...receipt, placedChoices };
    const { storeKey, choiceIds } = placedChoices;
    const { [storeKey]: selected = [] } = state.selectedChoices;
    // A placed bet has done with its reward: who bets on the same choices once more doesn't miss it.
    for (const decision of state.decisions[storeKey] ?? []) {
      if (legsOfBets.some((legs) => isOnLegs(decision, legs))) delete decision.rewardId;
    }
    const left = selected.filter((id) => !choiceIds.includes(id));
    // A wager on placed choices and others was not meant for those that the receipt leaves.
    if (left.length > 0 && left.length < selected.length) {
      state.decisions[storeKey] = (state.decisions[storeKey] ?? []).filter(({ betKey }) => betKey.choiceId);
    }
    // What stays after a refusal may have been placed in another bet: its wager would be placed again.
    if (receipt.unplacedBets) {
      delete state.decisions[storeKey];
      delete state.quotedSelections[storeKey];
    }
  },
  placeObpBetError(state: ObpState, { payload }: PayloadAction<{ code: string; reason?: string; about?: string }>) {
    state.betPlacementStatus = { type: OBPBetPlacementStatusType.ERROR, ...payload };
  },
  /** What is placed goes with its receipt. */
  clearPlacedChoices(state: ObpState) {
    const status = state.betPlacementStatus;
    if (status.type !== OBPBetPlacementStatusType.SUCCESS) return;
    const { storeKey, choiceIds } = status.placedChoices;
    for (const choiceId of choiceIds)
      choiceReducers.removeChoiceByUser(state, { type: '', payload: { choiceId, storeKey } });
    state.choices = removeOldChoices(state);
  },
  notPlacingObpBet(state: ObpState) {
    state.betPlacementStatus = INITIAL_OBP_STATE.betPlacementStatus;
  },
};

/** Beside the page a receipt can stay open. Who goes on building has read it: what is placed makes room. */
function selectChoiceByUser(state: ObpState, action: Parameters<typeof choiceReducers.selectChoiceByUser>[1]) {
  if (state.betPlacementStatus.type === OBPBetPlacementStatusType.SUCCESS) {
    viewReducers.clearPlacedChoices(state);
    viewReducers.notPlacingObpBet(state);
  }
  choiceReducers.selectChoiceByUser(state, action);
}

const obpSlice = createSlice({
  name: 'obp',
  initialState: INITIAL_OBP_STATE,
  reducers: {
    ...combinationReducers,
    ...entryReducers,
    ...choiceReducers,
    ...cardReducers,
    ...experienceReducers,
    ...experienceCardReducers,
    ...rewardReducers,
    ...viewReducers,
    selectChoiceByUser,
  },
  extraReducers: (builder) =>
    builder.addCase(accountActions.logout, (state) => {
      for (const storeKey of Object.keys(state.rewards)) {
        state.rewards[storeKey] = { bonusBet: {}, profitBoost: {}, isForNobody: true };
      }
    }),
});

export const obpActions = obpSlice.actions;
/** The customer goes on with what they have chosen. */
export const goesOnWithChoices = isAnyOf(
  obpActions.selectChoiceByUser,
  obpActions.removeChoiceByUser,
  obpActions.clearSelectedChoice,
  obpActions.changeBetFieldByUser,
);
export const obpReducer = completeRestoredState(obpSlice.reducer, INITIAL_OBP_STATE, restoreObp);

/**
 * Choices stay for a customer who has gone on with them before the log-in, with the amounts that they have typed, but not
 * what the last one has bet on them or wanted to.
 */
export function withoutCustomersObpBets(former: ObpState): ObpState {
  const { betCombinations, quotedSelections, entryValues, rewards, betPlacementStatus } = INITIAL_OBP_STATE;
  const left = former.isVisitors
    ? obpReducer(former, obpActions.clearPlacedChoices())
    : { ...former, selectedChoices: {}, choiceFailures: {} };
  const decisions = Object.entries(left.decisions).map(([storeKey, kept]) => [
    storeKey,
    kept.flatMap(({ rewardId: _reward, ...own }) => (own.amount?.isVisitors ? [own] : [])),
  ]);
  return {
    ...left,
    betCombinations,
    quotedSelections,
    entryValues,
    rewards,
    betPlacementStatus,
    decisions: Object.fromEntries(decisions),
  };
}
