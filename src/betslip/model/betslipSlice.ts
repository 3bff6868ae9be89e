import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { SCOPE } from '#/services/documents/implyBets';
import { Flag } from '#/config/flags/flag';
import { completeRestoredState } from '#/store/core/completeRestoredState';
import { getRunnerId } from '#/store/core/getRunnerId';
import { type BetInputField, type BetKey, BetStateId } from '#/store/maths/betInput';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import type { EdgeOffer } from '#/rewards/model/edges';
import { resolveEntry } from './entries/betEntries';
import { getDefaultRunnerDetails, refreshSingles } from './bets/singles';
import { parseDisplayLegs } from './bets/teaserGroups';
import {
  type BetLeg,
  BetslipMode,
  type BetslipState,
  CurrentBetType,
  type PlacingBetStatus,
  QuickActionMode,
  type Selection,
  type SelectionContext,
  type SelectionSource,
  ToggleSelectionIntention,
} from './betslipTypes';
import { combinedRRTeaserSliceReducer, DEFAULT_STATE, selectTab } from './combinedRRTeaserSlice';
import {
  type AmountChange,
  type BetDecision,
  decideAmount,
  decideReward,
  type RewardToggle,
} from './decisions/betDecision';
import {
  decide,
  forgetAbsentBets,
  forgetDecisions,
  forgetLargerBets,
  freeReward,
  mainMultiples,
  nameBet,
  takeDecisionsAlong,
} from './decisions/decisions';
import type { BetslipDocument } from './document/betslipDocument';
import { receiveBets } from './document/receiveBets';
import { createReceiptScreen } from './receipts/createReceiptScreen';
import { restoreBetslip } from './restoreBetslip';

const idle: PlacingBetStatus = { type: 'NotPlacingBet' };

export const INITIAL_BETSLIP_STATE: BetslipState = {
  currentBetType: CurrentBetType.EMPTY_BETSLIP,
  selections: {},
  selectionCount: 0,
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
  decisions: {},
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

export interface NewSelection extends BetLeg, SelectionContext {
  runnerName?: string;
  runnerNameAbbr?: string;
  logo?: string;
  source?: SelectionSource;
}

export interface ToggledSelection extends Pick<Selection, 'name' | 'nameAbbr' | 'logo' | 'source'> {
  runner: BetLeg;
  /** What the customer did, and where. */
  interaction?: { type?: string; location?: string };
  intention: ToggleSelectionIntention;
}

/** What travels with a placement, for the analytics. */
interface PlacementDetails {
  betDefinitions?: readonly BetDefinition[];
  module?: string;
  additionalAnalytics?: Readonly<Record<string, unknown>>;
}

interface PlacementFailure extends PlacementDetails {
  code: string;
  /** The service's own words. */
  reason?: string;
  about?: string;
  doc?: Partial<Pick<PlaceBetDocument, 'results'>>;
  forceCheckingOdds?: boolean;
}

interface FocusedField {
  betKey: BetKey;
  inputField: BetInputField;
  isFocused: boolean;
  currentBetType?: CurrentBetType;
}

/** With nothing ticked nothing is priced: no answer would take these bets away. */
function dropUntickedRoundRobins(state: BetslipState) {
  if (Object.values(state.selections).some(({ includeInRoundRobin }) => includeInRoundRobin)) return;
  state.roundRobin = { ...state.roundRobin, bets: {}, requestingBets: false };
}

/** The groups stay on show, so that their legs can be ticked again. */
function dropUntickedTeasers(state: BetslipState) {
  if (Object.values(state.selections).some(({ includeInTeaser }) => includeInTeaser)) return;
  for (const { teaserBet } of Object.values(state.teaser.bets)) if (teaserBet) teaserBet.bet.legs = [];
  state.requestingBetslipBets = false;
}

const { SINGLE, ...ofSeveral } = BetStateId;

/** The selections of the betslip have changed: what hangs on them follows. */
function settleSelections(state: BetslipState) {
  state.selectionCount = Object.keys(state.selections).length;
  forgetLargerBets(state);
  dropUntickedRoundRobins(state);
  dropUntickedTeasers(state);
  // With two or more left, the bets wait for their next price.
  if (state.selectionCount > 1) return;
  forgetDecisions(state, Object.values(ofSeveral));
  state.parlay = {};
  state.roundRobin = { bets: {} };
  state.sameGameParlay = {};
  state.sameGameMultiples = {};
  if (state.selectionCount > 0) return;
  state.currentBetType = CurrentBetType.EMPTY_BETSLIP;
  // No answer is waited for once nothing is left to price.
  endPricing(state);
}

function removeSelections(state: BetslipState, ids: readonly string[]) {
  const removed = ids.filter((id) => state.selections[id]);
  if (removed.length === 0) return;
  takeDecisionsAlong(state, () => {
    for (const id of removed) {
      const [leg] = state.selections[id]?.legs ?? [];
      if (leg) parseDisplayLegs(state.teaser, leg);
      delete state.selections[id];
      delete state.decisions[nameBet(state, { id: SINGLE, marketSelectionId: id })];
    }
  });
  settleSelections(state);
}

/** Round robins are priced beside the others: each waits for its own answer. */
function endPricing(state: BetslipState, scope?: SCOPE) {
  if (scope === SCOPE.MULTIPLES) state.roundRobin.requestingBets = false;
  else state.requestingBetslipBets = false;
  state.checkingOdds = false;
}

const pricedBy = (scope?: SCOPE) => (scope === SCOPE.MULTIPLES ? 'roundRobins' : 'others');

/** A field may write after its bet has gone for the moment: what stood in it is kept, unless its selections have gone. */
const canStillBeBetOn = ({ selections, selectionCount }: BetslipState, betKey: BetKey) =>
  betKey.id === SINGLE ? selections[betKey.marketSelectionId] !== undefined : selectionCount > 1;

/** All that stood on the betslip when the customer pressed, or stands there now. */
const findPlacedSelections = ({ placingBetStatus, selections }: BetslipState) =>
  'placedSelections' in placingBetStatus ? placingBetStatus.placedSelections : Object.keys(selections);

/** Beside the page a receipt can stay open. Who goes on betting has read it: what is placed makes room. */
function leaveReceipt(state: BetslipState) {
  if (state.placingBetStatus.type !== 'Success') return;
  removeSelections(state, findPlacedSelections(state));
  state.placingBetStatus = idle;
}

const betslipSlice = createSlice({
  name: 'betslip',
  initialState: INITIAL_BETSLIP_STATE,
  reducers: {
    toggleSelection: (state, { payload }: PayloadAction<ToggledSelection>) => {
      const { runner, name, nameAbbr, logo, source, intention } = payload;
      const id = getRunnerId(runner);
      if (intention === ToggleSelectionIntention.TOGGLE_OFF) return removeSelections(state, [id]);
      leaveReceipt(state);
      state.selections[id] ??= getDefaultRunnerDetails({ id, name, nameAbbr, logo, source, runner });
      settleSelections(state);
    },
    addToBetslip: (state, { payload }: PayloadAction<{ newSelections: readonly NewSelection[] }>) => {
      leaveReceipt(state);
      for (const selection of payload.newSelections) {
        const { marketId, selectionId, handicap: _handicap, runnerName, runnerNameAbbr, logo, ...context } = selection;
        const runner = { marketId, selectionId };
        const id = getRunnerId(runner);
        const names = { name: runnerName, nameAbbr: runnerNameAbbr, logo };
        state.selections[id] ??= { ...getDefaultRunnerDetails({ id, runner, ...names }), ...context };
      }
      settleSelections(state);
    },
    removeSelection: (state, { payload }: PayloadAction<{ marketSelectionId: string }>) =>
      removeSelections(state, [payload.marketSelectionId]),
    removeMultipleSelections: (state, { payload }: PayloadAction<{ marketSelectionIds: readonly string[] }>) =>
      removeSelections(state, payload.marketSelectionIds),
    clearExpiredSelections: (state, { payload }: PayloadAction<{ selectionIds: readonly string[] }>) =>
      removeSelections(state, payload.selectionIds),
    /** For whoever learns that whole markets are gone. */
    removeSelectionsWithMarketIds: (state, { payload: marketIds }: PayloadAction<readonly string[]>) => {
      const isOfMarkets = ({ legs: [leg] }: Selection) => leg !== undefined && marketIds.includes(leg.marketId);
      const selections = Object.values(state.selections).filter(isOfMarkets);
      removeSelections(
        state,
        selections.map(({ id }) => id),
      );
    },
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
    /** The customer bets on the same selections once more. */
    retainSelections: (state) => {
      state.retainedSelections = true;
      state.quickActionMode = QuickActionMode.FAST_BET;
      state.placingBetStatus = idle;
    },

    changeBetFieldByUser: (state, { payload }: PayloadAction<AmountChange & { betKey: BetKey }>) => {
      const { betKey } = payload;
      if (!canStillBeBetOn(state, betKey)) return;
      const { numLines = 1 } = resolveEntry(state, betKey) ?? {};
      decide(state, betKey, (decision) => decideAmount(decision, payload, numLines));
    },
    focusInputField: (state, { payload }: PayloadAction<FocusedField>) => {
      const { betKey, inputField, isFocused, currentBetType } = payload;
      const { entryValue } = resolveEntry(state, betKey) ?? {};
      if (entryValue) entryValue[inputField] = { ...entryValue[inputField], isFocused };
      const isHiddenSGP = betKey.id === BetStateId.SAME_GAME && currentBetType !== CurrentBetType.SGP;
      const isListed = betKey.id === BetStateId.SINGLE || betKey.id === BetStateId.ROUND_ROBIN;
      state.isOverlayVisible = !isHiddenSGP && !isListed;
    },
    toggleReward: (state, { payload }: PayloadAction<RewardToggle & { betKey: BetKey }>) => {
      const bet = resolveEntry(state, payload.betKey);
      if (!bet) return;
      freeReward(state, payload.rewardId);
      decide(state, payload.betKey, (decision) => decideReward(decision, payload, bet));
    },
    /** The customer leaves a bet's rewards with what they have tried there. */
    keepDecision: (state, { payload }: PayloadAction<{ betKey: BetKey; decision: BetDecision | undefined }>) => {
      const { betKey, decision } = payload;
      if (decision?.reward) freeReward(state, decision.reward.id);
      decide(state, betKey, () => decision);
    },
    selectPitcher: (state, { payload }: PayloadAction<{ marketSelectionId: string; pitcherOption: string }>) => {
      const single = state.selections[payload.marketSelectionId];
      if (single) single.selectedPitcher = payload.pitcherOption;
    },
    toggleRoundRobinLeg: (state, { payload: marketSelectionId }: PayloadAction<string>) => {
      const single = state.selections[marketSelectionId];
      if (!single) return;
      takeDecisionsAlong(state, () => (single.includeInRoundRobin = !single.includeInRoundRobin));
      dropUntickedRoundRobins(state);
    },
    toggleTeaserLeg: (state, { payload: marketSelectionId }: PayloadAction<string>) => {
      const single = state.selections[marketSelectionId];
      if (!single) return;
      takeDecisionsAlong(state, () => (single.includeInTeaser = !single.includeInTeaser));
      dropUntickedTeasers(state);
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

    // While prices are only refreshed nothing is awaited: the last ones count until the next come.
    implyBetsDataRequested: (state, { payload: isRefresh }: PayloadAction<boolean | undefined>) => {
      if (!isRefresh) state.requestingBetslipBets = true;
    },
    implyBetsRoundRobinDataRequested: (state, { payload: isRefresh }: PayloadAction<boolean | undefined>) => {
      if (!isRefresh) state.roundRobin.requestingBets = true;
    },
    implyBetsDataReceived: (state, { payload }: PayloadAction<BetslipDocument & { scope?: SCOPE }>) => {
      state.failedPricings[pricedBy(payload.scope)] = 0;
      // The betslip was emptied while the answer was on its way: nothing of it may come back.
      if (state.selectionCount === 0) return endPricing(state, payload.scope);
      state.selections = refreshSingles(state.selections, payload.singles);
      receiveBets(state, payload);
      endPricing(state, payload.scope);
    },
    implyBetsDataError: (state, { payload: scope }: PayloadAction<SCOPE | undefined>) => {
      state.failedPricings[pricedBy(scope)] += 1;
      endPricing(state, scope);
    },
    forceCheckOddsStraights: (state) => {
      state.checkingOdds = true;
    },

    awaitPrice: (state) => {
      state.placingBetStatus = { type: 'AwaitingPrice' };
    },
    placeBet: (state, _action: PayloadAction<PlacementDetails>) => {
      state.placingBetStatus = { type: 'PlacingBet', placedSelections: findPlacedSelections(state) };
      // What the customer doesn't see as they place these must not wait for them afterwards.
      forgetAbsentBets(state, mainMultiples);
    },
    placeBetSuccess: (
      state,
      {
        payload,
      }: PayloadAction<
        PlacementDetails &
          Partial<Pick<Extract<PlacingBetStatus, { type: 'Success' }>, 'unplacedBets' | 'placedSelections'>> & {
            doc: PlaceBetDocument;
            currentOddsDisplayType?: OddsDisplayType;
          }
      >,
    ) => {
      const { doc, betDefinitions = [], currentOddsDisplayType, unplacedBets } = payload;
      const receiptScreen = createReceiptScreen(doc.results, betDefinitions, currentOddsDisplayType);
      const { placedSelections = findPlacedSelections(state) } = payload;
      state.placingBetStatus = { type: 'Success', receiptScreen, unplacedBets, placedSelections };
      // A wager on placed selections and others was not meant for those that the receipt leaves.
      const ids = Object.keys(state.selections);
      const placed = ids.filter((id) => placedSelections.includes(id));
      if (placed.length > 0 && placed.length < ids.length) forgetDecisions(state, Object.values(ofSeveral));
    },
    placeBetError: (state, { payload }: PayloadAction<PlacementFailure>) => {
      const { code, reason, about, forceCheckingOdds } = payload;
      state.placingBetStatus = { type: 'Error', code, reason, about, forceCheckingOdds };
    },
    resetPlacingBetStatus: (state) => {
      state.placingBetStatus = idle;
    },
    awaitOutcome: (state, { payload }: PayloadAction<{ customerRef: string; key: string | undefined }>) => {
      state.unansweredBets[payload.customerRef] = payload.key;
    },
    endAwaitingOutcome: (state, { payload: customerRef }: PayloadAction<string>) => {
      delete state.unansweredBets[customerRef];
    },

    setAcceptLowerOdds: (state, { payload }: PayloadAction<boolean>) => {
      state.acceptLowerOdds = payload;
    },
    setQuickActionMode: (state, { payload }: PayloadAction<QuickActionMode>) => {
      state.quickActionMode = payload;
    },
    updateMode: (state, { payload }: PayloadAction<BetslipMode>) => {
      state.betslipMode = payload;
      if (payload === BetslipMode.CLOSED) state.retainedSelections = false;
    },
    toggleExpander: (state, { payload }: PayloadAction<keyof BetslipState['betslipExpanders']>) => {
      state.betslipExpanders[payload] = !state.betslipExpanders[payload];
    },
    openExpander: (state, { payload }: PayloadAction<keyof BetslipState['betslipExpanders']>) => {
      state.betslipExpanders[payload] = true;
    },
  },
  extraReducers: (builder) =>
    builder.addCase(selectTab, (state, action) => {
      state.teaserRoundRobinTabs = combinedRRTeaserSliceReducer(state.teaserRoundRobinTabs, action);
    }),
});

export const betslipActions = betslipSlice.actions;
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
