import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import {
  myBetsDefaultStateRecordsActions,
  myBetsDefaultStateRecordsBetBackActions,
  myBetsDefaultStateRecordsCashoutActions,
} from '#/my-bets/model/myBetsActions';

// A customer's bets, rewards, offers and balance change together. Whatever keeps one of them names here what makes it old.

export const betsPlaced: readonly string[] = [betslipActions.placeBetSuccess.type, obpActions.placeObpBetSuccess.type];
/** By the customer or by the game, wherever the app learns of it. */
export const betsEnded: readonly string[] = [
  myBetsDefaultStateRecordsCashoutActions.cashoutSuccess.type,
  myBetsDefaultStateRecordsBetBackActions.applyBetBackTokensSuccess.type,
  myBetsDefaultStateRecordsActions.activeBetsClosed.type,
];
