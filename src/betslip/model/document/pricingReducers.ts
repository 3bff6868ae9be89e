import type { PayloadAction } from '@reduxjs/toolkit';
import { SCOPE } from '#/services/documents/implyBets';
import { refreshSingles } from '../bets/singles';
import type { BetslipState } from '../betslipTypes';
import type { BetslipDocument } from './betslipDocument';
import { receiveBets } from './receiveBets';

/** Round robins are priced beside the others: each waits for its own answer. */
export function endPricing(state: BetslipState, scope?: SCOPE) {
  if (scope === SCOPE.MULTIPLES) state.roundRobin.requestingBets = false;
  else state.requestingBetslipBets = false;
  state.checkingOdds = false;
}

const pricedBy = (scope?: SCOPE) => (scope === SCOPE.MULTIPLES ? 'roundRobins' : 'others');

export const pricingReducers = {
  // While prices are only refreshed nothing is awaited: the last ones count until the next come.
  implyBetsDataRequested: (state: BetslipState, { payload: isRefresh }: PayloadAction<boolean | undefined>) => {
    if (!isRefresh) state.requestingBetslipBets = true;
  },
  implyBetsRoundRobinDataRequested: (
    state: BetslipState,
    { payload: isRefresh }: PayloadAction<boolean | undefined>,
  ) => {
    if (!isRefresh) state.roundRobin.requestingBets = true;
  },
  implyBetsDataReceived: (state: BetslipState, { payload }: PayloadAction<BetslipDocument & { scope?: SCOPE }>) => {
    state.failedPricings[pricedBy(payload.scope)] = 0;
    // The betslip was emptied while the answer was on its way: nothing of it may come back.
    if (state.selectionCount === 0) return endPricing(state, payload.scope);
    state.selections = refreshSingles(state.selections, payload.singles);
    receiveBets(state, payload);
    endPricing(state, payload.scope);
  },
  implyBetsDataError: (state: BetslipState, { payload: scope }: PayloadAction<SCOPE | undefined>) => {
    state.failedPricings[pricedBy(scope)] += 1;
    endPricing(state, scope);
  },
  forceCheckOddsStraights: (state: BetslipState) => {
    state.checkingOdds = true;
  },
};
