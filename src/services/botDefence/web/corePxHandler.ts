/*
 * Joins the parts of web bot defence into one module and registers it in the container. Startup
 * loads the client script; the interceptors add headers to outgoing requests and pass refusals to
 * handleFailedRequest. That function runs one challenge at a time, while refusals arriving
 * meanwhile wait in the page's queue for the same result.
 */
import type { AxiosInstance } from 'axios';
import { ApiErrorCodes } from '../../http/apiErrorCodes';
import { addPxRequestHeaders } from '../addPxRequestHeaders';
import { type ChallengeResult, CorePxChallengeResult } from '../challengeResult';
import { ICorePxJs } from '../contractKeys';
import type { BotDefence } from '../corePx';
import { createPxListeners } from '../pxListeners';
import { isPxResponse, isTrustedScript } from './challengeDescription';
import { getRequestHeaders } from './contextCookies';
import { interceptResponse } from './interceptor';
import { pxChallengeFactory } from './pxChallengeFactory';
import { PxResponseQueue } from './PxResponseQueue';
import { type Container, MissingCoreConfig, startup } from './startup';

/** Bot defence of the web build, whose page runs the challenges itself. Who the visitor is, only a shell knows. */
export interface PageBotDefence extends Omit<BotDefence, 'getVid' | 'setUserId' | 'applyPxInterceptor'> {
  initialize(isDebugging?: boolean, options?: { coreIoCKey?: string }): Promise<void>;
  applyPxInterceptor(client: AxiosInstance, retry?: boolean): void;
}

export function corePxHandler(container: Container): PageBotDefence {
  const listeners = createPxListeners();
  // Whether the next challenge must open the captcha. It stays false after a failed one, whose
  // captcha is still on the page.
  let isFirstChallenge = true;

  async function handleFailedRequest(body: unknown, status: number): Promise<ChallengeResult> {
    // The factory takes the flag by value, so it is called before the flag is lowered below;
    // otherwise the captcha would never be rendered.
    const run = pxChallengeFactory(getRequestHeaders, listeners.get, isFirstChallenge);
    const isChallenge =
      status === ApiErrorCodes.FORBIDDEN &&
      isPxResponse(body) &&
      isTrustedScript(body.jsClientSrc) &&
      isTrustedScript(body.blockScript);
    if (!isChallenge) return { type: CorePxChallengeResult.NonPxError };

    const queue = PxResponseQueue.getInstance();
    // Nothing is awaited between this check and startChallenge, so two refusals can't both open a
    // captcha.
    if (queue.isChallengeInProgress()) return queue.add();
    isFirstChallenge = false;
    queue.startChallenge();
    const result = await run(body);
    // Who waits goes on waiting: the challenge is shown again at once.
    if (result.type !== CorePxChallengeResult.Unsuccessful) {
      queue.flush(result);
      isFirstChallenge = true;
    }
    // Needed after a failure too: the caller asks again at once, and with the flag still up it
    // would join the queue and wait for itself.
    queue.endChallenge();
    return result;
  }

  const module: PageBotDefence = {
    async initialize(isDebugging = false, { coreIoCKey = ICorePxJs } = {}) {
      if (isDebugging) {
        // Imported on demand, so the debug tools are loaded only when debugging is asked for.
        const { startCorePxDebug } = await import('./debug/startCorePxDebug');
        startCorePxDebug(module, container).catch((error: unknown) => console.error(error));
      }
      // A failed start doesn't stop the registration below. Missing core config passes silently;
      // other failures are logged.
      await startup(container)().catch((error: unknown) => {
        if (!(error instanceof MissingCoreConfig)) console.error('Failed to start PX:', error);
      });
      try {
        container.register(coreIoCKey, module);
      } catch {
        throw new Error('CorePx already initialized and registered. Please only call initialize once');
      }
    },
    getRequestHeaders,
    handleFailedRequest,
    applyPxInterceptor(client, retry = true) {
      client.interceptors.request.use((request) => addPxRequestHeaders(request, getRequestHeaders));
      // Successful answers pass untouched. Refused requests are repeated through this same client,
      // so they meet both interceptors again.
      client.interceptors.response.use(undefined, interceptResponse(handleFailedRequest, client, retry));
    },
    addEventListener: listeners.add,
  };
  return module;
}
