import { firstValueFrom, Subject } from 'rxjs';
import { isWeb } from '#/config/platform/platformChecks';
import { answerInTime } from '#/shell/bridge/answerInTime';
import type { NativeSession } from '#/shell/coreModules/accountModule';
import type { UserDetails } from '../model/managerTypes';
import { WVMessageType } from '../webViews/messages/webViewMessages';
import type { AccountBridge } from './account';
import { parseSession } from './sessionRecords';

/** Empty when nobody is logged in. */
interface SiteSession {
  session?: NativeSession;
  user?: UserDetails;
}

/** A site that is slow or away has no session to offer. */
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
  const changes$ = new Subject<SiteSession>();
  let current: SiteSession | undefined;

  window.addEventListener('message', ({ origin, data }: MessageEvent) => {
    if (!site || origin !== new URL(site).origin || data?.type !== WVMessageType.SESSION_CHANGED) return;
    current = (data.payload ?? {}) as SiteSession;
    changes$.next(current);
  });

  async function visit(page: string): Promise<SiteSession> {
    const frame = document.createElement('iframe');
    frame.hidden = true;
    frame.src = site + page;
    const answer = firstValueFrom(changes$);
    document.body.append(frame);
    current = (await answerInTime(answer, LONGEST_VISIT_IN_MS)) ?? {};
    frame.remove();
    return current;
  }

  return {
    getSessionAsync: async () => parseSession((current ?? (await visit('/sso-auth'))).session),
    getUserAsync: async () => current?.user,
    subscribeSession: async (listener) => {
      const subscription = changes$.subscribe(({ session }) => listener(parseSession(session)));
      return () => subscription.unsubscribe();
    },
    checkValidSession: async () => (await visit('/sso-auth')).session !== undefined,
    clearSession: async () => void (await visit('/logout')),
  };
}

/** The phone in the browser has a shell that does this work; a script without a page has nothing to draw frames in. */
export const siteAccount = isWeb && 'document' in globalThis ? createSiteAccount() : {};
