import { getDeviceId } from '#/analytics';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import type { EnvironmentCountry } from '#/config/environment/hostTypes';
import { getAddToBetslipUrl } from '../shareLink';
import type { SharedBetParams } from './sharedBetParams';

const carried = ['marketId', 'selectionId', 'shareCode', 'shareBetId', 'holdingVisited'];
const isCarried = (name: string) => carried.some((known) => name === known || name.startsWith(`${known}[`));

/** What the link to a shared bet says, as names with their values. */
const readCarried = (params: SharedBetParams): [string, string][] =>
  Object.entries(params).flatMap(([key, value]): [string, string][] => {
    const name = safeDecodeURIComponent(key);
    if (!isCarried(name) || value === undefined || value === null) return [];
    return Array.isArray(value) ? value.map((item, i) => [`${name}[${i}]`, String(item)]) : [[name, String(value)]];
  });

/** The link that the customer has followed: the router took it apart. */
export function rebuildLink(country: EnvironmentCountry, params: SharedBetParams): string {
  const query = readCarried(params).map(([name, value]) => `${name}=${value}`);
  return encodeURI(`${getAddToBetslipUrl(country)}?${query.join('&')}`);
}

/** The link to a shared bet once more, for the app: it knows that the customer has seen the page before it. */
export function buildDeepLink(
  country: EnvironmentCountry,
  existingParams: SharedBetParams,
  analyticsSessionId?: string,
): string {
  const url = new URL(getAddToBetslipUrl(country));
  for (const [name, value] of readCarried(existingParams)) url.searchParams.append(name, value);
  url.searchParams.set('holdingVisited', 'true');
  // The app's reports go on where those of the browser end.
  url.searchParams.set('ampDeviceId', getDeviceId());
  if (analyticsSessionId) url.searchParams.set('ampSessionId', analyticsSessionId);
  return url.href;
}
