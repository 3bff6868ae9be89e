import { loadScript } from '#/shell/webPages/loadScript';
import { pxGlobals } from './pxGlobals';

/** Starts the client script for the application. */
export function loadPxScript(appId: string, scriptPath: string): Promise<void> {
  pxGlobals._pxAppId = appId;
  return loadScript(`${scriptPath}/${appId}/init.js`);
}
