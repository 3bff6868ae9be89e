import {
  selectIsSportsbookLocationVerified,
  selectShouldDownloadGeolocationPlugin,
} from '#/account/model/geolocationSelectors';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { isLocalStorageAvailable } from '#/config/storage/isLocalStorageAvailable';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { BetKey } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { getFastBetIsWinHigherThanTotalCharge, getIsBetslipValidFromBetKey } from '../model/selectors/betKeySelectors';
import { isNotNotPlacingBet } from '../model/selectors/betslipSelectors';
import * as straights from '../model/selectors/mainSelectors';
import * as roundRobin from '../model/selectors/roundRobinSelectors';
import * as teasers from '../model/selectors/teaserSelectors';

type Test = (state: RootState) => boolean;

/** A press of a customer who isn't logged in leads to the log-in, whatever stands on the betslip. */
export const betButtonIsDisabled =
  (
    isValid: Test,
    shouldDownloadPlugin: Test,
    isLocationVerified: Test,
    isPlacing: Test,
    isCustomer: Test,
    isMaxPayoutExceeded: Test = () => false,
    isWinHigherThanTotalCharge: Test = () => true,
  ): Test =>
  (state) => {
    if (!isLocalStorageAvailable(errorReporting.captureMessage)) return true;
    if (!isCustomer(state)) return false;
    if (isPlacing(state)) return true;
    if (!isLocationVerified(state)) return !shouldDownloadPlugin(state);
    return isMaxPayoutExceeded(state) || !isWinHigherThanTotalCharge(state) || !isValid(state);
  };

const createRule = (isValid: Test, isWinHigherThanTotalCharge: Test, isMaxPayoutExceeded?: Test, isPlacing?: Test) =>
  betButtonIsDisabled(
    isValid,
    selectShouldDownloadGeolocationPlugin,
    selectIsSportsbookLocationVerified,
    isPlacing ?? isNotNotPlacingBet,
    isLoggedIn,
    isMaxPayoutExceeded,
    isWinHigherThanTotalCharge,
  );

export const straightsAreDisabled = createRule(
  straights.isBetSlipValid,
  straights.getIsWinHigherThanTotalCharge,
  straights.isMaxPayoutExceeded,
);
export const roundRobinIsDisabled = createRule(roundRobin.isBetSlipValid, roundRobin.getIsWinHigherThanTotalCharge);
export const teasersIsDisabled = createRule(teasers.isBetSlipValid, teasers.getIsWinHigherThanTotalCharge);

export const fastBetMultipleIsDisabled = (betKey: BetKey, ignoresPlacement = false) =>
  createRule(
    getIsBetslipValidFromBetKey(betKey),
    getFastBetIsWinHigherThanTotalCharge(betKey),
    straights.isMaxPayoutExceeded,
    ignoresPlacement ? () => false : undefined,
  );
