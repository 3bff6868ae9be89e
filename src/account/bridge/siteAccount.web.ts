import { filter, firstValueFrom, map, Subject } from 'rxjs';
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

const LONGEST_VISIT_IN_MS = 3_000;

let site = '';

export function connectAccountSite(address: string) {
  site = address;
}

/**
 * In a browser the account site keeps the session. Its pages run in frames and tell of each change. Two of them show
 * nothing: the app asks one for the session, and has the other end it.
 */
function createSiteAccount(): Partial<AccountBridge> {
  /** The page that has told of the session. */
  const news$ = new Subject<MessageEventSource | null>();
  let current: SiteSession = {};
  /** Of the session that the customer has ended, which the site may not know yet. */
  let endedToken: string | undefined;
  let hasLoggedOutElsewhere = false;
  /** Pages that were only asked: what they say is no news to the other tabs. */
  const asked = new WeakSet<object>();

  window.addEventListener('message', ({ origin, source, data }: MessageEvent) => {
    if (!site || origin !== new URL(site).origin || data?.type !== WVMessageType.SESSION_CHANGED) return;
    const told = (data.payload ?? {}) as SiteSession;
    const formerToken = current.session?.token;
    current = told.session?.token === endedToken ? {} : told;
    if (current.session) hasLoggedOutElsewhere = false;
    const isNew = current.session && current.session.token !== formerToken;
    if (isNew && source && !asked.has(source)) otherTabs?.tell('logged in');
    news$.next(source);
  });

  function forgetSession() {
    endedToken = current.session?.token ?? endedToken;
    current = {};
  }
  otherTabs?.hear('logged out', () => {
    hasLoggedOutElsewhere = true;
    forgetSession();
    news$.next(null);
  });

  otherTabs?.hear('logged in', () => void visit('/sso-auth').catch(() => undefined));

  /** Fails when the site doesn't answer: what was known of the session then still holds. */
  async function visit(page: string) {
    const frame = document.createElement('iframe');
    frame.hidden = true;
    frame.src = site + page;
    const isOwnNews = (source: MessageEventSource | null) => source === frame.contentWindow;
    const answer = firstValueFrom(
      news$.pipe(
        filter(isOwnNews),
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
      if (!current.session) await visit('/sso-auth');
      return parseSession(current.session);
    },
    getUserAsync: async () => current.user,
    subscribeSession: async (listener) => {
      const subscription = news$.subscribe(() => listener(parseSession(current.session)));
      return () => subscription.unsubscribe();
    },
    async checkValidSession() {
      await visit('/sso-auth');
      return current.session !== undefined;
    },
    hasLoggedOutElsewhere: () => hasLoggedOutElsewhere,
    async clearSession() {
      // It has ended on the site or another tab already, where the next customer may have logged in by now.
      if (!current.session) return;
      forgetSession();
      otherTabs?.tell('logged out');
      // Without a network the site hears of it later, unless the next customer has logged in by then.
      void askUntilAnswered(
        () => visit('/logout'),
        () => !current.session,
      );
    },
  };
}

/** The phone in the browser has a shell that does this work; a script without a page has nothing to draw frames in. */
export const siteAccount = isWeb && 'document' in globalThis ? createSiteAccount() : {};
