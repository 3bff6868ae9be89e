import { createSelector } from '@reduxjs/toolkit';
import { isEarlyWinReward } from '#/rewards/model/rewardKinds';
import { getSelectedBetReward } from '#/rewards/model/selectedReward';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { BetInputField, type BetKey, BetStateId } from '#/store/maths/betInput';
import { getBoostedOdds } from '#/store/maths/displayOdds';
import { calculateToWinFrom } from '#/store/maths/toWin';
import { OddsChange } from '#/store/prices/movement';
import { getRunner, getRunnerInfos } from '#/store/prices/runnerSelectors';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { isSGPMultiple } from '../bets/betPredicates';
import { getErrorText, getText, getValue, listBetKeys, resolveEntry } from '../entries/betEntries';
import { getBetFromBetKey, getBetWithOddsFromBetKey, getTrueDecimalOdds, getTrueDecimalOddsFromBet } from './betLookup';
import type { Bet, BetslipState } from '../betslipTypes';
import { createMoneySelectors, type ValidBetsSelector } from './createMoneySelectors';
import { getValidBets } from './mainBets';
import { getValidRoundRobinBets } from './roundRobinSelectors';
import { getValidTeaserBets } from './teaserSelectors';

// What the betslip's views answer for all their bets, for the one that a key names.

const validBetsOfView: Partial<Record<BetStateId, ValidBetsSelector>> = {
  [BetStateId.ROUND_ROBIN]: getValidRoundRobinBets,
  [BetStateId.TEASER]: getValidTeaserBets,
};

const findValidBet = (betKey: BetKey): ValidBetsSelector =>
  createSelector(
    validBetsOfView[betKey.id] ?? getValidBets,
    (betslip: BetslipState) => resolveEntry(betslip, betKey),
    (bets, named) => bets.filter(({ bet }) => bet === named),
  );

/** The bet alone, or nothing while it can't be placed. */
export const getValidBetsFromBetKey = (betKey: BetKey) => {
  const getBets = findValidBet(betKey);
  return (state: RootState) => getBets(state.betslip, getRunnerInfos(state));
};
export const getIsBetslipValidFromBetKey = (betKey: BetKey) => {
  const getBets = getValidBetsFromBetKey(betKey);
  return (state: RootState) => getBets(state).length > 0;
};

/** Make them once for a bet: each set remembers its own results. */
export const getBetMoneySelectors = (betKey: BetKey) => createMoneySelectors(findValidBet(betKey));
export const getTotalWagerAmountFromBetKey = (betKey: BetKey) => getBetMoneySelectors(betKey).getTotalWagerAmount;
export const getAdditionalFundsRequiredFromBetKey = (betKey: BetKey) =>
  getBetMoneySelectors(betKey).getAdditionalFundsRequired;
export const getUsedBonusBetAmountFromBetKey = (betKey: BetKey) => getBetMoneySelectors(betKey).getUsedBonusBetAmount;
export const getFastBetIsWinHigherThanTotalCharge = (betKey: BetKey) =>
  getBetMoneySelectors(betKey).getIsWinHigherThanTotalCharge;

/** In the customer's format; nothing while there is no price. */
export const getPriceFromBetKey = (betKey: BetKey) => (state: RootState) => {
  const odds =
    betKey.id === BetStateId.SINGLE
      ? getRunner(betKey.marketSelectionId)(state)
      : getBetWithOddsFromBetKey(betKey)(state)?.winAvgOdds;
  return getBoostedOdds(odds, getCurrentDisplayOddsType(state));
};

/** A new price of the bet is awaited. Where selections are ticked, the last one may be of others until it has come. */
export const getIsPricingFromBetKey =
  ({ id }: BetKey) =>
  ({ betslip: { roundRobin, requestingBetslipBets, failedPricings } }: RootState) => {
    if (id === BetStateId.ROUND_ROBIN) return roundRobin.requestingBets === true || failedPricings.roundRobins > 0;
    return requestingBetslipBets || (id === BetStateId.TEASER && failedPricings.others > 0);
  };

export const getOddsChangeFromBetKey = (betKey: BetKey) => (state: RootState) =>
  getBetWithOddsFromBetKey(betKey)(state)?.oddsChange ?? OddsChange.NONE;

/** The stake, in dollars, for which the closed betslip says what a bet would win. */
export const PREVIEW_STAKE = 10;

/** Whether the winnings of the preview's stake would be paid out whole. */
export const getIsPreviewPayoutValidFromBetKey = (betKey?: BetKey) => (state: RootState) => {
  if (!betKey) return false;
  if (betKey.id === BetStateId.SINGLE) return true;
  const priced = getBetWithOddsFromBetKey(betKey)(state);
  const decimalOdds = getTrueDecimalOddsFromBet(priced);
  const { betMaxPayout, numLines } = priced?.bet ?? {};
  if (!decimalOdds || !betMaxPayout || !numLines) return false;
  return calculateToWinFrom(PREVIEW_STAKE, decimalOdds, numLines) <= betMaxPayout;
};

const ofBet =
  <Value>(read: (bet: Bet | undefined) => Value) =>
  (betKey: BetKey) =>
  (state: RootState): Value =>
    read(getBetFromBetKey(betKey)(state));

/** A parlay keeps the legs that nobody can bet on at the moment; its type tells how many are priced. */
export const getBetLegCountFromBetKey = ofBet((bet) => {
  if (!bet) return 0;
  return (isSGPMultiple(bet) ? 0 : betTypeToNumber(bet.betType)) || bet.legs.length;
});
/** Whoever shows the fee knows whether a bonus bet takes it along. */
export const getFeesFromBetKey = ofBet((bet) => bet?.betFee?.value ?? 0);
/** A bet that may be paid early can't be sold back. */
export const getHasCashoutFromBetKey = ofBet(
  (bet) => bet?.hasCashout === true && !isEarlyWinReward(getSelectedBetReward(bet)),
);
export const getWagerFieldTextFromBetKey = ofBet((bet) => getText(BetInputField.WAGER, bet));
export const getWagerValueFromBetKey = ofBet((bet) => getValue(BetInputField.WAGER, bet));
/** Of the bets of one kind. */
export const getHasWagerOfKind = (kind: BetStateId) => (state: RootState) =>
  listBetKeys(state.betslip).some((betKey) => betKey.id === kind && getWagerValueFromBetKey(betKey)(state));
/** Of the bets with a wager, whatever view they stand in. */
export const getHasAnyLostReward = (state: RootState) =>
  listBetKeys(state.betslip).some(
    (betKey) => getWagerValueFromBetKey(betKey)(state) && getBetFromBetKey(betKey)(state)?.rewardData.isRewardLost,
  );
export const getWagerErrorTextFromBetKey = ofBet((bet) => getErrorText(BetInputField.WAGER, bet));

/** The customer is writing one of its amounts. */
export const getIsBeingWrittenFromBetKey = ofBet((bet) =>
  Object.values(bet?.entryValue ?? {}).some((entry) => entry?.isFocused),
);

const getHasText = ofBet((bet) =>
  Object.values(bet?.entryValue ?? {}).some((entry) => entry?.isFocused || entry?.stringFormattedValue),
);
/**
 * What the bet wins can't be reckoned: no amount would make it one. What stands there can still be taken back; it might
 * keep the others from being placed.
 */
export const getTakesNoAmountFromBetKey = (betKey: BetKey) => (state: RootState) =>
  getTrueDecimalOdds(state, betKey) === undefined && !getHasText(betKey)(state);
