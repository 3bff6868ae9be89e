import { HostType } from '#/config/environment/hostTypes';
import { isWeb } from '#/config/platform/platformChecks';
import type { CouponStats, SeasonData } from '../documents/couponStats';
import { path } from '../http/addresses';
import { answerBody } from '../http/answers';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { fanOut, requestsTo } from '../http/requests';
import type { ReplayHeaders } from '../replay/replayHeaders';
import { getLiveStatsDocument, type InPlayRecord } from '../documents/live/liveStatsDocument';

type EventId = number | string;

export function ipsMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.IPS });
  const mock = requestsTo(api, { host: HostType.STATS_MOCK });
  return {
    getSeasonData: { fetch: () => get<SeasonData>('/seasondata', { needs: { rankings: {} } }) },
    /** For developers who draw the statistics of a game that has none. */
    getMockCouponStats: {
      fetch: (eventId: EventId) =>
        mock.get<CouponStats>(path`/mock/stats/events/${eventId}`, { needs: { widgets: {} } }),
    },
    getCouponStats: {
      fetch: (eventId: EventId) => get<CouponStats>(path`/stats/events/${eventId}`, { needs: { widgets: {} } }),
    },
    getCouponStatsEventIds: {
      fetch: () => get('/stats/eventIds', { needs: [] }, ({ data }: ServiceResponse<EventId[]>) => data.map(String)),
    },
    getLiveStats: {
      fetch: (applicationKey: string | undefined, batches: readonly (readonly EventId[])[], headers?: ReplayHeaders) =>
        fanOut(
          (source) =>
            batches.map((eventIds) =>
              get(
                '/inplayservice/v1.0/livedata',
                {
                  needs: [{}],
                  source,
                  requiresRegion: true,
                  query: {
                    channel: isWeb ? 'WEB' : 'MOBILE',
                    dataEntries: 'FULL_DETAILS,MEDIA_TYPES',
                    _ak: applicationKey,
                    eventIds,
                  },
                  headers,
                },
                answerBody<InPlayRecord[]>,
              ),
            ),
          (bodies) => getLiveStatsDocument(bodies.flat()),
        ),
    },
  };
}

/** Shown instead of the app, or instead of its casino, while the maker works on it. */
interface MaintenanceDocument {
  maintenanceMode?: boolean;
  casinoEnabled?: boolean;
  title?: string;
  description?: string;
}

export function maintenanceMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.MAINTENANCE });
  return {
    getMaintenanceMode: {
      fetch: (region: string, applicationKey: string) =>
        get<MaintenanceDocument>(path`/${region}/en/${applicationKey}/maintenance.json`, { needs: {} }),
    },
  };
}
