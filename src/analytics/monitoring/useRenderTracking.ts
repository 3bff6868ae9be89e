import { useLayoutEffect, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { MonitoringAttributes } from '#/shell/vendors/realUserMonitoring';
import { LONG_TASK_THRESHOLD_MS } from './rumVendor';
import { getRumApi } from './trackedSession';

/** Reports drawings of the component that took too long, from their start until they were committed. */
export function useRenderTracking(
  componentName: string,
  attributes?: MonitoringAttributes,
  thresholdInMs = LONG_TASK_THRESHOLD_MS,
) {
  'use no memo'; // The clock is read at every drawing.
  const { featureFlags, store } = useDependencies();
  const [first] = useState(() => ({
    isTracking: featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_RENDER_TRACKING),
    componentName,
    attributes,
  }));
  // oxlint-disable-next-line react/purity -- measuring the drawing is the purpose
  const startedAt = first.isTracking ? performance.now() : 0;

  useLayoutEffect(() => {
    const monitoring = first.isTracking ? getRumApi() : undefined;
    const timeRendered = performance.now() - startedAt;
    if (!monitoring || timeRendered < thresholdInMs) return;
    const region = getSportsbookRegion(store.getState());
    const details = { timeRendered, region, ...first.attributes };
    monitoring.addAction('custom', `Long render for ${first.componentName}`, details);
  });
}
