import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import {
  getAuthTokenStatus,
  getCurrentProduct,
  getLoginStatus,
  getUserId,
  isCustomerAwaited,
  isLoggedIn,
  isLoggedOut,
} from '#/config/session/sessionSelectors';
import { answerInTime } from '#/shell/bridge/answerInTime';
import { QVAppStateStatus } from '#/navigation/model/appStateSlice';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { until } from '#/store/core/until';
import { setServerTime as setServerTimeAction } from '#/store/session/sessionActions';
import { type AccountBridge, getAccountWrapper } from '../bridge/account';
import { getXSellAppDomain } from '../bridge/appDomain';
import type { SessionHint } from '../bridge/sessionRecords';
import { updateGeolocationConfigThunk } from '../geolocation/geolocationThunks';
import type { AccountManager, Session, UserDetails } from '../model/managerTypes';
import { accountActions } from '../model/accountSlice';
import { hasUserIdAgainstSession } from '../model/userSelectors';
import { createSessionSubscription } from './createSessionSubscription';
import { createUMLoginTracker } from './createUMLoginTracker';
import { createSecretStorage, type SecretStorage } from './secretStorage';
import { logUMDataResponse } from './sessionLog';
import { sessionStorageHandler, TokenName } from './sessionStorageHandler';
import { createUserSession, type UserSessionSurroundings } from './userSession';

interface Surroundings extends UserSessionSurroundings, Pick<Dependencies, 'region'> {
  account?: AccountBridge;
  secrets?: SecretStorage;
}

/** Pages and requests wait while the account module looks for a session, or whether one is still good. */
const LONGEST_WAIT_IN_MS = 5_000;
/** So long a customer of last time isn't asked to log in. */
const LONGEST_SEARCH_IN_MS = 30_000;

const report = (what: string) => (error: unknown) => {
  console.error(`${what}:`, error instanceof Error ? error.message : '');
};

/** Runs them all, whatever one of them meets: the customer is logged out in the end. */
function runEach(steps: readonly (() => void)[]) {
  for (const step of steps) {
    try {
      step();
    } catch (error) {
      report('A step at the end of the session failed')(error);
    }
  }
}

/**
 * The app's one owner of the customer's session. The shell's account module makes and ends sessions; this mirrors them
 * into the store and runs what a beginning and an end entail.
 */
export function createAccountManager({
  region,
  account = getAccountWrapper(),
  secrets = createSecretStorage(),
  ...surroundings
}: Surroundings): AccountManager {
  const { store, featureFlags, storage, analytics } = surroundings;
  const { dispatch, getState } = store;
  const sessionStorage = sessionStorageHandler(storage, secrets);
  const answers = logUMDataResponse(analytics, true, featureFlags.get(Flag.FERNOS_NEW_SERVER_TIME));
  /** While it says yes, the next session is a customer's log-in and not the renewal of a known session. */
  const loginTracker = createUMLoginTracker(true);
  const subscription = createSessionSubscription(account, adopt);
  const { onUserSessionStart, onUserSessionEnd } = createUserSession(surroundings, updateServerTime);

  /** The last session seen. Whoever has waited compares: an answer for another one comes too late. */
  let lastSession: Session | undefined;
  /** The session whose customer the store knows, or is about to. */
  let userSessionId: string | undefined;
  /** The login token on the device is that of whoever is logged in: the module has named it. */
  let hasLoginToken = false;
  /** Settles once the last session lies in the store. */
  let isStored: Promise<void> = Promise.resolve();
  let endedSessions = 0;
  let runningCheck: Promise<unknown> | undefined;
  /** The app is in the background, or another region's manager has taken over. */
  let isPaused = false;

  function setServerTime(deltaTInSeconds: number | undefined) {
    if (!featureFlags.get(Flag.FERNOS_NEW_SERVER_TIME)) return;
    if (deltaTInSeconds == null) answers.deltaT();
    else if (Number.isFinite(deltaTInSeconds)) {
      dispatch(setServerTimeAction(new Date(Date.now() + deltaTInSeconds * 1000).toUTCString()));
    }
  }

  function updateServerTime() {
    account.getDeltaTAsync().then(setServerTime, report('The server time is unknown'));
  }

  async function getSessionDetails(hint: SessionHint): Promise<Session | undefined> {
    isPaused = false;
    await subscription.set();
    const loginToken = typeof hint === 'string' ? undefined : hint.loginToken;
    if (loginToken) dispatch(accountActions.setLoginToken(loginToken));
    const session = await account.getSessionAsync(hint);
    answers.session(session);
    return session;
  }

  function setLoginToken(loginToken?: string) {
    hasLoginToken = Boolean(loginToken);
    sessionStorage.setLoginToken(loginToken);
    dispatch(accountActions.setLoginToken(loginToken));
  }

  async function setSession(session: Session) {
    const loginToken = await account.getLoginTokenAsync().catch(report('The login token is unknown'));
    const priorSession = await account.getPriorSession().catch(report('The time of the prior session is unknown'));
    if (session !== lastSession) return;
    if (loginToken) setLoginToken(loginToken);
    sessionStorage.setSessionValues(session);
    sessionStorage.setSessionRegion(region);
    const priorSessionTime = priorSession?.created.toISOString();
    dispatch(accountActions.setSessionDetails({ ...session, created: session.created ?? null, priorSessionTime }));
  }

  async function getUser(): Promise<UserDetails> {
    const user = await account.getUserAsync();
    if (!user) throw new Error('The account module knows no customer.');
    return user;
  }

  /** The log-in itself: who the customer is, and all that begins with them. */
  async function beginUserSession(session: Session) {
    const endedBefore = endedSessions;
    const isOver = () => endedSessions !== endedBefore;
    loginTracker.set(false);
    userSessionId = session.sessionId;
    const user = await askUntilAnswered(getUser, () => !isOver() && !isPaused);
    if (isOver()) return;
    if (!user) return loginTracker.reset();
    // With the last customer's token the next start would open their account.
    if (!hasLoginToken && user.userId !== getState().session.lastCustomerId) setLoginToken();
    dispatch(accountActions.setUserDetails(user));
    // The token may have been renewed while the customer's details were on their way.
    await onUserSessionStart(user, lastSession ?? session, isOver);
  }

  /**
   * On the shell's own pages one customer may log out and another one in, and the app hears of no end between their
   * sessions. Nothing of the first may stay, unless it is they who have logged in again.
   */
  async function leaveOtherCustomer({ sessionId }: Session) {
    const isOther = () => userSessionId !== undefined && userSessionId !== sessionId;
    if (!isOther()) return;
    const user = await getUser().catch(report('The customer’s details are unknown'));
    if (lastSession?.sessionId !== sessionId || !isOther()) return;
    if (user && user.userId === getUserId(getState())) {
      userSessionId = sessionId;
      return;
    }
    // Whoever isn't named may turn out to be the customer the store knows, and keeps their login token until then.
    if (user || !getUserId(getState())) sessionStorage.clear();
    runEach([analytics.userLoggedOut, () => onUserSessionEnd(SessionEndedReason.SILENT)]);
    forgetCustomer();
    dispatch(accountActions.setLoggingIn());
  }

  function forgetCustomer() {
    endedSessions += 1;
    userSessionId = undefined;
    hasLoginToken = false;
    dispatch(accountActions.logout());
    loginTracker.reset();
  }

  async function onSessionChange(session: Session | undefined) {
    if (session?.token === lastSession?.token) return;
    lastSession = session;
    if (!session) {
      const { MANUAL_LOG_OUT, SESSION_TIMEOUT } = SessionEndedReason;
      return clearSession(account.hasLoggedOutElsewhere() ? MANUAL_LOG_OUT : SESSION_TIMEOUT);
    }
    isStored = leaveOtherCustomer(session).then(() => setSession(session));
    await isStored;
    if (session === lastSession && loginTracker.get()) await beginUserSession(session);
    if (session === lastSession) dispatch(updateGeolocationConfigThunk(session));
  }

  /** Takes over what the account module says; nobody waits for all that a new session entails. */
  function adopt(session: Session | undefined) {
    onSessionChange(session).catch(report('A change of the session was not followed to its end'));
  }

  /** Asks the module, and resolves once its answer lies in the store. */
  async function synchronise(hint: SessionHint): Promise<Session | undefined> {
    const before = { lastSession, endedSessions };
    const session = await getSessionDetails(hint);
    // What the module has told meanwhile is newer than this answer: a session that ended isn't brought back by it.
    if (lastSession === before.lastSession && endedSessions === before.endedSessions) adopt(session);
    await isStored;
    return lastSession;
  }

  /** The customer of the last start is logged in again, if their session can be renewed. */
  async function findSession() {
    const loginToken = await sessionStorage.getLoginToken();
    if (await synchronise(loginToken ? { loginToken } : 'Silent')) return;
    sessionStorage.clear();
    dispatch(accountActions.logout());
  }

  /** After a 401. The session ends only when the module then says that it has gone. */
  async function checkSession() {
    if (isLoggedOut(getState())) return;
    dispatch(accountActions.setSessionChecked(false));
    runningCheck ??= answerInTime(
      account.checkValidSession().catch(report('The session could not be checked')),
      LONGEST_WAIT_IN_MS,
    )
      // The module may have renewed the session: with the old token the waiting requests would be refused again.
      .then(() => isStored)
      .finally(() => {
        runningCheck = undefined;
        // Requests wait for the end of the check, also when it brought nothing new.
        if (getAuthTokenStatus(getState()) === 'CHECKING') dispatch(accountActions.setSessionChecked(true));
      });
    await runningCheck;
  }

  async function clearSession(reason: SessionEndedReason) {
    if (reason === SessionEndedReason.UNAUTHORIZED_REQUEST) return checkSession();
    lastSession = undefined;
    runEach([analytics.userLoggedOut, subscription.cancel, sessionStorage.clear, () => onUserSessionEnd(reason)]);
    const isCleared = account.clearSession().then(
      () => true,
      (error: unknown) => {
        report('The account module did not end the session')(error);
        return false;
      },
    );
    forgetCustomer();
    // The next log-in may begin on any of the shell's pages. A module that still has the old session isn't listened to.
    if ((await isCleared) && !isPaused) await subscription.set();
  }

  async function findFirstSession() {
    const hadCustomer = storage.getItem(TokenName.SportsbookSessionRegion) !== '';
    const goOnWithout = () => {
      if (getLoginStatus(getState()) !== 'INITIALISING') return;
      dispatch(accountActions.setLoggedOut({ isCustomerAwaited: hadCustomer }));
    };
    setTimeout(() => {
      if (isCustomerAwaited(getState())) dispatch(accountActions.setLoggedOut({ isCustomerAwaited: false }));
    }, LONGEST_SEARCH_IN_MS);
    // A session that is found later is taken over all the same.
    const timer = setTimeout(goOnWithout, LONGEST_WAIT_IN_MS);
    try {
      await findSession();
    } catch (error) {
      if (!lastSession) {
        goOnWithout();
        // Whoever leaves meanwhile is looked for when they are back.
        const isInFront = () => until(store, ({ appState }) => appState.status === QVAppStateStatus.ACTIVE);
        void askUntilAnswered(
          () => isInFront().then(findSession),
          () => !lastSession && endedSessions === 0,
        );
      }
      throw error;
    } finally {
      clearTimeout(timer);
    }
  }
  let firstSearch: Promise<void> | undefined;

  return {
    // Begins before anything is drawn; the first screen follows the same search.
    getSessionOnInitialLoad: () => (firstSearch ??= findFirstSession()),

    async resumeSession() {
      if (lastSession) await account.checkValidSession().catch(report('The session could not be checked'));
      const session = await synchronise('Silent');
      // The customer's details were missing when the session began.
      if (session && loginTracker.get() && !hasUserIdAgainstSession(getState())) {
        beginUserSession(session).catch(report('The log-in was not followed to its end'));
      }
    },

    pauseSession() {
      isPaused = true;
      subscription.cancel();
    },

    extendSession() {
      if (!isLoggedIn(getState())) return;
      const domain = getXSellAppDomain(region, getCurrentProduct(getState()));
      account.keepAlive(domain).catch(report('The session was not extended'));
    },

    getSession: (mode = 'Normal') => synchronise(mode),
    clearSession,
    updateServerTime,
  };
}
