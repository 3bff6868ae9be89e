/*
 * Builds the failure that a refusing service would cause and sends it through the real interceptor
 * code, so the captcha, its repeats and its events behave as usual.
 */
import { AxiosError, AxiosHeaders, type InternalAxiosRequestConfig } from 'axios';
import { ApiErrorCodes } from '../../../http/apiErrorCodes';
import type { PageBotDefence } from '../corePxHandler';
import { interceptResponseHandler } from '../interceptor';
import { DebugMessages } from './debugTexts';

/** A client that can't send: a passed challenge, too, ends with a failure. */
const idleClient = { request: () => Promise.reject(new Error('A simulated request is never sent')) };

/** Shows the challenge as if a service had refused a request. */
export async function runSimulatedChallenge(
  module: Pick<PageBotDefence, 'handleFailedRequest'>,
  appId: string,
  emit: (message: string) => void,
) {
  const config: InternalAxiosRequestConfig = { url: 'url', method: 'get', headers: new AxiosHeaders() };
  // Has the six fields that isPxResponse looks for. The relative addresses resolve to the page's
  // own origin, so isTrustedScript accepts them.
  const data = {
    appId,
    jsClientSrc: 'jsClientSrc',
    firstPartyEnabled: true,
    uuid: 'uuid',
    hostUrl: 'hostUrl',
    blockScript: `/${appId}/init.js`,
  };
  const response = { status: ApiErrorCodes.FORBIDDEN, statusText: 'Px Challenge', headers: {}, data, config };
  const failure = new AxiosError('Px Challenge', undefined, config, undefined, response);
  try {
    await interceptResponseHandler(module.handleFailedRequest, failure, idleClient, true);
  } catch {
    // Reached after a pass, because the idle client rejects the repeat, and also when the captcha
    // script can't be loaded.
    emit(DebugMessages.PxChallengeComplete);
  }
}
