import type { PayloadAction } from '@reduxjs/toolkit';
import { getRunnerId } from '#/store/core/getRunnerId';
import { BetStateId } from '#/store/maths/betInput';
import { getDefaultRunnerDetails } from './bets/singles';
import { parseDisplayLegs } from './bets/teaserGroups';
import {
  type BetLeg,
  type BetslipState,
  CurrentBetType,
  type Selection,
  type SelectionContext,
  type SelectionSource,
  ToggleSelectionIntention,
} from './betslipTypes';
import {
  forgetDecisions,
  forgetLostBets,
  isChosenByOthers,
  leaveDecisions,
  multiples,
  takeDecisionsAlong,
  takeTickedAlong,
} from './decisions/decisions';
import { endPricing } from './document/pricingReducers';
import { findPlacedSelections, idle } from './placementReducers';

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

/** The selections of the betslip have changed: what hangs on them follows. */
function settleSelections(state: BetslipState) {
  state.selectionCount = Object.keys(state.selections).length;
  forgetLostBets(state);
  dropUntickedRoundRobins(state);
  dropUntickedTeasers(state);
  // With two or more left, the bets wait for their next price.
  if (state.selectionCount > 1) return;
  forgetDecisions(state, multiples);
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
  for (const id of removed) {
    const [leg] = state.selections[id]?.legs ?? [];
    if (leg) parseDisplayLegs(state.teaser, leg);
    delete state.selections[id];
  }
  settleSelections(state);
}

/** Nobody has asked for it, so it is told. */
function dropUnavailable(state: BetslipState, ids: readonly string[]) {
  if (ids.some((id) => state.selections[id])) state.haveSelectionsGone = true;
  removeSelections(state, ids);
}

function removeByCustomer(state: BetslipState, ids: readonly string[]) {
  takeDecisionsAlong(state, ids);
  removeSelections(state, ids);
}

function addSelections(state: BetslipState, selections: readonly Selection[]) {
  leaveReceipt(state);
  const added = selections.filter(({ id }) => !state.selections[id]);
  const follow = added.some(isChosenByOthers) ? leaveDecisions : takeDecisionsAlong;
  follow(
    state,
    added.map(({ id }) => id),
  );
  for (const selection of added) state.selections[selection.id] = selection;
  settleSelections(state);
}

/** Beside the page a receipt can stay open. Who goes on betting has read it: what is placed makes room. */
function leaveReceipt(state: BetslipState) {
  if (state.placingBetStatus.type !== 'Success') return;
  removeSelections(state, findPlacedSelections(state));
  state.placingBetStatus = idle;
}

export const selectionReducers = {
  toggleSelection: (state: BetslipState, { payload }: PayloadAction<ToggledSelection>) => {
    const { runner, name, nameAbbr, logo, source, intention } = payload;
    const id = getRunnerId(runner);
    if (intention === ToggleSelectionIntention.TOGGLE_OFF) return removeByCustomer(state, [id]);
    addSelections(state, [getDefaultRunnerDetails({ id, name, nameAbbr, logo, source, runner })]);
  },
  addToBetslip: (state: BetslipState, { payload }: PayloadAction<{ newSelections: readonly NewSelection[] }>) =>
    addSelections(
      state,
      payload.newSelections.map((selection) => {
        const { marketId, selectionId, handicap: _handicap, runnerName, runnerNameAbbr, logo, ...context } = selection;
        const runner = { marketId, selectionId };
        const names = { name: runnerName, nameAbbr: runnerNameAbbr, logo };
        return { ...getDefaultRunnerDetails({ id: getRunnerId(runner), runner, ...names }), ...context };
      }),
    ),
  removeSelection: (state: BetslipState, { payload }: PayloadAction<{ marketSelectionId: string }>) =>
    removeByCustomer(state, [payload.marketSelectionId]),
  removeMultipleSelections: (
    state: BetslipState,
    { payload }: PayloadAction<{ marketSelectionIds: readonly string[] }>,
  ) => removeByCustomer(state, payload.marketSelectionIds),
  clearExpiredSelections: (state: BetslipState, { payload }: PayloadAction<{ selectionIds: readonly string[] }>) =>
    dropUnavailable(state, payload.selectionIds),
  /** For whoever learns that whole markets are gone. */
  removeSelectionsWithMarketIds: (state: BetslipState, { payload: marketIds }: PayloadAction<readonly string[]>) => {
    const isOfMarkets = ({ legs: [leg] }: Selection) => leg !== undefined && marketIds.includes(leg.marketId);
    const selections = Object.values(state.selections).filter(isOfMarkets);
    dropUnavailable(
      state,
      selections.map(({ id }) => id),
    );
  },
  selectPitcher: (
    state: BetslipState,
    { payload }: PayloadAction<{ marketSelectionId: string; pitcherOption: string }>,
  ) => {
    const single = state.selections[payload.marketSelectionId];
    if (single) single.selectedPitcher = payload.pitcherOption;
  },
  toggleRoundRobinLeg: (state: BetslipState, { payload: marketSelectionId }: PayloadAction<string>) => {
    const single = state.selections[marketSelectionId];
    if (!single) return;
    takeTickedAlong(state, marketSelectionId, BetStateId.ROUND_ROBIN);
    single.includeInRoundRobin = !single.includeInRoundRobin;
    dropUntickedRoundRobins(state);
  },
  toggleTeaserLeg: (state: BetslipState, { payload: marketSelectionId }: PayloadAction<string>) => {
    const single = state.selections[marketSelectionId];
    if (!single) return;
    takeTickedAlong(state, marketSelectionId, BetStateId.TEASER);
    single.includeInTeaser = !single.includeInTeaser;
    dropUntickedTeasers(state);
  },
};
