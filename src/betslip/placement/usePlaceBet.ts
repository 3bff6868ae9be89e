import { v4 as createId } from 'uuid';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { RouteNames } from '#/config/routes/routeNames';
import type { Dependencies } from '#/app/dependencies';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetRespCode, RunnerFailureCode } from '#/services/documents/betting';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { getPlacingBetStatus, isNotNotPlacingBet } from '#/store/maths/betslipSelectors';
import { selectRewardTokens } from '#/store/rewards/betRewardSelectors';
import { getCurrentDisplayOddsType, shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { logBetPlacementSuccessThunk, toBetPlacementSuccessThunkPayload } from '../analytics/placementSuccess';
import type { BetNowSource } from '../betNowSource';
import { betslipActions } from '../betslipSlice';
import type { BetDefinitionsGenerator } from './betDefinitions';
import { useAdditionalFundsRequired } from './checks/useAdditionalFundsRequired';
import { useHasBetReference } from './checks/useHasBetReference';
import { useIsLoggedIn } from './checks/useIsLoggedIn';
import { useShouldDownloadGeolocationPlugin } from './checks/useShouldDownloadGeolocationPlugin';
import { getBetFailureErrorCode, type PlacementOutcome } from './getBetFailureErrorCode';
import { keepSeenBets } from './keepSeenBets';
import type { AdditionalAnalytics } from './placeBetMessage';
import { getBetModule, placingBetThunk } from './placingBetThunk';

interface Placement {
  betDefinitions: readonly BetDefinition[];
  source: BetNowSource;
  additionalAnalytics: AdditionalAnalytics;
}

const runnerFailures: readonly string[] = Object.values(RunnerFailureCode);

function refuse({ store }: Dependencies, placement: Placement, code: string, doc?: Partial<PlaceBetDocument>) {
  const { betDefinitions, source, additionalAnalytics } = placement;
  store.dispatch(
    betslipActions.placeBetError({
      code,
      reason: doc?.failureReason,
      doc,
      // The selections have moved on: the customer is to see them as they are.
      forceCheckingOdds: runnerFailures.includes(code),
      cameFrom: store.getState().betslip.betslipMode,
      betDefinitions,
      module: getBetModule(source),
      additionalAnalytics,
    }),
  );
}

/** Without an answer nobody knows whether the bets have arrived: the customer must not simply try again. */
function describeFailure(error: unknown): PlacementOutcome {
  const statusCode = (error as { status?: number } | undefined)?.status;
  const isUnanswered = statusCode === undefined || statusCode >= 500;
  return isUnanswered ? { respCode: PlaceBetRespCode.NETWORK_FAILURE } : { statusCode };
}

/** Live bets wait some seconds at the service before they are taken. */
const LONGEST_PLACEMENT_IN_MS = 60_000;

async function request(
  { methods, featureFlags }: Dependencies,
  state: RootState,
  betDefinitions: readonly BetDefinition[],
  customerRef: string,
) {
  const placing = methods[HostType.SPB].placeBet.fetch(
    betDefinitions,
    state.betslip.acceptLowerOdds,
    shouldUseBonusFunds(state),
    { qvProEnabled: Boolean(featureFlags.get(Multivariant.FEZZA_QVPRO_PHASE_II)) },
    customerRef,
    selectRewardTokens(state),
  );
  return withTimeLimit(placing, LONGEST_PLACEMENT_IN_MS);
}

async function send(dependencies: Dependencies, placement: Placement) {
  const { store, featureFlags } = dependencies;
  const { betDefinitions, source, additionalAnalytics } = placement;
  const state = store.getState();
  const customerRef = String(additionalAnalytics.customerRef);

  const outcome = await request(dependencies, state, betDefinitions, customerRef).catch(describeFailure);
  if (!('success' in outcome)) return refuse(dependencies, placement, getBetFailureErrorCode(outcome));
  if (!outcome.success) return refuse(dependencies, placement, getBetFailureErrorCode(outcome), outcome);

  const module = getBetModule(source);
  const currentOddsDisplayType = getCurrentDisplayOddsType(state);
  store.dispatch(
    betslipActions.placeBetSuccess({
      doc: outcome,
      betDefinitions,
      currentOddsDisplayType,
      module,
      additionalAnalytics,
    }),
  );
  // Otherwise the streams of the betslip report the same bets.
  if (!featureFlags.get(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS)) return;
  void store.dispatch(
    logBetPlacementSuccessThunk({
      bets: toBetPlacementSuccessThunkPayload(outcome.results),
      betPlacedModule: module,
      transactionLocation: 'betslip',
      customerRef,
      partnerName: Object.values(state.betslip.selections).find(({ partnerName }) => partnerName)?.partnerName,
    }),
  );
}

/** The stores whose bets are on their way: a second press must not place them again, with a reference of its own. */
const busyStores = new WeakSet<object>();

/** The one road on which the betslip's bets are placed. */
export function usePlaceBet() {
  const dependencies = useDependencies();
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
    try {
      const getBets = () => getBetDefinitions(store.getState());
      const seen = getBets();
      const checks = [
        checkLogin,
        checkGeolocationPlugin,
        () => checkBetReference({ betDefinitionGenerator: () => getBets().betDefinitions, source }),
        () =>
          checkFunds({
            additionalFundsAmountRequired: () => getAdditionalFundsRequired(store.getState()),
            wagerAmount: totalWagerAmount,
            source,
          }),
      ];
      for (const check of checks) if (!(await check()).passed) return;

      const { betDefinitions, isIncomplete } = keepSeenBets(seen, getBets());
      if (betDefinitions.length === 0) return;
      const analytics = { isDepositReload: false, ...additionalAnalytics };
      const placement = { betDefinitions, source, additionalAnalytics: { ...analytics, customerRef: createId() } };
      await store.dispatch(placingBetThunk({ betDefinitions, source, additionalAnalytics: analytics }));
      if (isIncomplete) return refuse(dependencies, placement, RunnerFailureCode.MARKET_SUSPENDED);
      void router.router.navigate(RouteNames.BET_PLACEMENT);
      try {
        await send(dependencies, placement);
      } catch (error) {
        console.error('The answer to a placement could not be read:', error);
        // The bets may well be placed, and the customer is still waiting.
        const isWaiting = getPlacingBetStatus(store.getState()).type === 'PlacingBet';
        if (isWaiting) refuse(dependencies, placement, PlaceBetRespCode.NETWORK_FAILURE);
      }
    } finally {
      busyStores.delete(store);
    }
  };
}
