import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import type { Dependencies } from '#/app/dependencies';
import { getUserId } from '#/config/session/sessionSelectors';
import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetRespCode, RunnerFailureCode } from '#/services/documents/betting';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { selectRewardTokens } from '#/rewards/model/betRewardSelectors';
import { getCurrentDisplayOddsType, shouldUseBonusFunds } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { getPlacingBetStatus } from '../model/selectors/betslipSelectors';
import { logBetPlacementSuccessThunk, toBetPlacementSuccessThunkPayload } from '../analytics/placementSuccess';
import type { BetNowSource } from '../model/betNowSource';
import { betslipActions } from '../model/betslipSlice';
import { getBetFailureErrorCode, type PlacementOutcome } from './getBetFailureErrorCode';
import type { AdditionalAnalytics } from '../model/placeBetMessage';
import { placementNote } from './placementNote';
import { separatePlacedBets } from './separatePlacedBets';
import { getBetModule } from './placingBetThunk';

interface Placement {
  betDefinitions: readonly BetDefinition[];
  source: BetNowSource;
  additionalAnalytics: AdditionalAnalytics;
}

const runnerFailures: readonly string[] = Object.values(RunnerFailureCode);

/** Ends the placement: a dialog tells the customer why. */
export function refuseBets(
  { store }: Dependencies,
  placement: Placement,
  code: string,
  doc?: Partial<PlaceBetDocument>,
) {
  const { betDefinitions, source, additionalAnalytics } = placement;
  store.dispatch(
    betslipActions.placeBetError({
      code,
      reason: doc?.failureReason,
      doc,
      // The selections have moved on: the customer is to see them as they are.
      forceCheckingOdds: runnerFailures.includes(code),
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

/** Who has only been logged out is still to know what became of their bets. */
function isOfOtherCustomer(before: RootState, now: RootState) {
  const customer = getUserId(now);
  return customer !== undefined && customer !== getUserId(before);
}

async function send(dependencies: Dependencies, placement: Placement) {
  const { store, featureFlags } = dependencies;
  const { betDefinitions, source, additionalAnalytics } = placement;
  const state = store.getState();
  const customerRef = String(additionalAnalytics.customerRef);

  const outcome = await request(dependencies, state, betDefinitions, customerRef).catch(describeFailure);
  if (isOfOtherCustomer(state, store.getState())) return;
  if (!('success' in outcome)) return refuseBets(dependencies, placement, getBetFailureErrorCode(outcome));
  const placed = separatePlacedBets(outcome, betDefinitions);
  if (!placed) return refuseBets(dependencies, placement, getBetFailureErrorCode(outcome), outcome);

  const module = getBetModule(source);
  const currentOddsDisplayType = getCurrentDisplayOddsType(state);
  store.dispatch(
    betslipActions.placeBetSuccess({
      ...placed,
      currentOddsDisplayType,
      module,
      additionalAnalytics,
    }),
  );
  // Otherwise the streams of the betslip report the same bets.
  if (!featureFlags.get(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS)) return;
  void store.dispatch(
    logBetPlacementSuccessThunk({
      bets: toBetPlacementSuccessThunkPayload(placed.doc.results),
      betPlacedModule: module,
      transactionLocation: 'betslip',
      customerRef,
      partnerName: Object.values(state.betslip.selections).find(({ partnerName }) => partnerName)?.partnerName,
    }),
  );
}

/** Has the bets placed. Whatever comes of it, the customer doesn't wait for ever. */
export async function sendBets(dependencies: Dependencies, placement: Placement) {
  placementNote.write(dependencies);
  try {
    await send(dependencies, placement);
  } catch (error) {
    console.error('The answer to a placement could not be read:', error);
    // The bets may well be placed.
    const isWaiting = getPlacingBetStatus(dependencies.store.getState()).type === 'PlacingBet';
    if (isWaiting) refuseBets(dependencies, placement, PlaceBetRespCode.NETWORK_FAILURE);
  } finally {
    placementNote.removeOnceSeen(dependencies);
  }
}
