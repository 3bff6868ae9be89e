import {
  selectIsSportsbookLocationVerified,
  selectShouldDownloadGeolocationPlugin,
} from '#/account/model/geolocationSelectors';
import { Multivariant } from '#/config/flags/multivariant';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { BetslipMode } from '../model/betslipTypes';
import {
  getHasRetainedSelections,
  getIsCheckingOddsStatus,
  getPlacingBetStatus,
} from '../model/selectors/betslipSelectors';
import {
  getBetsHaveChangesToAccept,
  getFormattedTotalToWin,
  getIsWinHigherThanTotalCharge,
  getTotalWagerAmount,
  getValidBetsHasAnyBoostSelected,
  getWageredBetCount,
  isInsufficientFunds,
  isMaxPayoutExceeded,
} from '../model/selectors/mainSelectors';
import { straightsAreDisabled } from './betButtonIsDisabled';
import type { PlaceBetButton } from './BetNow';
import { getMaxPayout, getPlaceBetButtonSubtitleCopy, getPlaceBetButtonTitleCopy } from './placeBetButtonCopy';
import { getPlaceBetButtonState } from './placeBetButtonState';

/** The place-bet button of the main betslip, as things stand. */
export function BetNowMSTP(state: RootState): PlaceBetButton {
  const wageredBetCount = getWageredBetCount(state);
  const isGeoComplyLocationVerified = selectIsSportsbookLocationVerified(state);
  const placeBetState = getPlaceBetButtonState({
    isLoggedIn: isLoggedIn(state),
    isGeoComplyLocationVerified,
    shouldDownloadGeoComply: selectShouldDownloadGeolocationPlugin(state),
    wageredBetCount,
    insufficientFunds: isInsufficientFunds(state),
    maxPayoutExceeded: isMaxPayoutExceeded(state),
    // The selections of the last bet are there to be bet on again, at whatever odds.
    betsHaveChangesToAccept: !getHasRetainedSelections(state) && getBetsHaveChangesToAccept(state),
    winHigherThanTotalCharge: getIsWinHigherThanTotalCharge(state),
  });
  return {
    placeBetState,
    title: getPlaceBetButtonTitleCopy({
      placeBetState,
      wageredBetCount,
      totalWager: getTotalWagerAmount(state),
      maxPayout: getMaxPayout(QVFeatureFlags.get(Multivariant.QUELTS_MAX_PAYOUT_CHECK), BetslipMode.STRAIGHTS),
    }),
    subTitle: getPlaceBetButtonSubtitleCopy({
      placeBetState,
      wageredBetCount,
      totalToWin: getFormattedTotalToWin(state),
      boostedOdds: isGeoComplyLocationVerified && getValidBetsHasAnyBoostSelected(state),
    }),
    isDisabled: straightsAreDisabled(state),
    showProgress: getIsCheckingOddsStatus(state) || getPlacingBetStatus(state).type === 'AwaitingPrice',
  };
}
