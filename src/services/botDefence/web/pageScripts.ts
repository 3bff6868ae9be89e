import { pxGlobals } from './pxGlobals';

/** Resolves once the script has run. */
export function injectJsScript(address: string): Promise<void> {
  const script = document.createElement('script');
  script.src = address;
  script.async = true;
  return new Promise((resolve, reject) => {
    script.addEventListener('load', () => resolve());
    script.addEventListener('error', () => reject(new Error(`The script ${address} could not be loaded`)));
    document.head.append(script);
  });
}

/** Starts the client script for the application. */
export function loadPxScript(appId: string, scriptPath: string): Promise<void> {
  pxGlobals._pxAppId = appId;
  return injectJsScript(`${scriptPath}/${appId}/init.js`);
}
