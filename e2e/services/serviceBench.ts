import type { Dependencies } from '#/app/dependencies';
import { accountActions } from '#/account/model/accountSlice';
import { getRuntimeEnv } from '#/config/environment/getRuntimeEnv';
import { HostType } from '#/config/environment/hostTypes';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { createTestStorage } from '#/config/storage/testStorage';
import { createApi } from '#/services/http/createApi';
import { createRequestInterceptor } from '#/services/http/requestInterceptor';
import { requestsTo } from '#/services/http/requests';
import { createResponseInterceptor } from '#/services/http/responseInterceptor';
import type { MarketRecord } from '#/store/content/contentRecords';
import { createAppStore } from '#/app/store/createAppStore';
import { startServer } from '../../backend/server.ts';
import type { Login } from '../../phone/modules/accountModule.ts';
import { StandInServer } from '../../phone/modules/standInServer.ts';

export type ServiceBench = Awaited<ReturnType<typeof startServiceBench>>;

/** The app's HTTP client, with store and flags, against a stand-in back-end of its own whose clock stands still. */
export async function startServiceBench(flags: FlagValues = {}, region = 'NJ') {
  const server = await startServer({ port: 0, seed: 1, startAt: Date.UTC(2026, 8, 13, 17), isClockRunning: false });
  const clearedSessions: string[] = [];
  const events: string[] = [];

  const storage = createTestStorage();
  const store = createAppStore({ storage } as unknown as Dependencies, region, 'US', {}, null);
  const config = {
    runtimeConfig: { runtimeEnv: 'LOCAL_MOCKS' },
    version: { appVersion: '2.140.0', buildVersion: '1' },
  };
  const environment = getRuntimeEnv(config, storage, () => store);
  const featureFlags = createTestFlags(flags);
  environment.setFeatureFlags(featureFlags);
  const runtimeEnv: typeof environment = {
    ...environment,
    getHost: (...role) => environment.getHost(...role).replace('http://127.0.0.1:8080', server.url),
  };

  const api = createApi();
  const surroundings = { store: () => store, featureFlags, runtimeEnv, storage, config, clientId: () => 'client-1' };
  api.install(
    createRequestInterceptor(surroundings),
    createResponseInterceptor({
      ...surroundings,
      analytics: { log: (eventName) => void events.push(eventName) },
      accountManager: { clearSession: async (reason) => void clearedSessions.push(reason) },
    }),
  );
  store.dispatch(accountActions.logout());

  const standIn = new StandInServer(server.url);
  return {
    api,
    store,
    featureFlags,
    runtimeEnv,
    /** Why sessions were asked to be checked or ended. */
    clearedSessions,
    /** Names of the logged events. */
    events,
    serverUrl: server.url,
    /** As `POST /stand-in/faults` takes it. */
    misbehave: (fault: object) => standIn.post('/stand-in/faults', fault),
    behave: () => standIn.delete('/stand-in/faults'),
    advance: (advanceMs: number) => standIn.post('/stand-in/clock', { advanceMs }),
    requests: (role: string) => standIn.get<Record<string, unknown>[]>(`/stand-in/requests?role=${role}`),
    /** As `POST /stand-in/rewards` takes it. */
    giveReward: (gift: object) => standIn.post('/stand-in/rewards', gift),
    giveBets: (count: number) => standIn.post('/stand-in/bets', { count }),
    /** A customer with 1,000 dollars. */
    async logIn(email = 'ann@example.com') {
      const { token, sessionId, createdAt, user } = await standIn.post<Login>('/stand-in/login', {
        email,
        password: 'password',
      });
      store.dispatch(accountActions.setUserDetails(user));
      store.dispatch(accountActions.setSessionDetails({ token, sessionId, created: new Date(createdAt) }));
      return token;
    },
    /** The markets on the page of a sport, by id. */
    async getMarkets(eventTypeId: EventTypeId = EventTypeId.AMERICAN_FOOTBALL) {
      const { get } = requestsTo(api, { host: HostType.SB_API, requiresRegion: true });
      const page = get<{ attachments: { markets: Record<string, MarketRecord> } }>('/content-managed-page', {
        needs: { attachments: { markets: { '*': { marketId: 'any' } } } },
        query: { _ak: 'k', eventTypeId },
      });
      return (await page.promise).attachments.markets;
    },
    close: () => server.close(),
  };
}
