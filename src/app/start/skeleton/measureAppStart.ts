import { sendAppStartTimeDD } from '#/analytics';
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';

/** The start ends with the first screen; where the home page measures its own loading, with that. */
export function measureAppStart({ featureFlags, router }: Pick<Dependencies, 'featureFlags' | 'router'>) {
  if (!featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_APP_START_TRACKING)) return;
  const isHome = router.router.getState()?.name === RouteNames.HOME;
  if (!isHome || !featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_HOME_PAGE_LOAD_TRACKING)) {
    void sendAppStartTimeDD();
    return;
  }
  TimestampModule.startChildSpan(AppStartTimeSpans.HOME_PAGE_LOAD, 'performance');
  if (featureFlags.get(Flag.VORN_ENABLE_NATIVE_DATADOG_RUM_HOME_PAGE_FIRST_MARKET_LOAD_TRACKING)) {
    TimestampModule.startChildSpan(AppStartTimeSpans.HOME_PAGE_FIRST_MARKET_LOAD, 'performance');
  }
}
