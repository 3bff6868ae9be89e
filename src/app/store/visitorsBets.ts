import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { accountActions } from '#/account/model/accountSlice';
import { goesOnWithChoices } from '#/bet-builder/model/obpSlice';
import { betslipActions, goesOnWithBetslip } from '#/betslip/model/betslipSlice';
import { getUserId } from '#/config/session/sessionSelectors';
import type { DecidedAmount } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';

/** Amounts are replaced, never written to: one that was there before is whose it was. */
const markAmounts = <Decision extends { amount?: DecidedAmount }>(
  decisions: readonly Decision[],
  isVisitors: boolean,
  former: readonly Decision[] = [],
): Decision[] =>
  decisions.map((decision) => {
    const { amount } = decision;
    const isMarked = !amount || amount.isVisitors === isVisitors || former.some((other) => other.amount === amount);
    return isMarked ? decision : { ...decision, amount: { ...amount, isVisitors } };
  });

function markBetslip(state: RootState, isVisitors: boolean, former?: RootState): RootState {
  const decisions = markAmounts(state.betslip.decisions, isVisitors, former?.betslip.decisions);
  return { ...state, betslip: { ...state.betslip, isVisitors, decisions } };
}

function markChoices(state: RootState, isVisitors: boolean, former?: RootState): RootState {
  const decisions = Object.entries(state.obp.decisions).map(([storeKey, ofBetslip]) => [
    storeKey,
    markAmounts(ofBetslip, isVisitors, former?.obp.decisions[storeKey]),
  ]);
  return { ...state, obp: { ...state.obp, isVisitors, decisions: Object.fromEntries(decisions) } };
}

/** A receipt that closes takes its selections along: nobody has chosen anything. */
const closesReceipt = ({ betslip }: RootState, action: UnknownAction) =>
  betslip.placingBetStatus.type === 'Success' && betslipActions.removeMultipleSelections.match(action);

/** What somebody chooses before they log in is theirs, whoever was logged in last; from then on it is that customer's. */
export const marksVisitorsBets =
  <Preloaded>(reducer: Reducer<RootState, UnknownAction, Preloaded>): typeof reducer =>
  (state, action) => {
    const next = reducer(state, action);
    if (accountActions.setUserDetails.match(action)) {
      const withBetslip = next.betslip.isVisitors ? markBetslip(next, false) : next;
      return next.obp.isVisitors ? markChoices(withBetslip, false) : withBetslip;
    }
    if (getUserId(next) !== undefined || closesReceipt(next, action)) return next;
    // The store is whole by the time that somebody chooses.
    if (goesOnWithBetslip(action)) return markBetslip(next, true, state as RootState);
    return goesOnWithChoices(action) ? markChoices(next, true, state as RootState) : next;
  };
