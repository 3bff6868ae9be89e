import {
  selectIsSportsbookLocationVerified,
  selectShouldDownloadGeolocationPlugin,
} from '#/account/model/geolocationSelectors';
import { Multivariant } from '#/config/flags/multivariant';
import { isCustomerKnown, isLoggedIn } from '#/config/session/sessionSelectors';
import { selectIsTokenApplied } from '#/rewards/model/betRewardSelectors';
import type { RootState } from '#/store/storeTypes';
import { BetslipMode } from '../model/betslipTypes';
import {
  getHasRetainedSelections,
  getIsCheckingOddsStatus,
  getPlacingBetStatus,
  getRequestingBets,
} from '../model/selectors/betslipSelectors';
import { getIsAnySelectionNotActive } from '../model/selectors/selectionCounts';
import type { BetDefinitionsGenerator } from '../placement/betDefinitions';
import { hasAnyLineMoved } from '../placement/keepSeenBets';
import { areUnanswered, getWagersKey } from '../placement/wantedBets';
import type { PlaceBetButton } from './BetNow';
import { getChargeCopy } from './chargeCopy';
import { getMaxPayout, getPlaceBetButtonSubtitleCopy, getPlaceBetButtonTitleCopy } from './placeBetButtonCopy';
import { getPlaceBetButtonState } from './placeBetButtonState';

/** What one view of the betslip knows of the bets that its button places. */
export interface BetsOnButton {
  getWageredBetCount(state: RootState): number;
  /** In dollars. */
  getTotalWagerAmount(state: RootState): number;
  getTotalFees(state: RootState): number;
  getUsedBonusBetAmount(state: RootState): number;
  getFormattedTotalToWin(state: RootState): string;
  isInsufficientFunds(state: RootState): boolean;
  isMaxPayoutExceeded?(state: RootState): boolean;
  getBetsHaveChangesToAccept(state: RootState): boolean;
  /** The customer's own money would take its place, or they would win less. */
  getHasLostReward(state: RootState): boolean;
  getAwaitsReward(state: RootState): boolean;
  getIsWinHigherThanTotalCharge(state: RootState): boolean;
  getIsAnyBoostSelected?(state: RootState): boolean;
  isDisabled(state: RootState): boolean;
  getBetsToPlace?: BetDefinitionsGenerator;
}

/** The last price is of other selections, and no new one comes: what the button would say is no longer so. */
function isAnyBetUnpriced(state: RootState, getBetsToPlace: BetDefinitionsGenerator | undefined): boolean {
  const { roundRobins, others } = state.betslip.failedPricings;
  return roundRobins + others > 0 && isLoggedIn(state) && getBetsToPlace?.(state).isIncomplete === true;
}

const isBeingPriced = (state: RootState) =>
  getRequestingBets(state) || state.betslip.roundRobin.requestingBets === true;

/**
 * A selection that nobody can bet on at the moment keeps every bet that needs it from being placed. So does one that the
 * customer has just added or left out, until the price for that is there.
 */
function isAnyBetStopped(state: RootState, getBetsToPlace: BetDefinitionsGenerator | undefined): boolean {
  if (!getBetsToPlace || !isLoggedIn(state) || !(isBeingPriced(state) || getIsAnySelectionNotActive(state)))
    return false;
  return getBetsToPlace(state).isIncomplete;
}

const areBetsUnanswered = (state: RootState, getBetsToPlace: BetDefinitionsGenerator | undefined) =>
  getBetsToPlace !== undefined && areUnanswered(state, () => getWagersKey(getBetsToPlace(state).betDefinitions));

/** The place-bet button of a view, as things stand. */
export const createPlaceBetButton =
  (bets: BetsOnButton) =>
  (state: RootState): PlaceBetButton => {
    const wageredBetCount = bets.getWageredBetCount(state);
    const isGeoComplyLocationVerified = selectIsSportsbookLocationVerified(state);
    const placeBetState = getPlaceBetButtonState({
      isLoggedIn: isLoggedIn(state),
      isGeoComplyLocationVerified,
      shouldDownloadGeoComply: selectShouldDownloadGeolocationPlugin(state),
      wageredBetCount,
      isUnanswered: areBetsUnanswered(state, bets.getBetsToPlace),
      insufficientFunds: bets.isInsufficientFunds(state),
      maxPayoutExceeded: bets.isMaxPayoutExceeded?.(state),
      betsHaveChangesToAccept:
        bets.getHasLostReward(state) ||
        // The selections of the last bet are there to be bet on again, at whatever odds.
        (!getHasRetainedSelections(state) &&
          (bets.getBetsHaveChangesToAccept(state) || hasAnyLineMoved(state, bets.getBetsToPlace))),
      winHigherThanTotalCharge: bets.getIsWinHigherThanTotalCharge(state),
    });
    const showProgress =
      !isCustomerKnown(state) ||
      getIsCheckingOddsStatus(state) ||
      getPlacingBetStatus(state).type === 'AwaitingPrice' ||
      (isLoggedIn(state) && bets.getAwaitsReward(state)) ||
      isAnyBetUnpriced(state, bets.getBetsToPlace);
    return {
      placeBetState,
      title: getPlaceBetButtonTitleCopy({
        placeBetState,
        wageredBetCount,
        totalWager: bets.getTotalWagerAmount(state),
        maxPayout: getMaxPayout(QVFeatureFlags.get(Multivariant.QUELTS_MAX_PAYOUT_CHECK), BetslipMode.STRAIGHTS),
      }),
      subTitle: getPlaceBetButtonSubtitleCopy({
        placeBetState,
        wageredBetCount,
        totalToWin: bets.getFormattedTotalToWin(state),
        boostedOdds: isGeoComplyLocationVerified && bets.getIsAnyBoostSelected?.(state) === true,
      }),
      charge: getChargeCopy(state, {
        placeBetState,
        wageredBetCount,
        totalWager: bets.getTotalWagerAmount(state),
        fees: bets.getTotalFees(state),
        usedBonusBetAmount: bets.getUsedBonusBetAmount(state),
        hasToken: selectIsTokenApplied(state),
      }),
      isDisabled: bets.isDisabled(state) || isAnyBetStopped(state, bets.getBetsToPlace),
      showProgress,
    };
  };
