import axios, { type AxiosInstance } from 'axios';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { safeNativeEventEmitter } from '#/shell/bridge/safeNativeEventEmitter';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { corePxModule, type CorePxNativeModule } from '#/shell/coreModules/corePxModule';
import { ApiErrorCodes } from '../http/apiErrorCodes';
import { addPxRequestHeaders } from './addPxRequestHeaders';
import { type ChallengeResult, CorePxChallengeResult } from './challengeResult';
import { ICorePx } from './contractKeys';
import { pageBotDefence } from './pageBotDefence';
import { type PxEvent, toPxEvent } from './pxEvents';
import { createPxListeners } from './pxListeners';
import { canBeRepeated, repeatRequest } from './repeatRequest';

/** The text that the shell gets for any answer body. */
function convertToString(value: unknown): string {
  if (value == null) return '';
  return typeof value === 'object' ? JSON.stringify(value) : String(value);
}

export type PxEventListener = (event: PxEvent) => void;

/** Bot defence as the rest of the app uses it; the shell does the work. */
export interface BotDefence {
  initialize(isDebugging?: boolean, options?: object): Promise<unknown>;
  getVid(): Promise<string | undefined>;
  getRequestHeaders(url: string): Promise<Record<string, string>>;
  handleFailedRequest(body: unknown, status: number, url: string): Promise<ChallengeResult>;
  setUserId(userId: string): Promise<void>;
  /** For HTTP clients other than the app's own, which runs its challenges itself. */
  applyPxInterceptor(client: AxiosInstance): void;
  /** Returns what removes the listener. */
  addEventListener(listener: PxEventListener): () => void;
}

const NO_OPTIONS = { mappings: [], startWith: '', fallback: '' };

/** A shell without the module takes no request for a bot's: no headers, and every refusal is the service's own. */
export function createCorePx(shell: CorePxNativeModule | undefined): BotDefence {
  const listeners = createPxListeners();
  safeNativeEventEmitter(shell).addListener<PxEvent>('px-native-event', (event) => {
    for (const listener of listeners.get()) listener(toPxEvent(event));
  });

  const module: BotDefence = {
    async initialize(isDebugging = false, options = NO_OPTIONS) {
      registerCorePx(createCorePx(shell));
      return isIOSDevice ? shell?.initialize(isDebugging) : shell?.initialize(isDebugging, options);
    },
    getVid: async () => (await shell?.getVid()) ?? undefined,
    getRequestHeaders: async (url) => (await shell?.getRequestHeaders(url)) ?? {},
    handleFailedRequest: async (body, status, url) =>
      (await shell?.handleFailedRequest(convertToString(body), status, url)) ?? {
        type: CorePxChallengeResult.NonPxError,
      },
    setUserId: async (userId) => shell?.setUserId(userId),
    applyPxInterceptor(client) {
      client.interceptors.request.use((request) => addPxRequestHeaders(request, module.getRequestHeaders));
      client.interceptors.response.use(undefined, async (failure: unknown) => {
        if (!axios.isAxiosError(failure) || failure.response?.status !== ApiErrorCodes.FORBIDDEN) throw failure;
        const { data, config } = failure.response;
        if (!canBeRepeated(config)) throw failure;
        const result = await module.handleFailedRequest(data, ApiErrorCodes.FORBIDDEN, config.url ?? '');
        if (result.type !== CorePxChallengeResult.Successful) throw failure;
        return repeatRequest(client, config, result);
      });
    },
    addEventListener: listeners.add,
  };
  return module;
}

/** The shell's, or in a page without one the page's own. */
export const CorePx: BotDefence = { ...createCorePx(corePxModule()), ...pageBotDefence };

/** The first to register stays. */
export function registerCorePx(module: BotDefence = CorePx) {
  try {
    CoreIoC.register(ICorePx, module);
  } catch {
    // Another start of the app has registered it.
  }
}

export const resolveCorePx = () => CoreIoC.resolve<BotDefence>(ICorePx);

/** The headers that the shell would send now. */
export const getPxHeaders = () => CorePx.getRequestHeaders('');
