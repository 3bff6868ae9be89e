import { createSlice, isAnyOf, type PayloadAction, type UnknownAction } from '@reduxjs/toolkit';
import { Flag } from '#/config/flags/flag';
import type { EdgeOffer } from '#/rewards/model/edges';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import { type BetInputField, type BetKey, BetStateId } from '#/store/maths/betInput';
import { BetslipMode, type BetslipState, CurrentBetType, QuickActionMode } from './betslipTypes';
import { combinedRRTeaserSliceReducer, DEFAULT_STATE, selectTab } from './combinedRRTeaserSlice';
import { decisionReducers } from './decisions/decisionReducers';
import { pricingReducers } from './document/pricingReducers';
import { resolveEntry } from './entries/betEntries';
import { findPlacedSelections, idle, placementReducers } from './placementReducers';
import { restoreBetslip } from './restoreBetslip';
import { selectionReducers } from './selectionReducers';

export const INITIAL_BETSLIP_STATE: BetslipState = {
  currentBetType: CurrentBetType.EMPTY_BETSLIP,
  selections: {},
  selectionCount: 0,
  haveSelectionsGone: false,
  isVisitors: false,
  parlay: {},
  roundRobin: { bets: {} },
  teaser: { bets: {} },
  requestingBetslipBets: false,
  failedPricings: { roundRobins: 0, others: 0 },
  checkingOdds: false,
  placingBetStatus: idle,
  unansweredBets: {},
  betslipMode: BetslipMode.CLOSED,
  quickActionMode: QuickActionMode.FAST_BET,
  sameGameParlay: {},
  sameGameMultiples: {},
  pricedSelections: [],
  stoppedAtPricing: [],
  decisions: [],
  wallets: {},
  retainedSelections: false,
  isOverlayVisible: false,
  acceptLowerOdds: false,
  betslipExpanders: {
    straightsExpanded: false,
    sgpExpanded: false,
    trendingLegsExpanded: false,
  },
  teaserRoundRobinTabs: DEFAULT_STATE,
};

interface FocusedField {
  betKey: BetKey;
  inputField: BetInputField;
  isFocused: boolean;
  currentBetType?: CurrentBetType;
}

const betslipSlice = createSlice({
  name: 'betslip',
  initialState: INITIAL_BETSLIP_STATE,
  reducers: {
    ...selectionReducers,
    ...decisionReducers,
    ...pricingReducers,
    ...placementReducers,
    clearBetslip: {
      prepare: () => ({
        payload: {
          trendingLegsExpanded:
            QVFeatureFlags.get(Flag.VOLTI_ENABLE_BETSLIP_TRENDING_LEGS_EXPANDED_BY_DEFAULT) === true,
        },
      }),
      /** The selections go with all that hangs on them; where the customer is, and what they have chosen, stays. */
      reducer: (state, { payload }: PayloadAction<{ trendingLegsExpanded: boolean }>) => ({
        ...INITIAL_BETSLIP_STATE,
        acceptLowerOdds: state.acceptLowerOdds,
        betslipMode: state.betslipMode,
        quickActionMode: state.quickActionMode,
        isOverlayVisible: state.isOverlayVisible,
        placingBetStatus: state.placingBetStatus,
        unansweredBets: state.unansweredBets,
        teaserRoundRobinTabs: state.teaserRoundRobinTabs,
        betslipExpanders: { ...INITIAL_BETSLIP_STATE.betslipExpanders, ...payload },
      }),
    },
    focusInputField: (state, { payload }: PayloadAction<FocusedField>) => {
      const { betKey, inputField, isFocused, currentBetType } = payload;
      const { entryValue } = resolveEntry(state, betKey) ?? {};
      if (entryValue) entryValue[inputField] = { ...entryValue[inputField], isFocused };
      const isHiddenSGP = betKey.id === BetStateId.SAME_GAME && currentBetType !== CurrentBetType.SGP;
      const isListed = betKey.id === BetStateId.SINGLE || betKey.id === BetStateId.ROUND_ROBIN;
      state.isOverlayVisible = !isHiddenSGP && !isListed;
    },
    changeTeaserChosenOffset: (state, { payload }: PayloadAction<{ groupId: number; chosenOffer: EdgeOffer }>) => {
      const teaserBet = state.teaser.bets[payload.groupId]?.teaserBet;
      if (!teaserBet) return;
      teaserBet.chosenOffer = payload.chosenOffer;
      teaserBet.bet.betMaxStake = payload.chosenOffer.edgeMaxStake ?? teaserBet.bet.betMaxStake;
    },
    toggleSGPExpanded: (state, { payload: eventId }: PayloadAction<number | string>) => {
      const entry = state.sameGameParlay[eventId];
      if (entry) entry.expanded = !entry.expanded;
    },

    setAcceptLowerOdds: (state, { payload }: PayloadAction<boolean>) => {
      state.acceptLowerOdds = payload;
    },
    setQuickActionMode: (state, { payload }: PayloadAction<QuickActionMode>) => {
      state.quickActionMode = payload;
    },
    updateMode: (state, { payload }: PayloadAction<BetslipMode>) => {
      state.betslipMode = payload;
      if (payload !== BetslipMode.CLOSED) return;
      state.retainedSelections = false;
      // Beside the page a betslip closes by itself once it is empty.
      if (state.selectionCount > 0) state.haveSelectionsGone = false;
    },
    toggleExpander: (state, { payload }: PayloadAction<keyof BetslipState['betslipExpanders']>) => {
      state.betslipExpanders[payload] = !state.betslipExpanders[payload];
    },
    openExpander: (state, { payload }: PayloadAction<keyof BetslipState['betslipExpanders']>) => {
      state.betslipExpanders[payload] = true;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(selectTab, (state, action) => {
        state.teaserRoundRobinTabs = combinedRRTeaserSliceReducer(state.teaserRoundRobinTabs, action);
      })
      .addMatcher(
        (action) => goesOnWithBetslip(action),
        (state) => {
          state.haveSelectionsGone = false;
        },
      ),
});

export const betslipActions = betslipSlice.actions;
/** The customer goes on with what is on the betslip. */
export const goesOnWithBetslip: (action: UnknownAction) => boolean = isAnyOf(
  betslipActions.toggleSelection,
  betslipActions.addToBetslip,
  betslipActions.removeSelection,
  betslipActions.removeMultipleSelections,
  betslipActions.changeBetFieldByUser,
  betslipActions.toggleReward,
  betslipActions.keepDecision,
  betslipActions.awaitPrice,
  betslipActions.placeBet,
);
/** For the end of a receipt: what the customer has added since the press stays. Without a receipt all goes. */
export function clearPlacedSelections(betslip: BetslipState) {
  const placed = findPlacedSelections(betslip);
  return Object.keys(betslip.selections).every((id) => placed.includes(id))
    ? betslipActions.clearBetslip()
    : betslipActions.removeMultipleSelections({ marketSelectionIds: placed });
}
/** Whatever may leave other selections on the betslip. */
export const changesSelections = isAnyOf(
  betslipActions.toggleSelection,
  betslipActions.addToBetslip,
  betslipActions.removeSelection,
  betslipActions.removeMultipleSelections,
  betslipActions.clearExpiredSelections,
  betslipActions.removeSelectionsWithMarketIds,
  betslipActions.clearBetslip,
);
export const betslipReducer = completeRestoredState(betslipSlice.reducer, INITIAL_BETSLIP_STATE, restoreBetslip);

/** Once nobody will come back to a receipt that is still open. */
export const withoutReceipt = (state: BetslipState): BetslipState =>
  state.placingBetStatus.type === 'Success' ? betslipReducer(state, clearPlacedSelections(state)) : state;
