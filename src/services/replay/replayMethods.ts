import { HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import type { HttpClient } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { getPageHeaders } from './replayHeaders';

type Time = number | string;

/** What the replay proxy has recorded, for the tool from which it is played back. */
export function replayMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.REPLAY_PROXY });
  return {
    discoveryUtc: {
      fetch: (applicationKey: string, route: string, path: string, environment: string, from: Time, to: Time) =>
        get('/discovery/utc', {
          needs: 'success',
          query: { from, to },
          headers: getPageHeaders(applicationKey, route, path, environment),
        }),
    },
    discoveryEvents: {
      fetch: (applicationKey: string, environment: string, from: Time, to: Time) =>
        get('/discovery/events', {
          needs: 'success',
          query: { from, to },
          headers: {
            'x-sbk-replay-route': RouteNames.EVENT,
            'x-sbk-replay-application-key': applicationKey,
            'x-sbk-replay-environment': environment,
          },
        }),
    },
    discoveryStubs: {
      fetch: (applicationKey: string, route: string, path: string, environment: string) =>
        get('/discovery/stubs', {
          needs: 'success',
          headers: getPageHeaders(applicationKey, route, path, environment),
        }),
    },
  };
}
