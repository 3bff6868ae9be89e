import type { Dependencies } from '#/app/dependencies';
import { getOBPBetPlacementStatus } from '#/bet-builder/model/selectors/betslipSelectors';
import { getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import type { StoredKey } from '#/config/storage/storageKeys';
import { alertActions } from '#/navigation/model/alertSlice';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import type { OperationHandle } from '#/services/http/httpTypes';
import { pause } from '#/services/http/pause';
import { withTimeLimit } from '#/services/http/withTimeLimit';
import { until } from '#/store/core/until';
import { findOutcome, type Sent } from '#/store/inquiry/findOutcome';
import {
  afterReturn,
  atPress,
  type Finding,
  type Inquiry,
  LONGEST_WAIT_IN_MS,
  type Outcome,
} from '#/store/inquiry/inquiry';
import { setPersistedState } from '#/store/preload/persistedState';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { betslipActions } from '../../model/betslipSlice';
import { isNotNotPlacingBet } from '../../model/selectors/betslipSelectors';
import { buildUnansweredBetDialog } from '../refusals/betErrorDialogs';
import { type Attempt, createAttemptNotes } from './attemptNotes';
import { listBetsSincePress } from './listBetsSincePress';

/** A request that the service didn't look at. */
export type RefusedRequest = { statusCode: number };

/** What a betslip knows of its own bets. The app has two, each with a service and a receipt of its own. */
interface BetslipPlacement<Bets, Answer> {
  storageKey: StoredKey;
  /** The settings of now hold for each time that the bets are sent. */
  prepare(dependencies: Dependencies, attempt: Attempt<Bets>): () => OperationHandle<Answer>;
  readAnswer(answer: Answer, bets: Bets): Finding<Answer>;
  /** What the service would have answered, told by the list of the customer's bets. */
  findInListedBets(bets: Bets, listed: readonly MyBetDetails[]): Answer | undefined;
  /** The same for the same bets, whatever their price. */
  nameBets(bets: Bets): string[];
  isPlacing(state: RootState): boolean;
  /** Without an answer the customer goes on. */
  letGo(dependencies: Dependencies): void;
  tell(dependencies: Dependencies, bets: Bets, outcome: Outcome<Answer | RefusedRequest>, isLate: boolean): void;
}

/** Of either betslip, or the outcome of one: another outcome waits until the customer has seen it. */
const isAnyPlacementOnScreen = (state: RootState) =>
  isNotNotPlacingBet(state) || getOBPBetPlacementStatus(state).type !== 'NotPlacingBet';

const REQUEST_TIMEOUT = 408;

/** A service or a proxy that gives up doesn't say that the bets haven't been taken. */
function readFailure(error: unknown): Finding<RefusedRequest> {
  const statusCode = (error as { status?: number } | undefined)?.status;
  const isUnanswered = statusCode === undefined || statusCode === REQUEST_TIMEOUT || statusCode >= 500;
  return isUnanswered ? { type: 'Silence' } : { type: 'Refused', answer: { statusCode } };
}

/** Has the bets of one betslip placed, and finds out what has become of them whatever happens on the way. */
export function createPlacementFollower<Bets, Answer>(betslip: BetslipPlacement<Bets, Answer>) {
  const notes = createAttemptNotes<Bets>(betslip.storageKey);
  /** The attempts of each store that somebody follows. */
  const followed = new WeakMap<object, Set<string>>();

  function createAttempt({ store }: Dependencies, customerRef: string, bets: Bets): Attempt<Bets> {
    const state = store.getState();
    return {
      customerRef,
      customerId: String(getUserId(state)),
      region: getSportsbookRegion(state),
      pressedAt: Date.now(),
      serverTimeOffset: getSessionServerTimeOffset(state) ?? 0,
      bets,
    };
  }

  function createSentBets(dependencies: Dependencies, attempt: Attempt<Bets>): Sent<Answer | RefusedRequest> {
    const { bets, pressedAt, customerId } = attempt;
    const send = betslip.prepare(dependencies, attempt);
    return {
      pressedAt,
      isNeeded: () => String(getUserId(dependencies.store.getState())) === customerId,
      send: () => withTimeLimit(send()).then((answer) => betslip.readAnswer(answer, bets), readFailure),
      async lookUp() {
        const answer = betslip.findInListedBets(bets, await listBetsSincePress(dependencies, attempt));
        return answer ? { type: 'Taken', answer } : { type: 'Unlisted' };
      },
    };
  }

  /** In the background nobody has seen the outcome: should the app end there, it is told again. */
  async function forgetOnceSeen({ store, storage }: Dependencies, customerRef: string) {
    await until(store, ({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
    notes.remove(storage, customerRef);
    setPersistedState(storage, store.getState());
  }

  /** Finds out what has become of the bets and tells their customer, whatever else they do by then. */
  async function follow(dependencies: Dependencies, attempt: Attempt<Bets>, start: Inquiry<Answer>) {
    const { store } = dependencies;
    const { customerRef, customerId, bets } = attempt;
    const refs = followed.get(store) ?? new Set();
    followed.set(store, refs.add(customerRef));

    const outcome = await findOutcome(createSentBets(dependencies, attempt), start);
    const isLate = customerRef in store.getState().betslip.unansweredBets;
    if (outcome && isLate) await until(store, (state) => !isAnyPlacementOnScreen(state));
    store.dispatch(alertActions.removeAlertId(DialogConstants.DIALOG_ID_BET_UNANSWERED));
    // Who has only been logged out is still to know what became of their bets.
    const isSameCustomer = String(getUserId(store.getState()) ?? customerId) === customerId;
    if (!outcome || !isSameCustomer) return void refs.delete(customerRef);

    try {
      betslip.tell(dependencies, bets, outcome, isLate);
    } catch (error) {
      // The bets may well be placed: they stay unanswered, and the next start looks for them.
      return console.error('What has become of bets could not be told:', error);
    }
    store.dispatch(betslipActions.endAwaitingOutcome(customerRef));
    void forgetOnceSeen(dependencies, customerRef);
  }

  const awaitOutcome = ({ store }: Dependencies, { customerRef, bets }: Attempt<Bets>) =>
    store.dispatch(betslipActions.awaitOutcome({ customerRef, bets: betslip.nameBets(bets) }));

  return {
    /** Has the bets placed. The customer waits for a while; without an answer they go on, and hear of it later. */
    async sendBets(dependencies: Dependencies, customerRef: string, bets: Bets) {
      const { store, storage } = dependencies;
      const attempt = createAttempt(dependencies, customerRef, bets);
      notes.add(storage, attempt);
      // Should the app end meanwhile, the customer finds their bets as they were.
      setPersistedState(storage, store.getState());
      await Promise.race([follow(dependencies, attempt, atPress), pause(LONGEST_WAIT_IN_MS)]);
      if (!betslip.isPlacing(store.getState())) return;
      awaitOutcome(dependencies, attempt);
      betslip.letGo(dependencies);
      store.dispatch(alertActions.showAlert(buildUnansweredBetDialog()));
    },
    /** The app has ended, or the customer has gone, before they knew what became of their bets. */
    followEarlierBets(dependencies: Dependencies, customerId: string) {
      for (const attempt of notes.listOf(dependencies.storage, customerId)) {
        awaitOutcome(dependencies, attempt);
        if (followed.get(dependencies.store)?.has(attempt.customerRef)) continue;
        void follow(dependencies, attempt, afterReturn);
      }
    },
  };
}
