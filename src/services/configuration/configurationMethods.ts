import { HostType } from '#/config/environment/hostTypes';
import type { StaticConfig, StaticConfigOperation } from '#/config/staticConfig/staticConfigTypes';
import { encodeQueryValue, path, RefusedPath, type RequestPath } from '../http/addresses';
import type { HttpClient, OperationHandle } from '../http/httpTypes';
import { requestsTo } from '../http/requests';

const POLLING_CONFIG_REFRESH_IN_MS = 900_000;

/** A configuration file of the main configuration, or its copy on a branch. */
function getSportsbookConfigURL(file: RequestPath, branch: string): RequestPath {
  if (!branch || file instanceof RefusedPath) return file;
  return `${file}?branch=${encodeQueryValue(branch)}`;
}

export interface PollingConfigOperation {
  fetch(configName: string, branch: string): OperationHandle<unknown>;
  /** How often the file itself is read again. */
  getPollingConfig(): { refreshTimeInMs: number };
}

/** Files that operations write: no call of a customer. */
export function configurationMethods(api: HttpClient): {
  getStaticConfig: StaticConfigOperation;
  getPollingConfig: PollingConfigOperation;
} {
  const { get } = requestsTo(api, { host: HostType.CONFIG });
  return {
    getStaticConfig: {
      fetch: (region, branch) =>
        get<StaticConfig>(getSportsbookConfigURL(path`/static/${region}.json`, branch), { needs: {} }),
    },
    getPollingConfig: {
      fetch: (configName, branch) =>
        get<object>(getSportsbookConfigURL(path`/pollingConfig/${configName}.json`, branch), { needs: {} }),
      getPollingConfig: () => ({ refreshTimeInMs: POLLING_CONFIG_REFRESH_IN_MS }),
    },
  };
}

/** Whether the maker's services can be reached: any answer will do. */
export function quorvelStatusMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.STATUS, headers: { 'Cache-Control': 'no-cache' } });
  // Whoever asks gives up before a second try could be answered.
  return { getNetworkStatusCheck: { fetch: () => get('/network-check', { needs: 'contact', onlyAsks: false }) } };
}
