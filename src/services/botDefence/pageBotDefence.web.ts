import { isLocalHostWeb, isWeb } from '#/config/platform/platformChecks';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { ICorePxJs } from './contractKeys';
import { corePxHandler } from './web/corePxHandler';
import { untilPassed } from './web/interceptor';

function createPageBotDefence() {
  const handler = corePxHandler(CoreIoC);
  return { ...handler, handleFailedRequest: untilPassed(handler.handleFailedRequest) };
}

/** The phone in the browser has a shell that does this work; a script without a page has nothing to run challenges in. */
export const pageBotDefence = isWeb && 'document' in globalThis ? createPageBotDefence() : undefined;

/** It runs for as long as the page does. A developer gets buttons to try it with at "/?pxDebug". */
export function startPageBotDefence() {
  if (!pageBotDefence || CoreIoC.resolve(ICorePxJs)) return;
  const isDebugging = isLocalHostWeb && new URLSearchParams(location.search).has('pxDebug');
  pageBotDefence.initialize(isDebugging).catch((error: unknown) => console.error(error));
}
