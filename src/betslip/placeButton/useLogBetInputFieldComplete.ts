import { BetModule, EventCategories, EventNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { BetslipMode } from '../model/betslipTypes';
import { getSelectedTab } from '../model/combinedRRTeaserSlice';
import { getBetFieldNames, getBetslipMode } from '../model/selectors/betslipSelectors';
import { mapBetslipModeToGetValidBets } from '../model/selectors/mapBetslipModeToGetValidBets';

export function logBetInputFieldComplete(analytics: Analytics, mode: BetslipMode, fieldNames: readonly string[]) {
  const module = mode === BetslipMode.CLOSED ? BetModule.FAST_BET : BetModule.BETSLIP;
  for (const name of fieldNames) {
    const event = name === 'to_win' ? EventNames.BETSLIP_TO_WIN_COMPLETED : EventNames.BETSLIP_WAGER_COMPLETED;
    analytics.log(event, { eventCategory: EventCategories.BETSLIP, eventLabel: undefined, module });
  }
}

/** Tells which amounts the customer has written into the bets of the view that is open. */
export function useLogBetInputFieldComplete() {
  const { analytics, store } = useDependencies();
  return () => {
    const state = store.getState();
    const mode = getBetslipMode(state);
    const getBets = mapBetslipModeToGetValidBets(mode, getSelectedTab(state));
    logBetInputFieldComplete(analytics, mode, getBetFieldNames(getBets)(state));
  };
}
