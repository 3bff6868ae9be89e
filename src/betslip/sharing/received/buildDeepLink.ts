import { getDeviceId } from '#/analytics';
import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import type { EnvironmentCountry } from '#/config/environment/hostTypes';
import { getAddToBetslipUrl } from '../shareLink';
import type { SharedBetParams } from './sharedBetParams';

const carried = ['marketId', 'selectionId', 'shareCode', 'shareBetId', 'holdingVisited'];
const isCarried = (name: string) => carried.some((known) => name === known || name.startsWith(`${known}[`));

/** The link to a shared bet once more, for the app: it knows that the customer has seen the page before it. */
export function buildDeepLink(
  country: EnvironmentCountry,
  existingParams: SharedBetParams,
  analyticsSessionId?: string,
): string {
  const url = new URL(getAddToBetslipUrl(country));
  for (const [key, value] of Object.entries(existingParams)) {
    const name = safeDecodeURIComponent(key);
    if (!isCarried(name) || value === undefined || value === null) continue;
    if (Array.isArray(value)) value.forEach((item, i) => url.searchParams.append(`${name}[${i}]`, String(item)));
    else url.searchParams.append(name, String(value));
  }
  url.searchParams.set('holdingVisited', 'true');
  // The app's reports go on where those of the browser end.
  url.searchParams.set('ampDeviceId', getDeviceId());
  if (analyticsSessionId) url.searchParams.set('ampSessionId', analyticsSessionId);
  return url.href;
}
