/** What the bot-defence script of the page reads and calls; it knows these names. */
interface PxGlobals {
  _pxAppId?: string;
  _pxJsClientSrc?: string;
  _pxFirstPartyEnabled?: unknown;
  _pxVid?: string | null;
  _pxUuid?: unknown;
  _pxHostUrl?: unknown;
  _isPxActive?: boolean;
  _pxOnCaptchaSuccess?: (isPassed: unknown) => void;
  /** Of a page that hosts the sportsbook. */
  QV?: { CONFIG?: { app?: string } };
}

export const pxGlobals = globalThis as PxGlobals;
