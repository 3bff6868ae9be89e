import axios, { type AxiosError, type AxiosResponse } from 'axios';
import { isRegionCode } from '#/config/environment/regions';
import { ClientPlatform, getProductURL, type RegionRequest } from './regionModule';

export interface LiveRegion {
  region: string;
  regionName: string;
  /** This region needs a newer version of the app. */
  isAppUpdateRequired: boolean;
}

export interface RegionAnswer {
  /** Where the customer is; null outside the regions that are served. */
  region?: string | null;
  liveRegions?: LiveRegion[] | null;
  appStoreUrl?: string | null;
  clientForceAppUpdate?: boolean | null;
  /** On the app's platforms. */
  isCountryCodeRestricted?: boolean;
}

interface RegionRequestOptions {
  retry?: boolean;
  /** How often a lost request is repeated. */
  count?: number;
  /** What one attempt may take, in milliseconds. */
  delay?: number;
}

const SPARE_TIME_IN_MS = 5_000;
const retryable: (string | undefined)[] = ['ECONNABORTED', 'ERR_NETWORK'];

/** Says what was asked, but neither where the device is nor which one it is. */
function describeRequest({ config }: AxiosError): string {
  if (!config) return 'no config available';
  const { method, url, timeout } = config;
  return JSON.stringify({ method, url, timeout, lat: '***', long: '***', headers: '***' });
}

function composeError(error: AxiosError, retriesLeft: number): Error {
  const request = error.request as { status?: number; _timedOut?: boolean; _aborted?: boolean } | undefined;
  const details = [`retries left: ${retriesLeft}`];
  if (error.response) details.push(`status: ${error.response.status}`);
  else if (request) {
    details.push(
      `no response received from qv-regions. Status: ${request.status}`,
      `timed out: ${request._timedOut}`,
      `aborted: ${request._aborted}`,
    );
  }
  details.push(describeRequest(error));
  return new Error(`${error.message} (Error code: ${error.code}) [${details.join(', ')}]`);
}

/** A lost packet at start must not strand the customer: attempts without an answer are repeated at once. */
export async function attemptWithRetry<Answer>(attempt: () => Promise<Answer>, retriesLeft: number): Promise<Answer> {
  try {
    return await attempt();
  } catch (error) {
    if (!axios.isAxiosError(error)) throw new Error(`This is no error of the HTTP client: ${String(error)}`);
    if (!retryable.includes(error.code) || retriesLeft === 0) throw composeError(error, retriesLeft);
    console.warn(`qv-regions timeout triggered a retry! ${retriesLeft - 1} remain`);
    return attemptWithRetry(attempt, retriesLeft - 1);
  }
}

/** The app would start in a region without a code, and the list of all regions fail with it. */
const isUsable = (entry: Partial<LiveRegion> | null) =>
  isRegionCode(entry?.region) && typeof entry?.regionName === 'string';

function readAnswer({ data, headers }: AxiosResponse<RegionAnswer>, platform: ClientPlatform): RegionAnswer {
  const answer = { ...data, liveRegions: data.liveRegions?.filter(isUsable) };
  if (platform === ClientPlatform.WEB) return answer;
  return { ...answer, isCountryCodeRestricted: JSON.parse(headers['country-code-restricted'] as string) as boolean };
}

/** Where the customer is, and in which regions the product is live. */
export async function getRegion(
  request: RegionRequest,
  { retry = false, count = 1, delay = 5_000 }: RegionRequestOptions = {},
): Promise<RegionAnswer> {
  const { lat, long, country, product, platform, version, env, deviceId, additionalHeaders } = request;
  const url = `${getProductURL(product, env)}/region`;
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), retry ? count * delay + SPARE_TIME_IN_MS : 2 * SPARE_TIME_IN_MS);

  const ask = () =>
    axios.get<RegionAnswer>(url, {
      params: { lat, long },
      timeout: delay,
      signal: abort.signal,
      headers: {
        'x-country': country,
        'x-product': product,
        'x-client-platform': platform,
        'x-client-version': version,
        ...(deviceId && { 'x-device-id': deviceId }),
        ...additionalHeaders,
      },
    });
  try {
    return readAnswer(await (retry ? attemptWithRetry(ask, count) : ask()), platform);
  } catch (error) {
    const reason = error instanceof Error ? error.message : 'An unknown error occurred';
    // Without its cause, which holds the whole request: whoever prints this error would tell where the customer is.
    throw new Error(`Failed to fetch region: ${reason}`);
  } finally {
    clearTimeout(timer);
  }
}
