import type { UnknownAction } from '@reduxjs/toolkit';
import type { betslipActions } from '#/betslip/model/betslipSlice';
import { isPageDocument, RECEIVE_MARKETS, type ReceivedMarkets, ReceiveMarketSource } from '../content/contentActions';
import {
  addToBetslip,
  implyBetsRunnerInfosReducer,
  onFailureUpdateOddsReducer,
  type PlacementFailure,
  type PricedSingle,
  receiveCMPContentReducer,
  receivePricesReducer,
} from './priceCases';
import type { RunnerInfos } from './runnerInfo';

/** The betslip's actions that carry prices. The betslip stands above the store, so they are known by their types. */
export const BetslipPriceAction = {
  IMPLY_BETS_DATA_RECEIVED: 'betslip/implyBetsDataReceived',
  ADD_TO_BETSLIP: 'betslip/addToBetslip',
  PLACE_BET_ERROR: 'betslip/placeBetError',
} as const satisfies Record<string, (typeof betslipActions)[keyof typeof betslipActions]['type']>;

const noRunners: RunnerInfos = {};

/** The one place where runner prices live. */
export function runnerInfosReducer(known: RunnerInfos = noRunners, action: UnknownAction): RunnerInfos {
  if (isPageDocument(action)) return receiveCMPContentReducer(known, action.payload);
  const { type, payload } = action;
  switch (type) {
    case RECEIVE_MARKETS: {
      const received = payload as ReceivedMarkets;
      const isPriceAnswer = received.source === ReceiveMarketSource.SMP;
      return isPriceAnswer ? receivePricesReducer(known, received) : receiveCMPContentReducer(known, received);
    }
    case BetslipPriceAction.IMPLY_BETS_DATA_RECEIVED:
      return implyBetsRunnerInfosReducer(known, payload as { singles?: PricedSingle[] });
    case BetslipPriceAction.ADD_TO_BETSLIP:
      return addToBetslip(known, payload as Parameters<typeof addToBetslip>[1]);
    case BetslipPriceAction.PLACE_BET_ERROR:
      return onFailureUpdateOddsReducer(known, (payload ?? {}) as PlacementFailure);
    default:
      return known;
  }
}
