/*
 * Holds the betslip's state and the actions that change it. Selections are kept in a map by runner
 * id, with a count beside it that is renewed whenever selections are added or removed. Requests
 * for prices raise flags, and an answer, an error or an emptied betslip lowers them all through
 * endPricing. Placing a bet runs through one status object, which is replaced as a whole at each
 * step. Reducers write to a draft, which Redux Toolkit turns into a new state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import { getRunnerId } from '#/store/core/getRunnerId';
import {
  type BetLeg,
  BetslipMode,
  type BetslipState,
  CurrentBetType,
  type PlacingBetStatus,
  QuickActionMode,
  type Selection,
} from './betslipTypes';

const idle: PlacingBetStatus = { type: 'NotPlacingBet' };

/**
 * Also what clearBetslip goes back to: a field added here is reset there unless it is named among
 * those that stay.
 */
export const INITIAL_BETSLIP_STATE: BetslipState = {
  currentBetType: CurrentBetType.EMPTY_BETSLIP,
  isBetNowButtonDisabled: false,
  selections: {},
  selectionCount: 0,
  parlay: {},
  roundRobin: { bets: {} },
  teaser: { bets: {} },
  requestingBetslipBets: false,
  checkingOdds: false,
  placingBetStatus: idle,
  betslipMode: BetslipMode.CLOSED,
  quickActionMode: QuickActionMode.FAST_BET,
  previousQuickActionMode: QuickActionMode.FAST_BET,
  sameGameParlay: {},
  sameGameMultiples: {},
  wallets: {},
  retainedSelections: false,
  isOverlayVisible: false,
  acceptLowerOdds: false,
  betslipExpanders: { straightsExpanded: false, sgpExpanded: false, trendingLegsExpanded: false },
  teaserRoundRobinTabs: {},
};

/**
 * The runner is required; whatever else is given replaces the defaults of createSelection.
 */
export type NewSelection = BetLeg & Partial<Selection>;

/** Limits come with the first price. */
function createSelection({ marketId, selectionId, handicap, ...given }: NewSelection): Selection {
  // The order matters: `given` may override the defaults, but id and legs come after it and always
  // follow the runner. A handicap of 0 is kept; only undefined leaves the key out.
  return {
    betType: 'SINGLE',
    numLines: 1,
    entryValue: { WAGER: {}, TO_WIN: {} },
    rewardData: { rewards: {} },
    ...given,
    id: getRunnerId({ marketId, selectionId }),
    legs: [{ marketId, selectionId, ...(handicap !== undefined && { handicap }) }],
  };
}

function removeIds(state: BetslipState, ids: readonly string[]) {
  // Ids that aren't in the betslip do no harm. With 3 selections, removing one known and one
  // unknown id leaves a count of 2.
  for (const id of ids) delete state.selections[id];
  state.selectionCount = Object.keys(state.selections).length;
  // No answer is waited for once nothing is left to price.
  if (state.selectionCount === 0) endPricing(state);
}

/**
 * Lowers the flags of all requests together, so one answer also ends the waiting of the round
 * robin.
 */
function endPricing(state: BetslipState) {
  state.requestingBetslipBets = false;
  state.checkingOdds = false;
  state.roundRobin.requestingBets = false;
}

const betslipSlice = createSlice({
  name: 'betslip',
  initialState: INITIAL_BETSLIP_STATE,
  reducers: {
    addToBetslip: (state, { payload }: PayloadAction<{ newSelections: NewSelection[] }>) => {
      // A runner that is already there keeps its entry, wager included; of repeats within one
      // action the first stays.
      for (const selection of payload.newSelections.map(createSelection)) state.selections[selection.id] ??= selection;
      // Counted anew, not added up, since some of the new selections may have been there before.
      state.selectionCount = Object.keys(state.selections).length;
    },
    removeSelection: (state, { payload }: PayloadAction<{ marketSelectionId: string }>) =>
      removeIds(state, [payload.marketSelectionId]),
    removeMultipleSelections: (state, { payload }: PayloadAction<{ marketSelectionIds: string[] }>) =>
      removeIds(state, payload.marketSelectionIds),
    clearExpiredSelections: (
      state,
      { payload }: PayloadAction<{ selectionIds: string[]; shouldResetParlay?: boolean }>,
    ) => {
      removeIds(state, payload.selectionIds);
      // Removal alone leaves the priced parlay standing; the caller says when it must go.
      if (payload.shouldResetParlay) state.parlay = {};
    },
    /** The selections go with all that hangs on them; where the customer is, and what they have chosen, stays. */
    clearBetslip: ({ acceptLowerOdds, betslipMode, quickActionMode, isOverlayVisible, placingBetStatus }) => ({
      ...INITIAL_BETSLIP_STATE,
      acceptLowerOdds,
      betslipMode,
      quickActionMode,
      isOverlayVisible,
      placingBetStatus,
    }),
    placingBet: (state) => {
      state.placingBetStatus = { type: 'PlacingBet' };
    },
    placeBetError: (
      state,
      { payload }: PayloadAction<{ code: string; reason?: string; doc?: unknown; forceCheckingOdds?: boolean }>,
    ) => {
      const { code, reason, forceCheckingOdds } = payload;
      // cameFrom is the mode at the time of the error, so it stays as it was when the betslip is
      // closed or switched later.
      state.placingBetStatus = { type: 'Error', code, reason, forceCheckingOdds, cameFrom: state.betslipMode };
    },
    placeBetSuccess: (state, { payload }: PayloadAction<{ receiptScreen?: unknown; doc?: unknown }>) => {
      state.placingBetStatus = { type: 'Success', receiptScreen: payload.receiptScreen };
    },
    resetPlacingBetStatus: (state) => {
      // The status outlives clearBetslip, so it takes this action to return to idle.
      state.placingBetStatus = idle;
    },
    setAcceptLowerOdds: (state, { payload }: PayloadAction<boolean>) => {
      state.acceptLowerOdds = payload;
    },
    /** The mode to which the fast bet returns is always the plain one. */
    setQuickActionMode: (state, { payload }: PayloadAction<QuickActionMode>) => {
      state.quickActionMode = payload;
    },
    updateMode: (state, { payload }: PayloadAction<BetslipMode>) => {
      state.betslipMode = payload;
      // Retained selections last until the betslip closes; changes between open modes leave them.
      if (payload === BetslipMode.CLOSED) state.retainedSelections = false;
    },
    openExpander: (state, { payload }: PayloadAction<keyof BetslipState['betslipExpanders']>) => {
      state.betslipExpanders[payload] = true;
    },
    implyBetsDataRequested: (state) => {
      state.requestingBetslipBets = true;
    },
    // Only ends the waiting; the priced bets in the payload aren't stored by this reducer.
    implyBetsDataReceived: (state, _action: PayloadAction<object>) => endPricing(state),
    implyBetsDataError: endPricing,
    implyBetsRoundRobinDataRequested: (state) => {
      // Has its own flag, apart from the one for the other bets, though endPricing lowers both.
      state.roundRobin.requestingBets = true;
    },
    forceCheckOddsStraights: (state) => {
      // Stays raised until an answer or an error comes, or the last selection is removed.
      state.checkingOdds = true;
    },
    retainSelections: (state) => {
      state.retainedSelections = true;
      // Keeping the selections also puts the quick action back to the fast bet.
      state.quickActionMode = QuickActionMode.FAST_BET;
    },
  },
});

export const betslipActions = betslipSlice.actions;
export const betslipReducer = completeRestoredState(betslipSlice.reducer, INITIAL_BETSLIP_STATE);

/** What has the bets of a mode checked anew: one pricing serves them all. */
export const mapBetslipModeForceCheckOdds: Record<BetslipMode, typeof betslipActions.forceCheckOddsStraights> = {
  STRAIGHTS: betslipActions.forceCheckOddsStraights,
  ROUND_ROBIN: betslipActions.forceCheckOddsStraights,
  TEASERS: betslipActions.forceCheckOddsStraights,
  COMBINED_RR_TEASERS: betslipActions.forceCheckOddsStraights,
  CLOSED: betslipActions.forceCheckOddsStraights,
};
