import type { Analytics } from '#/analytics/analyticsTypes';
import type { AppStore } from '#/store/storeTypes';
import type { HttpErrorRecord } from '../http/answers';
import { setInPxBlock } from './blockState';
import { type ChallengeResult, CorePxChallengeResult } from './challengeResult';
import { type BotDefence, CorePx } from './corePx';
import { eventCategory, PxAnalyticsEvent } from './pxAnalyticsEvent';
import { receivePxHeaders } from './pxHeadersSlice';

export type ChallengeAnalytics = Pick<Analytics, 'log'>;

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

function isCaptchaAnswer(body: unknown) {
  return isRecord(body) && (body.action === 'captcha' || ('appId' in body && 'blockScript' in body));
}

/**
 * Lets the shell deal with a refused request, which may show the customer a challenge, and keeps the headers that the
 * shell sends from then on.
 */
export function pxVerifyResponse(
  analytics: ChallengeAnalytics,
  getStore: () => Pick<AppStore, 'dispatch'>,
  botDefence: BotDefence = CorePx,
) {
  return async ({ response, config }: HttpErrorRecord): Promise<ChallengeResult> => {
    setInPxBlock(true);
    try {
      const isPerimeterXcaptcha = isCaptchaAnswer(response?.data);
      analytics.log(PxAnalyticsEvent.PERIMETER_X_CAPTCHA_REQUESTED, () => ({ eventCategory, isPerimeterXcaptcha }));

      const result = await botDefence.handleFailedRequest(response?.data, response?.status ?? 0, config?.url ?? '');
      if (result.type !== CorePxChallengeResult.NonPxError) {
        const resultFromPXVerify = result.type === CorePxChallengeResult.Successful ? result.type : result.error;
        analytics.log(PxAnalyticsEvent.PERIMETER_X_CAPTCHA_COMPLETED, () => ({ eventCategory, resultFromPXVerify }));
      }

      getStore().dispatch(receivePxHeaders({ headers: await botDefence.getRequestHeaders('') }));
      return result;
    } finally {
      setInPxBlock(false);
    }
  };
}
