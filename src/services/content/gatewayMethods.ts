import { HostType } from '#/config/environment/hostTypes';
import { optionalSetting } from '#/config/settings/settings';
import type { Needs } from '../documents/needs';
import type { RequestPath } from '../http/addresses';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { withHeadStart } from '../http/withHeadStart';

/** By what the gateway knows a customer's taste. */
interface PersonalizationAnswer {
  contextKeys: { competitionsHash?: string; popNavHash?: string };
}

const RECOMMENDER_FLAG = /PZN_RECOMMENDER_(.+)$/;

/** Which recommender fills each slot of a page, as the flags have it. */
function transformRecommenderObject(flags: Readonly<Record<string, unknown>>): Record<string, string> {
  const models: Record<string, string> = {};
  for (const [key, value] of Object.entries(flags)) {
    const slot = RECOMMENDER_FLAG.exec(key)?.[1];
    const model = (value as { model?: unknown } | null)?.model;
    if (slot && typeof model === 'string' && model) models[slot.toLowerCase()] = model;
  }
  return models;
}

/** The gateway lays out whole pages: which components they consist of, and their tabs. */
export function dataDrivenUiMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.GATEWAY_BASE_URL, requiresRegion: true });
  return {
    getDataDrivenContent: withHeadStart(
      <Document>(
        path: RequestPath,
        personalizationToken: string | undefined,
        query: Readonly<Record<string, string | boolean | undefined>> | undefined,
        needs: Needs<Document>,
        timeout?: number,
      ) =>
        get<Document>(path, {
          needs,
          query,
          requiresAuth: false,
          requiresCohort: true,
          personalizationToken,
          ...(timeout && { timeout }),
        }),
    ),
    /** For components of the gateway's pages that count live games; the tab bar's count is the content service's. */
    getLiveCount: { fetch: () => get('/homepage/live-count', { needs: 'success' }) },
    getPersonalizationKeys: {
      fetch: () =>
        get<PersonalizationAnswer>('/personalization/v1/context/key', {
          needs: { contextKeys: {} },
          requiresAuth: true,
          personalizationHeader: optionalSetting('GATEWAY_PERSONALIZATION_HEADER'),
          query: { recommenderModels: JSON.stringify(transformRecommenderObject(QVFeatureFlags.getAll())) },
        }),
    },
  };
}
