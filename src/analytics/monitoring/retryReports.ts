import type { MonitoringAttributes } from '#/shell/vendors/realUserMonitoring';
import { getRumApi } from './trackedSession';

/** A data-driven page asks again for its tabs. */
export function trackNetworkRetryTriggered(endpoint: string, attributes: MonitoringAttributes) {
  getRumApi()?.addAction('custom', `Network retry triggered for ${endpoint}`, attributes);
}

/** A page has nothing to show. */
export function trackPageEmptyStateDisplayed(pageName: string, attributes: MonitoringAttributes) {
  getRumApi()?.addAction('custom', `Empty state displayed on ${pageName}`, attributes);
}
