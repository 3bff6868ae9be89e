import { isAnyOf, type Store, type UnknownAction } from '@reduxjs/toolkit';
import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { betslipActions, betslipReducer } from '../../model/betslipSlice';
import { findDecision, listLegs } from '../../model/decisions/decisions';
import { settleBets } from '../../model/decisions/settleBets';
import { resolveEntry } from '../../model/entries/betEntries';

const isTried = isAnyOf(betslipActions.toggleReward, betslipActions.changeBetFieldByUser);

/**
 * What the customer tries in the rewards drawer of a bet. Within the drawer the store shows the betslip as it would be
 * with it; the betslip itself learns of it only when they keep it. However the drawer ends, the trial ends with it.
 */
export function createRewardTrial(store: Store<RootState>, betKey: BetKey) {
  const listeners = new Set<() => void>();
  const readBet = (betslip: RootState['betslip']) => {
    const bet = resolveEntry(betslip, betKey);
    return { decision: findDecision(betslip, betKey), legs: bet && listLegs(bet).sort().join() };
  };
  let tried = readBet(store.getState().betslip);
  let shown: { of: RootState; tried: typeof tried; state: RootState } | undefined;
  /** On other legs the bet is as the customer left it: what they have tried isn't meant for those. */
  function getDecision() {
    const present = readBet(store.getState().betslip);
    return (present.legs === tried.legs ? tried : present).decision;
  }

  function getState(): RootState {
    const state = store.getState();
    if (shown?.of !== state || shown.tried !== tried) {
      const betslip = betslipReducer(state.betslip, betslipActions.keepDecision({ betKey, decision: getDecision() }));
      shown = { of: state, tried, state: settleBets({ ...state, betslip }) };
    }
    return shown.state;
  }
  function dispatch<Action extends UnknownAction>(action: Action): Action {
    if (!isTried(action)) return store.dispatch(action);
    tried = readBet(betslipReducer(getState().betslip, action));
    for (const listener of listeners) listener();
    return action;
  }
  function subscribe(listener: () => void) {
    listeners.add(listener);
    const unsubscribe = store.subscribe(listener);
    return () => {
      listeners.delete(listener);
      unsubscribe();
    };
  }
  return {
    store: { ...store, getState, dispatch, subscribe },
    keep: () => void store.dispatch(betslipActions.keepDecision({ betKey, decision: getDecision() })),
    /** The bet stays as it was, but for its reward. */
    dropReward() {
      const { reward, ...decision } = findDecision(store.getState().betslip, betKey) ?? {};
      if (reward) store.dispatch(betslipActions.keepDecision({ betKey, decision }));
    },
  };
}
