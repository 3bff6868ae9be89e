import type { InternalAxiosRequestConfig } from 'axios';
import { ApiKey } from '#/config/environment/hostTypes';
import type { RuntimeEnv } from '#/config/environment/runtimeEnvTypes';
import type { AppConfig } from '#/config/launch/launchTypes';
import { getSportsbookRegion, selectGeolocationJWT } from '#/config/session/sessionSelectors';
import { getGeneratedDeviceId } from '#/config/storage/generatedDeviceId';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { AppStore, RootState } from '#/store/storeTypes';
import { HeaderName } from './headerNames';
import type { RequestInterceptor, SentRequest } from './interceptorTypes';
import { getAuthTokenForHeaders } from './session/authToken';
import { encodeCohort, getFirstEnabledCohort } from './session/pricingCohort';

interface Surroundings {
  /** The store may not exist yet when the client is built. */
  store: () => AppStore;
  runtimeEnv: Pick<RuntimeEnv, 'getHost' | 'getApiKey'>;
  clientId: () => string;
  config: Pick<AppConfig, 'version'>;
  storage: AppStorage;
}

/** A cancelled request doesn't wait for the log-in any longer. */
const failWhenCancelled = ({ cancelToken }: SentRequest) =>
  new Promise<never>((_resolve, reject) => void cancelToken?.promise.then(reject));

function selectLocationFor({ requiresGeoComply }: Pick<SentRequest, 'requiresGeoComply'>, state: RootState) {
  if (!requiresGeoComply) return undefined;
  return requiresGeoComply === 'anyProduct' ? state.geolocation.jwt : selectGeolocationJWT(state);
}

/** Turns the role and the flags of a request into its address and headers. */
export function createRequestInterceptor({
  store,
  runtimeEnv,
  clientId,
  config,
  storage,
}: Surroundings): RequestInterceptor {
  const getAuthToken = getAuthTokenForHeaders(store);
  return async (request) => {
    const baseURL = runtimeEnv.getHost(request.host, request.stateOverride);
    // Without an address of its own the request, token and all, would go to wherever the page came from.
    if (!baseURL) throw new Error(`The service ${request.host} has no address in this environment.`);

    const isPersonal = request.requiresAuth === true || request.requiresAccountAuth === true;
    const token = isPersonal
      ? await Promise.race([getAuthToken(request.url ?? ''), failWhenCancelled(request)])
      : undefined;
    const state = store().getState();
    const cohort = request.requiresCohort ? getFirstEnabledCohort() : undefined;

    const added: Record<string, string | undefined> = {
      ...state.pxHeaders,
      [HeaderName.SESSION_TOKEN]: token,
      [HeaderName.APPLICATION_KEY]: request.requiresApplicationKey
        ? (request.apiKeyOverride ?? runtimeEnv.getApiKey(ApiKey.QUORVEL))
        : undefined,
      [HeaderName.REGION]: request.requiresRegion ? getSportsbookRegion(state) : undefined,
      [HeaderName.GEOLOCATION_TOKEN]: selectLocationFor(request, state),
      [HeaderName.APP_VERSION]: request.requiresVersion ? config.version.appVersion : undefined,
      [HeaderName.UNIQUE_ID]: request.requiresUuid ? getGeneratedDeviceId(storage) : undefined,
      [HeaderName.CLIENT_ID]: request.accountRequest ? clientId() : undefined,
      [HeaderName.IP_ADDRESS]: request.ipAddress,
      [HeaderName.PERSONALIZATION]: request.personalizationHeader,
      [HeaderName.PERSONALIZATION_TOKEN]: request.personalizationToken,
      ...(cohort && { [cohort.key]: encodeCohort(cohort) }),
    };
    for (const [name, value] of Object.entries(added)) if (value) request.headers.set(name, value);
    return { ...request, baseURL } as InternalAxiosRequestConfig;
  };
}
