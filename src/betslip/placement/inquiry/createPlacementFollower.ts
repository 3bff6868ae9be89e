import { AppState } from 'react-native';
import { distinctUntilChanged, EMPTY, filter, merge, switchMap, take, timer } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { getSportsbookRegion, getUserId } from '#/config/session/sessionSelectors';
import type { StoredKey } from '#/config/storage/storageKeys';
import type { AppStorage } from '#/config/storage/storageTypes';
import { alertActions } from '#/navigation/model/alertSlice';
import { hasEnded, QVAppStateStatus } from '#/navigation/model/appStateSlice';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { pause } from '#/services/http/pause';
import { until } from '#/store/core/until';
import { findOutcome } from '#/store/inquiry/findOutcome';
import { afterReturn, atNextPress, atPress, type Inquiry, LONGEST_WAIT_IN_MS } from '#/store/inquiry/inquiry';
import { setPersistedState } from '#/store/preload/persistedState';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { betslipActions } from '../../model/betslipSlice';
import { createCustomerRef } from '../customerRef';
import type { WantedBets } from '../wantedBets';
import { type Attempt, createAttemptNotes, isRefused, type SentBets } from './attemptNotes';
import {
  createPlacementRequests,
  type PlacementDecision,
  type PlacementOutcome,
  type PlacementService,
} from './createPlacementRequests';
import { isAnyOutcomeOnScreen, isAnyPlacementOnScreen } from './isAnyPlacementOnScreen';
import { addSeenReceipts, readSeenReceipts } from './seenReceipts';
import { createUnansweredBetDialog, unansweredBetDialogId } from './unansweredBetDialogs';

/** So long an outcome stands there until its customer has surely noticed it. */
const GLANCE_IN_MS = 1_000;

/** What comes late is told to whoever is there to read it. A tab that is opened behind another starts as an active one. */
const canBeTold = (state: RootState) =>
  state.appState.status === QVAppStateStatus.ACTIVE &&
  AppState.currentState !== QVAppStateStatus.BACKGROUND &&
  !isAnyPlacementOnScreen(state);

/** What a betslip knows of its own bets. The app has two, each with a service and a receipt of its own. */
interface BetslipPlacement<Bets extends SentBets, Answer> extends PlacementService<Bets, Answer> {
  storageKey: StoredKey;
  isPlacing(state: RootState): boolean;
  /** Without an answer the customer goes on. */
  letGo(dependencies: Dependencies): void;
  tell(dependencies: Dependencies, bets: Bets, outcome: PlacementOutcome<Answer>, isLate: boolean): void;
}

/** Has the bets of one betslip placed, and finds out what has become of them whatever happens on the way. */
export function createPlacementFollower<Bets extends SentBets, Answer>(betslip: BetslipPlacement<Bets, Answer>) {
  const notes = createAttemptNotes<Bets>(betslip.storageKey);
  /** Who finds out about the attempts of each store, by reference: another press for the same bets takes over. */
  const followers = new WeakMap<object, Map<string, symbol>>();

  const listAttempts = ({ store, storage }: Dependencies) => notes.listOf(storage, String(getUserId(store.getState())));

  function createAttempt({ store }: Dependencies, customerRef: string, bets: Bets): Attempt<Bets> {
    const state = store.getState();
    return {
      customerRef,
      customerId: String(getUserId(state)),
      region: getSportsbookRegion(state),
      pressedAt: Date.now(),
      lastPressedAt: Date.now(),
      serverTimeOffset: getSessionServerTimeOffset(state) ?? 0,
      bets,
    };
  }

  /** A request that was turned away says nothing of the one that another press, or another tab, has sent since. */
  function findNote(
    storage: AppStorage,
    { customerRef, customerId, lastPressedAt }: Attempt<Bets>,
    { type }: PlacementOutcome<Answer>,
  ) {
    const note = notes.listOf(storage, customerId).find((attempt) => attempt.customerRef === customerRef);
    return type === 'Taken' || note?.lastPressedAt === lastPressedAt ? note : undefined;
  }

  const isNews = (storage: AppStorage, decision: PlacementDecision<Answer>) =>
    decision.type === 'Taken' &&
    betslip.listReceipts(decision.answer).some((receipt) => receipt && !readSeenReceipts(storage).includes(receipt));

  /** The service's answer waits with the note for whoever has the customer in front by then. */
  function keepDecision(dependencies: Dependencies, attempt: Attempt<Bets>, decision: PlacementDecision<Answer>) {
    const { store, storage } = dependencies;
    const note = findNote(storage, attempt, decision);
    // A taken bet stays taken, whatever a later press for it is told.
    if (note ? note.decision?.type === 'Taken' : !isNews(storage, decision)) return;
    notes.put(storage, { ...(note ?? attempt), decision });
    // Without a note they were told of a bet that looks the same, say from another device. This one was taken, too.
    if (note && !(attempt.customerRef in store.getState().betslip.unansweredBets)) return;
    awaitOutcome(dependencies, attempt);
    void follow(dependencies, attempt, afterReturn);
  }

  /** Should the app end before the customer has noticed the outcome, say in the background, it is told again. */
  function forgetOnceSeen(dependencies: Dependencies, attempt: Attempt<Bets>, outcome: PlacementOutcome<Answer>) {
    const { store, storage } = dependencies;
    // Before anything else happens: the same bets may be wanted once more as soon as the outcome is closed.
    const closed$ = store.observe(isAnyPlacementOnScreen).pipe(filter((isOnScreen) => !isOnScreen));
    const seen$ = store
      .observe(({ appState }) => appState.status === QVAppStateStatus.ACTIVE)
      .pipe(
        distinctUntilChanged(),
        switchMap((isInFront) => (isInFront ? merge(timer(GLANCE_IN_MS), closed$) : EMPTY)),
        take(1),
      );
    seen$.subscribe(() => {
      const note = findNote(storage, attempt, outcome);
      // The first press was answered after all, while the customer read that a later one was refused.
      if (note?.decision?.type === 'Taken' && outcome.type !== 'Taken') {
        awaitOutcome(dependencies, note);
        return void follow(dependencies, note, afterReturn);
      }
      if (note) notes.remove(storage, attempt.customerRef);
      if (outcome.type === 'Taken') addSeenReceipts(storage, betslip.listReceipts(outcome.answer));
      setPersistedState(storage, store.getState());
    });
  }

  /** Nothing of what is known, and told as soon as another outcome is closed. */
  function tellUnanswered(dependencies: Dependencies, { customerRef, bets }: Attempt<Bets>, news?: 'missing') {
    const { store } = dependencies;
    const note = listAttempts(dependencies).find((attempt) => attempt.customerRef === customerRef);
    const isUnanswered = customerRef in store.getState().betslip.unansweredBets && note?.decision?.type !== 'Taken';
    if (!isUnanswered || hasEnded(store.getState())) return;
    store.dispatch(alertActions.removeAlertId(unansweredBetDialogId(customerRef)));
    store.dispatch(alertActions.showAlert(createUnansweredBetDialog(customerRef, bets.wanted.title, news)));
  }

  /** Once: a hidden tab, or an app in the background, leaves it to whoever has the customer in front. */
  async function tellMissing(dependencies: Dependencies, attempt: Attempt<Bets>, isMissing: () => boolean) {
    const { store, storage } = dependencies;
    const isItsTurn = (state: RootState) => canBeTold(state) && String(getUserId(state)) === attempt.customerId;
    while (!isItsTurn(store.getState())) await until(store, isItsTurn);
    // They may have turned up while nobody looked.
    if (!isMissing()) return;
    const note = listAttempts(dependencies).find(({ customerRef }) => customerRef === attempt.customerRef);
    if (note?.lastPressedAt !== attempt.lastPressedAt || note.isToldMissing) return;
    notes.put(storage, { ...note, isToldMissing: true });
    tellUnanswered(dependencies, attempt, 'missing');
  }

  /** The window was rebuilt while they waited: nobody has told them yet. */
  async function tellAfterWait(dependencies: Dependencies, attempt: Attempt<Bets>) {
    const waitedInMs = Date.now() - attempt.lastPressedAt;
    if (waitedInMs < 0 || waitedInMs >= LONGEST_WAIT_IN_MS) return;
    await pause(LONGEST_WAIT_IN_MS - waitedInMs);
    tellUnanswered(dependencies, attempt);
  }

  /** Finds out what has become of the bets and tells their customer, whatever else they do by then. */
  async function follow(
    dependencies: Dependencies,
    attempt: Attempt<Bets>,
    start: Inquiry<never>,
    formerPressedAt?: number,
  ) {
    const { store } = dependencies;
    const { customerRef, customerId, lastPressedAt, bets } = attempt;
    const refs = followers.get(store) ?? new Map<string, symbol>();
    const follower = Symbol(customerRef);
    followers.set(store, refs.set(customerRef, follower));
    const isFollowing = () => refs.get(customerRef) === follower && !hasEnded(store.getState());
    const isNeeded = () => isFollowing() && String(getUserId(store.getState())) === customerId;

    const requests = createPlacementRequests(
      betslip,
      dependencies,
      attempt,
      () => listAttempts(dependencies),
      (decision) => keepDecision(dependencies, attempt, decision),
    );
    const isUnanswered = ({ betslip: { unansweredBets } }: RootState) => customerRef in unansweredBets;
    const presses = { pressedAt: lastPressedAt, formerPressedAt };
    let isAsking = true;
    const isMissing = () => isAsking && isFollowing();
    const outcome = await findOutcome(
      { ...presses, ...requests, isNeeded, tellMissing: () => void tellMissing(dependencies, attempt, isMissing) },
      start,
    );
    isAsking = false;
    const isItsTurn = (state: RootState) => (isUnanswered(state) ? canBeTold(state) : !isAnyOutcomeOnScreen(state));
    // Others may have waited for the same moment: each outcome is to be seen, and in one tab of the web site only.
    while (outcome && !isItsTurn(store.getState())) await until(store, isItsTurn);
    const isLate = isUnanswered(store.getState());
    if (!isFollowing()) return;
    refs.delete(customerRef);
    store.dispatch(alertActions.removeAlertId(unansweredBetDialogId(customerRef)));
    // Who has only been logged out is still to know what became of their bets.
    const isSameCustomer = String(getUserId(store.getState()) ?? customerId) === customerId;
    if (outcome && isSameCustomer) {
      try {
        betslip.tell(dependencies, bets, outcome, isLate);
      } catch (error) {
        // The bets may well be placed: they stay unanswered, and the next press or start finds out about them.
        return console.error('What has become of bets could not be told:', error);
      }
      forgetOnceSeen(dependencies, attempt, outcome);
    }
    store.dispatch(betslipActions.endAwaitingOutcome(customerRef));
  }

  /** The tab that has to tell it isn't looked at. Here, under the same reference, the bet would be refused once more. */
  const isRefusedInOtherTab = ({ store }: Dependencies, attempt: Attempt<Bets>) =>
    isRefused(attempt) && !(attempt.customerRef in store.getState().betslip.unansweredBets);

  /** Each state has a service of its own: another one would take the same bets once more. */
  const isSentFromHere = ({ store }: Dependencies, { region }: Attempt<Bets>) =>
    region === getSportsbookRegion(store.getState());

  /** What has been refused under a reference stays so: another press for the same bets needs a new one. */
  const canBeRepeated = (dependencies: Dependencies, attempt: Attempt<Bets>) =>
    attempt.decision?.type !== 'Refused' && isSentFromHere(dependencies, attempt);

  function awaitOutcome(dependencies: Dependencies, { customerRef, bets }: Attempt<Bets>) {
    const note = listAttempts(dependencies).find((attempt) => attempt.customerRef === customerRef);
    const key = note && canBeRepeated(dependencies, note) ? bets.wanted.key : undefined;
    dependencies.store.dispatch(betslipActions.awaitOutcome({ customerRef, key }));
  }

  /** Another tab of the web site may have told the customer: here the next press is for a new bet, too. */
  function forgetKnownBets(dependencies: Dependencies) {
    const { store } = dependencies;
    const refs = followers.get(store);
    const open = listAttempts(dependencies).map(({ customerRef }) => customerRef);
    for (const customerRef of Object.keys(store.getState().betslip.unansweredBets)) {
      if (open.includes(customerRef) || !refs?.delete(customerRef)) continue;
      store.dispatch(alertActions.removeAlertId(unansweredBetDialogId(customerRef)));
      store.dispatch(betslipActions.endAwaitingOutcome(customerRef));
    }
  }

  return {
    /**
     * What the service is to know the bets by. While nobody knows what has become of the same ones, they go under the
     * same reference: it takes them once, however often the customer presses. With another wager it is another bet:
     * `others` are the titles of those that the customer may have already.
     */
    findReference(dependencies: Dependencies, { key, names }: WantedBets) {
      const attempts = listAttempts(dependencies).filter((attempt) => !isRefusedInOtherTab(dependencies, attempt));
      const same = attempts.find((attempt) => attempt.bets.wanted.key === key && canBeRepeated(dependencies, attempt));
      if (same) {
        const { customerRef, bets, isToldMissing, decision } = same;
        // That they are missing isn't told again: who waited for news would wait for nothing.
        const news = isToldMissing && !decision ? 'missing' : 'unknown';
        const unansweredBetDialog = createUnansweredBetDialog(customerRef, bets.wanted.title, news);
        return { customerRef, isRepeat: true, others: [] as string[], unansweredBetDialog };
      }
      const others = attempts.filter(({ bets }) => bets.wanted.names.some((name) => names.includes(name)));
      return {
        customerRef: createCustomerRef(getUserId(dependencies.store.getState())),
        isRepeat: false,
        others: others.map(({ bets }) => bets.wanted.title),
      };
    },
    /** Has the bets placed. The customer waits for a while; without an answer they go on, and hear of it later. */
    async sendBets(dependencies: Dependencies, customerRef: string, bets: Bets) {
      const { store, storage } = dependencies;
      const earlier = listAttempts(dependencies).find((attempt) => attempt.customerRef === customerRef);
      const latest = createAttempt(dependencies, customerRef, bets);
      const attempt = { ...latest, pressedAt: earlier?.pressedAt ?? latest.pressedAt };
      notes.put(storage, attempt);
      // That the same bets were refused before is no news any more: it would be a reason to place them once more.
      for (const former of listAttempts(dependencies)) {
        const isSame = former.bets.wanted.key === bets.wanted.key && isSentFromHere(dependencies, former);
        if (isSame && isRefusedInOtherTab(dependencies, former)) notes.remove(storage, former.customerRef);
      }
      // Should the app end meanwhile, the customer finds their bets as they were.
      setPersistedState(storage, store.getState());
      store.dispatch(betslipActions.endAwaitingOutcome(customerRef));
      const followed = follow(dependencies, attempt, earlier ? atNextPress : atPress, earlier?.lastPressedAt);
      // The next customer doesn't wait for the answer.
      const isOver = until(store, (state) => !betslip.isPlacing(state));
      await Promise.race([followed, pause(LONGEST_WAIT_IN_MS), isOver]);
      if (!betslip.isPlacing(store.getState())) return;
      awaitOutcome(dependencies, attempt);
      betslip.letGo(dependencies);
      // Another tab may have told them while this one waited.
      forgetKnownBets(dependencies);
      tellUnanswered(dependencies, attempt);
    },
    /** Of the listed bets, those that stand there for a press without an answer. */
    findReceipts: (dependencies: Dependencies, listed: readonly MyBetDetails[]) =>
      listAttempts(dependencies).flatMap((attempt) => {
        const answer = isRefused(attempt) ? undefined : betslip.findInListedBets(attempt.bets, listed);
        return answer ? betslip.listReceipts(answer) : [];
      }),
    /** The app has ended, or the customer has gone, before they knew what became of their bets. */
    followEarlierBets(dependencies: Dependencies, customerId: string) {
      for (const attempt of notes.listOf(dependencies.storage, customerId)) {
        awaitOutcome(dependencies, attempt);
        void tellAfterWait(dependencies, attempt);
        if (followers.get(dependencies.store)?.has(attempt.customerRef)) continue;
        void follow(dependencies, attempt, afterReturn);
      }
    },
    forgetKnownBets,
  };
}
