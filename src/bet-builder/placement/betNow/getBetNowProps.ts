import {
  selectIsSportsbookLocationVerified,
  selectShouldDownloadGeolocationPlugin,
} from '#/account/model/geolocationSelectors';
import { OBP_SOURCE } from '#/analytics/bets';
import { calculateMissingFunds, isRefusedForFunds } from '#/betslip/model/selectors/betslipTotals';
import { getChargeCopy } from '#/betslip/placeButton/chargeCopy';
import { getPlaceBetButtonSubtitleCopy, getPlaceBetButtonTitleCopy } from '#/betslip/placeButton/placeBetButtonCopy';
import { getPlaceBetButtonState, type PlaceBetButtonState } from '#/betslip/placeButton/placeBetButtonState';
import { areUnanswered } from '#/betslip/placement/wantedBets';
import { Flag } from '#/config/flags/flag';
import { isLoggedIn, selectCashBalance, selectCashBalanceWithBonusCash } from '#/config/session/sessionSelectors';
import { formattedStringRoundingUp, roundToCents } from '#/store/maths/money';
import { OddsChange } from '#/store/prices/movement';
import { shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import {
  type BetToPlace,
  getIsSelectionQuoted,
  getOBPBetPlacementStatus,
} from '../../model/selectors/betslipSelectors';
import { getIsAnySelectionInError } from '../../model/selectors/mainBetSelectors';
import { getBonusBetsAmountUsed } from '../../model/selectors/rewardSelectors';
import { getWagersKey } from '../wantedChoiceBets';
import {
  calculateFeesForInsufficientFunds,
  getBetNowDisabledState,
  getIsProfitBoosted,
  hasWagerErrors,
} from './betNowRules';
import { getBetsOfButton } from './getBetsOfButton';

export interface BetNowProps {
  placeBetState: PlaceBetButtonState;
  title: string;
  subTitle?: string;
  /** What a press costs in all, where the button doesn't say it. */
  charge?: string;
  isDisabled: boolean;
  /** A press leads to a deposit. */
  insufficientFunds: boolean;
  /** In dollars, as far as the balance is known. */
  missingFunds: number;
}

/** In dollars. */
export const sumOf = (bets: readonly BetToPlace[], field: 'WAGER' | 'TO_WIN') =>
  roundToCents(bets.reduce((total, { entryValue }) => total + (entryValue[field].decimal ?? 0), 0));

/** What the place-bet button of a screen says, as things stand. */
export function getBetNowProps(state: RootState, source: string): BetNowProps {
  const wanted = getBetsOfButton(state, source);
  // What is wrong with the others stands at their amounts.
  const bets = wanted.filter(({ entryValue }) => !hasWagerErrors(entryValue));
  const hasWagerErrorsInBets = bets.length < wanted.length;
  const rewards = state.obp.rewards[state.obp.storeKey ?? ''];
  const wageredBetCount = bets.length;
  const totalWager = sumOf(bets, 'WAGER');
  const totalToWin = sumOf(bets, 'TO_WIN');
  const fees = calculateFeesForInsufficientFunds(bets, rewards);
  const usedBonusBetAmount = getBonusBetsAmountUsed(state, bets);
  const missingFunds = calculateMissingFunds(totalWager + fees, {
    shouldUseBonusFunds: shouldUseBonusFunds(state),
    usedBonusBetAmount,
    cashBalanceWithBonusCash: selectCashBalanceWithBonusCash(state),
    cashBalance: selectCashBalance(state),
  });
  const isUnanswered = areUnanswered(state, () => getWagersKey(state, bets));
  // What is missing may have paid for these very bets.
  const insufficientFunds = !isUnanswered && (isRefusedForFunds(getOBPBetPlacementStatus(state)) || missingFunds > 0);
  // Only the betslip shows which selections a bet goes without.
  const isQuoted = getIsSelectionQuoted(state) && !(source === OBP_SOURCE.FAST_BET && getIsAnySelectionInError(state));
  const hasLostReward = bets.some(({ bet }) => bet.isRewardLost);
  // The first quote after a log-in brings back the reward that the customer has chosen.
  const awaitsReward = rewards?.isForNobody === true && hasLostReward;
  const situation = {
    isLoggedIn: isLoggedIn(state),
    shouldDownloadGeoComply: selectShouldDownloadGeolocationPlugin(state),
    isGeoComplyLocationVerified: selectIsSportsbookLocationVerified(state),
    wageredBetCount,
    winHigherThanTotalCharge: totalToWin > fees,
  };
  const placeBetState = getPlaceBetButtonState({
    ...situation,
    isUnanswered,
    insufficientFunds,
    betsHaveChangesToAccept:
      hasLostReward || bets.some(({ bet }) => (bet.oddsChange ?? OddsChange.NONE) !== OddsChange.NONE),
  });
  return {
    placeBetState,
    title: getPlaceBetButtonTitleCopy({
      placeBetState,
      wageredBetCount,
      totalWager,
    }),
    subTitle: getPlaceBetButtonSubtitleCopy({
      placeBetState,
      wageredBetCount,
      totalToWin: formattedStringRoundingUp(totalToWin),
      boostedOdds:
        Boolean(QVFeatureFlags.get(Flag.SPRAVEN_PROFIT_BOOST_SGP_2_112)) && getIsProfitBoosted(bets, rewards),
    }),
    charge: getChargeCopy(state, {
      placeBetState,
      wageredBetCount,
      totalWager,
      fees,
      usedBonusBetAmount,
      hasToken: bets.some(({ bet: { appliedRewardId } }) => appliedRewardId && !rewards?.bonusBet[appliedRewardId]),
    }),
    isDisabled: getBetNowDisabledState({
      ...situation,
      allBetsHaveRef: isQuoted && !awaitsReward && bets.every(({ bet }) => bet.betReference),
      hasWagerErrorsInBets,
      totalToWin,
    }),
    insufficientFunds,
    missingFunds,
  };
}
