import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import type { PlaceBetDocument } from '#/services/betting/placeBetDocument';
import { PlaceBetRespCode, PlaceBetResultCode, RunnerFailureCode } from '#/services/documents/betting';
import { until } from '#/store/core/until';
import { setPersistedState } from '#/store/preload/persistedState';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { logBetPlacementSuccessThunk, toBetPlacementSuccessThunkPayload } from '../analytics/placementSuccess';
import { betslipActions } from '../model/betslipSlice';
import { getPlacingBetStatus, getSingles, isNotNotPlacingBet } from '../model/selectors/betslipSelectors';
import { ClientRefusal } from './refusals/clientRefusal';
import { betSlipErrorDialog } from './refusals/betErrorDialogs';
import { getBetFailureErrorCode } from './getBetFailureErrorCode';
import type { Attempt } from './inquiry/attemptNotes';
import { findOutcome } from './inquiry/findOutcome';
import { afterReturn, atPress, type Inquiry, type Outcome } from './inquiry/inquiry';
import { listRunners, nameBet } from './keepSeenBets';
import { getBetModule } from './placingBetThunk';
import { attemptNotes, createAttempt, createSentBets, type Placement, type PlacementAnswer } from './sentBets';
import { separatePlacedBets } from './separatePlacedBets';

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

type PlacedBets = NonNullable<ReturnType<typeof separatePlacedBets>>;

/** Who has added selections since the press keeps those when the receipt closes. */
function findPlacedSelections({ store }: Dependencies, { betDefinitions }: PlacedBets): string[] | undefined {
  const placed = betDefinitions.flatMap(listRunners);
  return Object.keys(getSingles(store.getState())).every((id) => placed.includes(id)) ? undefined : placed;
}

function showReceipt(dependencies: Dependencies, placement: Placement, placed: PlacedBets, isLate: boolean) {
  const { store, featureFlags, router } = dependencies;
  const { source, additionalAnalytics } = placement;
  const state = store.getState();
  const module = getBetModule(source);
  store.dispatch(
    betslipActions.placeBetSuccess({
      ...placed,
      currentOddsDisplayType: getCurrentDisplayOddsType(state),
      module,
      additionalAnalytics,
      placedSelections: isLate ? findPlacedSelections(dependencies, placed) : undefined,
    }),
  );
  // A link or the browser may have led the customer away meanwhile: they are to see what was placed.
  if (!router.router.isActive(RouteNames.BET_PLACEMENT)) void router.router.navigate(RouteNames.BET_PLACEMENT);
  // Otherwise the streams of the betslip report the same bets.
  if (!featureFlags.get(Flag.ZEP_ENABLE_NEW_BET_ANALYTICS)) return;
  void store.dispatch(
    logBetPlacementSuccessThunk({
      bets: toBetPlacementSuccessThunkPayload(placed.doc.results),
      betPlacedModule: module,
      transactionLocation: 'betslip',
      customerRef: String(additionalAnalytics.customerRef),
      partnerName: Object.values(state.betslip.selections).find(({ partnerName }) => partnerName)?.partnerName,
    }),
  );
}

function tell(dependencies: Dependencies, placement: Placement, outcome: Outcome<PlacementAnswer>, isLate: boolean) {
  if (outcome.type === 'NotTaken') return refuseBets(dependencies, placement, ClientRefusal.NOT_TAKEN);
  const { answer } = outcome;
  if (!('success' in answer)) return refuseBets(dependencies, placement, getBetFailureErrorCode(answer));
  const placed = separatePlacedBets(answer, placement.betDefinitions);
  if (placed) return showReceipt(dependencies, placement, placed, isLate);
  try {
    refuseBets(dependencies, placement, getBetFailureErrorCode(answer), answer);
  } catch (error) {
    console.error('A refusal could not be read:', error);
    refuseBets(dependencies, placement, PlaceBetResultCode.GENERAL_FAILURE);
  }
}

/** The attempts of each store that somebody follows. */
const followed = new WeakMap<object, Set<string>>();

/** In the background nobody has seen the outcome: should the app end there, it is told again. */
async function forgetOnceSeen({ store, storage }: Dependencies, customerRef: string) {
  await until(store, ({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
  attemptNotes.remove(storage, customerRef);
  setPersistedState(storage, store.getState());
}

/** Finds out what has become of the bets and tells their customer, whatever else they do by then. */
async function follow(dependencies: Dependencies, attempt: Attempt<Placement>, start: Inquiry<PlacementAnswer>) {
  const { store } = dependencies;
  const { customerRef, customerId, bets } = attempt;
  const refs = followed.get(store) ?? new Set();
  followed.set(store, refs.add(customerRef));

  const outcome = await findOutcome(createSentBets(dependencies, attempt), start);
  const isLate = customerRef in store.getState().betslip.unansweredBets;
  if (outcome && isLate) await until(store, (state) => !isNotNotPlacingBet(state));
  // Who has only been logged out is still to know what became of their bets.
  const isSameCustomer = String(getUserId(store.getState()) ?? customerId) === customerId;
  if (!outcome || !isSameCustomer) return void refs.delete(customerRef);

  store.dispatch(alertActions.removeAlertId(DialogConstants.DIALOG_ID_BET_PLACEMENT_ERROR));
  try {
    tell(dependencies, bets, outcome, isLate);
  } catch (error) {
    // The bets may well be placed: they stay unanswered, and the next start looks for them.
    return console.error('What has become of bets could not be told:', error);
  }
  store.dispatch(betslipActions.endAwaitingOutcome(customerRef));
  void forgetOnceSeen(dependencies, customerRef);
}

const awaitOutcome = ({ store }: Dependencies, { customerRef, bets }: Attempt<Placement>) =>
  store.dispatch(betslipActions.awaitOutcome({ customerRef, bets: bets.betDefinitions.map(nameBet) }));

/** Nobody looks at a progress view for longer. */
const LONGEST_WAIT_IN_MS = 30_000;

const pause = (delayInMs: number) => new Promise<void>((resolve) => setTimeout(resolve, delayInMs));

/** Has the bets placed. The customer waits for a while; without an answer they go on, and hear of it later. */
export async function sendBets(dependencies: Dependencies, placement: Placement) {
  const { store, storage } = dependencies;
  const attempt = createAttempt(dependencies, String(placement.additionalAnalytics.customerRef), placement);
  attemptNotes.add(storage, attempt);
  await Promise.race([follow(dependencies, attempt, atPress), pause(LONGEST_WAIT_IN_MS)]);
  if (getPlacingBetStatus(store.getState()).type !== 'PlacingBet') return;
  awaitOutcome(dependencies, attempt);
  store.dispatch(betslipActions.resetPlacingBetStatus());
  store.dispatch(alertActions.showAlert(betSlipErrorDialog(PlaceBetRespCode.NETWORK_FAILURE)));
}

/** The app has ended, or the customer has gone, before they knew what became of their bets. */
export function followEarlierBets(dependencies: Dependencies, customerId: string) {
  const { store, storage } = dependencies;
  for (const attempt of attemptNotes.listOf(storage, customerId)) {
    awaitOutcome(dependencies, attempt);
    if (!followed.get(store)?.has(attempt.customerRef)) void follow(dependencies, attempt, afterReturn);
  }
}
