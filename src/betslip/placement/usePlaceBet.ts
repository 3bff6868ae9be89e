import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getPageNameAndLastLevelPath } from '#/markets/selections/analytics/getPageNameAndLastLevelPath';
import { getUserId } from '#/config/session/sessionSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { alertActions } from '#/navigation/model/alertSlice';
import { hasEnded } from '#/navigation/model/appStateSlice';
import { PlaceBetResultCode } from '#/services/documents/betting';
import type { RootState } from '#/store/storeTypes';
import { betslipActions } from '../model/betslipSlice';
import { getPlacingBetStatus, isNotNotPlacingBet } from '../model/selectors/betslipSelectors';
import type { BetNowSource } from '../model/betNowSource';
import type { BetDefinitionsGenerator } from './betDefinitions';
import { useAdditionalFundsRequired } from './checks/useAdditionalFundsRequired';
import { useHasBetReference } from './checks/useHasBetReference';
import { useHasNetwork } from './checks/useHasNetwork';
import { useIsLoggedIn } from './checks/useIsLoggedIn';
import { useShouldDownloadGeolocationPlugin } from './checks/useShouldDownloadGeolocationPlugin';
import { areTakenBack, findReasonOfChange, hasUnseenFee, keepSeenBets } from './keepSeenBets';
import { confirmFurtherBet } from './inquiry/unansweredBetDialogs';
import type { AdditionalAnalytics } from '../model/placeBetMessage';
import { placingBetThunk } from './placingBetThunk';
import { ClientRefusal } from './refusals/clientRefusal';
import { placementFollower, refuseBets } from './sendBets';
import { describeBets, hasOtherWager } from './wantedBets';

/** The stores whose bets are on their way: a second press must not place them again, with a reference of its own. */
const busyStores = new WeakSet<object>();

/** The one road on which the betslip's bets are placed. */
export function usePlaceBet() {
  const dependencies = useDependencies();
  const checkNetwork = useHasNetwork();
  const checkLogin = useIsLoggedIn();
  const checkGeolocationPlugin = useShouldDownloadGeolocationPlugin();
  const checkBetReference = useHasBetReference();
  const checkFunds = useAdditionalFundsRequired();
  const { store, router } = dependencies;

  return async function placeBet(
    source: BetNowSource,
    getBetDefinitions: BetDefinitionsGenerator,
    getAdditionalFundsRequired: (state: RootState) => number,
    totalWagerAmount: number,
    additionalAnalytics: AdditionalAnalytics = {},
  ): Promise<void> {
    // Money that arrives twice asks twice: once the bets are placed, their receipt has to be closed first.
    if (busyStores.has(store) || isNotNotPlacingBet(store.getState())) return;
    busyStores.add(store);
    const analytics = { isDepositReload: false, ...additionalAnalytics };
    const { pageLastLevelPath } = getPageNameAndLastLevelPath();
    try {
      const customer = getUserId(store.getState());
      const getBets = () => getBetDefinitions(store.getState());
      const seen = getBets();
      const wanted = describeBets(store.getState(), seen.betDefinitions, totalWagerAmount);
      const reference = placementFollower.findReference(dependencies, wanted);
      const { isRepeat, others } = reference;
      if (others.length > 0 && !(await store.dispatch(confirmFurtherBet(wanted.title, others)))) return;
      const checks = [
        () => checkNetwork(reference.unansweredBetDialog),
        checkLogin,
        checkGeolocationPlugin,
        () => checkBetReference({ betDefinitionGenerator: () => getBets().betDefinitions, source }),
        () =>
          checkFunds({
            // What is missing may have paid for these very bets.
            additionalFundsAmountRequired: () => (isRepeat ? 0 : getAdditionalFundsRequired(store.getState())),
            wagerAmount: totalWagerAmount,
            source,
          }),
      ];
      for (const check of checks) if (!(await check()).passed) return;
      // Nobody pays for what another customer has pressed, or what the next window offers again.
      if (hasEnded(store.getState()) || (customer !== undefined && customer !== getUserId(store.getState()))) return;

      const priced = getBets();
      const { betDefinitions, isIncomplete } = keepSeenBets(seen, priced);
      if (betDefinitions.length === 0 || areTakenBack(betDefinitions, store.getState())) return;
      // The customer has changed their mind while the price was awaited: the button offers the bets as they are now.
      if (hasOtherWager(seen.betDefinitions, priced.betDefinitions)) return;
      const unseenFee = hasUnseenFee(seen, priced) ? ClientRefusal.UNSEEN_FEE : undefined;
      const obstacle = isIncomplete ? findReasonOfChange(store.getState()) : unseenFee;
      // Another tab may have sent the same bets while this press waited for their price.
      const latest = placementFollower.findReference(dependencies, wanted);
      const { customerRef, unansweredBetDialog } = latest.isRepeat ? latest : reference;
      // What can't be placed now may be placed already.
      if (obstacle && unansweredBetDialog) return void store.dispatch(alertActions.showAlert(unansweredBetDialog));
      const placement = {
        wanted,
        betDefinitions,
        source,
        pageLastLevelPath,
        additionalAnalytics: { ...analytics, customerRef },
      };
      await store.dispatch(placingBetThunk({ betDefinitions, source, additionalAnalytics: analytics }));
      if (obstacle) return refuseBets(dependencies, placement, obstacle);
      void router.router.navigate(RouteNames.BET_PLACEMENT);
      await placementFollower.sendBets(dependencies, customerRef, placement);
    } catch (error) {
      console.error('Bets could not be sent:', error);
      // What happens to bets that were sent has been told already.
      if (['Success', 'Error'].includes(getPlacingBetStatus(store.getState()).type)) return;
      const placement = { betDefinitions: [], source, additionalAnalytics: analytics };
      refuseBets(dependencies, placement, PlaceBetResultCode.GENERAL_FAILURE);
    } finally {
      busyStores.delete(store);
      // Nothing was sent.
      if (getPlacingBetStatus(store.getState()).type === 'AwaitingPrice') {
        store.dispatch(betslipActions.resetPlacingBetStatus());
      }
    }
  };
}
