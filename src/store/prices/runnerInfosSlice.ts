import type { UnknownAction } from '@reduxjs/toolkit';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { receiveMarkets, ReceiveMarketSource } from '../content/contentActions';
import { isPageDocument } from '../content/isPageDocument';
import {
  addToBetslip,
  implyBetsRunnerInfosReducer,
  onFailureUpdateOddsReducer,
  receiveCMPContentReducer,
  receivePricesReducer,
} from './priceCases';
import type { RunnerInfos } from './runnerInfo';

const noRunners: RunnerInfos = {};

/** The one place where runner prices live. */
export function runnerInfosReducer(known: RunnerInfos = noRunners, action: UnknownAction): RunnerInfos {
  if (isPageDocument(action)) return receiveCMPContentReducer(known, action.payload);
  if (receiveMarkets.match(action)) {
    const { payload } = action;
    if (payload.source === ReceiveMarketSource.SMP) return receivePricesReducer(known, payload);
    return receiveCMPContentReducer(known, payload);
  }
  if (betslipActions.implyBetsDataReceived.match(action)) return implyBetsRunnerInfosReducer(known, action.payload);
  if (betslipActions.addToBetslip.match(action)) return addToBetslip(known, action.payload);
  if (betslipActions.acceptMovements.match(action))
    return addToBetslip(known, { newSelections: action.payload.runners });
  if (betslipActions.toggleSelection.match(action))
    return addToBetslip(known, { newSelections: [action.payload.runner] });
  if (betslipActions.placeBetError.match(action)) return onFailureUpdateOddsReducer(known, action.payload);
  return known;
}
