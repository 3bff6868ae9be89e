import { filter, firstValueFrom, map, Subject } from 'rxjs';
import type { AppStorage } from '#/config/storage/storageTypes';
import { isWeb } from '#/config/platform/platformChecks';
import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { answerInTime } from '#/shell/bridge/answerInTime';
import type { NativeSession } from '#/shell/coreModules/accountModule';
import { otherTabs } from '#/shell/webPages/otherTabs';
import type { UserDetails } from '../model/managerTypes';
import { WVMessageType } from '../webViews/messages/webViewMessages';
import type { AccountBridge } from './account';
import { parseSession } from './sessionRecords';

/** Empty when nobody is logged in. */
interface SiteSession {
  session?: NativeSession;
  user?: UserDetails;
}

const LONGEST_VISIT_IN_MS = 30_000;
/** Whoever waits for the session may ask again by then: the first question may be lost, or its answer only late. */
const LONGEST_WAIT_IN_MS = 3_000;

let site = '';
let storage: Pick<AppStorage, 'getItem' | 'setItem'> | undefined;

export function connectAccountSite(address: string, store: typeof storage) {
  site = address;
  storage = store;
}

/**
 * The session that a customer of this browser has ended. The site may not know yet, and the browser be closed before it
 * does: then sessions are told apart by their beginning, which is no secret. Browsers differ in which times they can read,
 * so it is kept as the site writes it.
 */
const endedSession = {
  id: undefined as string | undefined,
  is: ({ sessionId, created }: NativeSession) =>
    endedSession.id
      ? sessionId === endedSession.id
      : Boolean(created) && storage?.getItem('account/endedSession') === JSON.stringify(created),
  keep({ sessionId, created }: NativeSession) {
    endedSession.id = sessionId;
    // A site that doesn't say when it began must not keep the customer from logging out.
    if (created) storage?.setItem('account/endedSession', JSON.stringify(created));
  },
};

/**
 * In a browser the account site keeps the session. Its pages run in frames and tell of each change. Two of them show
 * nothing: the app asks one for the session, and has the other end it.
 */
function createSiteAccount(): Partial<AccountBridge> {
  /** The page that has told of the session. */
  const news$ = new Subject<MessageEventSource | null>();
  let current: SiteSession = {};
  let isEndingSession = false;
  let hasLoggedOutElsewhere = false;
  /** Pages that were only asked: what they say is no news to the other tabs. */
  const asked = new WeakSet<object>();

  window.addEventListener('message', ({ origin, source, data }: MessageEvent) => {
    if (!site || origin !== new URL(site).origin || data?.type !== WVMessageType.SESSION_CHANGED) return;
    const { session, user } = (data.payload ?? {}) as { session?: NativeSession | null; user?: UserDetails | null };
    const told: SiteSession = { session: session ?? undefined, user: user ?? undefined };
    const formerToken = current.session?.token;
    const hasEnded = told.session !== undefined && endedSession.is(told.session);
    current = hasEnded ? {} : told;
    if (current.session) hasLoggedOutElsewhere = false;
    const isNew = current.session && current.session.token !== formerToken;
    if (isNew && source && !asked.has(source)) otherTabs?.tell('logged in');
    news$.next(source);
    if (hasEnded) void endSessionOnSite();
  });

  /** Without a network the site hears of it later, unless the next customer has logged in by then. */
  async function endSessionOnSite() {
    if (isEndingSession) return;
    isEndingSession = true;
    await askUntilAnswered(
      () => visit('/logout'),
      () => !current.session,
    );
    isEndingSession = false;
  }
  otherTabs?.hear('logged out', () => {
    hasLoggedOutElsewhere = true;
    endedSession.id = current.session?.sessionId;
    current = {};
    news$.next(null);
  });

  otherTabs?.hear('logged in', () => void askForSession().catch(() => undefined));

  /** Fails when the site doesn't answer: what was known of the session then still holds. A late answer counts, too. */
  async function askForSession() {
    const news = firstValueFrom(news$.pipe(map(() => true)));
    visit('/sso-auth').catch(() => undefined);
    if (!(await answerInTime(news, LONGEST_WAIT_IN_MS))) throw new Error('The account site does not answer');
  }

  async function visit(page: string) {
    const formerToken = current.session?.token;
    const frame = document.createElement('iframe');
    frame.hidden = true;
    frame.src = site + page;
    // Whoever has logged in meanwhile, the page would tell of the time before.
    const isOver = (source: MessageEventSource | null) =>
      source === frame.contentWindow || current.session?.token !== formerToken;
    const answer = firstValueFrom(
      news$.pipe(
        filter(isOver),
        map(() => true),
      ),
    );
    document.body.append(frame);
    if (frame.contentWindow) asked.add(frame.contentWindow);
    const isAnswered = await answerInTime(answer, LONGEST_VISIT_IN_MS);
    frame.remove();
    if (!isAnswered) throw new Error('The account site does not answer');
  }

  return {
    async getSessionAsync() {
      // The customer may have logged in on another tab of the browser.
      if (!current.session) await askForSession();
      return parseSession(current.session);
    },
    getUserAsync: async () => current.user,
    subscribeSession: async (listener) => {
      const subscription = news$.subscribe(() => listener(parseSession(current.session)));
      return () => subscription.unsubscribe();
    },
    async checkValidSession() {
      await askForSession();
      return current.session !== undefined;
    },
    hasLoggedOutElsewhere: () => hasLoggedOutElsewhere,
    async clearSession() {
      // It has ended on the site or another tab already, where the next customer may have logged in by now.
      if (!current.session) return;
      endedSession.keep(current.session);
      current = {};
      otherTabs?.tell('logged out');
      void endSessionOnSite();
    },
  };
}

/** The phone in the browser has a shell that does this work; a script without a page has nothing to draw frames in. */
export const siteAccount = isWeb && 'document' in globalThis ? createSiteAccount() : {};
