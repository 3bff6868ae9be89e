import { type ChallengeResult, CorePxChallengeResult, CorePxEvents } from '../challengeResult';
import type { PxEventListener } from '../corePx';
import { captchaModal } from './captchaModal';
import { type ChallengeDescription, Domains } from './challengeDescription';
import { loadScript } from '#/shell/webPages/loadScript';
import { pxGlobals } from './pxGlobals';

const Errors = { INVALID_RESPONSE: 'Invalid response from PerimeterX' } as const;

type HeaderGetter = (url: string) => Promise<Record<string, string>>;

/** Tells the client script what it is asked for; the promise is whether the captcha was passed. */
function setWindowProperties(description: ChallengeDescription): Promise<boolean> {
  const { appId, jsClientSrc, firstPartyEnabled, uuid, hostUrl, vid } = description;
  const isOnDeveloperMachine = location.hostname === Domains.LOCALHOST;
  return new Promise((resolve) => {
    Object.assign(pxGlobals, {
      _pxAppId: appId,
      _pxJsClientSrc: isOnDeveloperMachine ? new URL(jsClientSrc, `https://${Domains.QUORVEL}`).href : jsClientSrc,
      _pxFirstPartyEnabled: firstPartyEnabled,
      _pxVid: vid || null,
      _pxUuid: uuid,
      _pxHostUrl: hostUrl,
      _isPxActive: true,
      _pxOnCaptchaSuccess: (isPassed: unknown) => resolve(isPassed === true),
    });
  });
}

/** One showing of the challenge. After a failed one the captcha is still open, and only its outcome is awaited anew. */
export function pxChallengeFactory(
  getHeaders: HeaderGetter,
  getListeners: () => readonly PxEventListener[],
  isFirstChallenge: boolean,
) {
  const tell = (name: string) => {
    for (const listener of getListeners()) listener({ name });
  };

  const close = () => {
    captchaModal.unmount();
    tell(CorePxEvents.closed);
  };
  const fail = (error: unknown): ChallengeResult => {
    tell(CorePxEvents.fail);
    return { type: CorePxChallengeResult.Unsuccessful, error };
  };

  return async (description: ChallengeDescription): Promise<ChallengeResult> => {
    const isPassed = setWindowProperties(description);
    if (isFirstChallenge) {
      tell(CorePxEvents.requested);
      captchaModal.render();
      try {
        await loadScript(description.blockScript);
      } catch (error) {
        // Nothing will ever draw the captcha: the customer gets the page back, and the caller its refusal.
        console.error(error);
        close();
        return { type: CorePxChallengeResult.NonPxError };
      }
    }
    if (!(await isPassed)) return fail(Errors.INVALID_RESPONSE);
    try {
      tell(CorePxEvents.success);
      close();
      return { type: CorePxChallengeResult.Successful, newHeaders: await getHeaders('') };
    } catch (error) {
      return fail(error);
    }
  };
}
