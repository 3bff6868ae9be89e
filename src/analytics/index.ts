// The one door to analytics for the rest of the app.
export { LogLevel } from './analyticsTypes';
export { CoreEventsNamepaces, EventNames, RegionSelectorEvents } from './catalogue/eventNames';
export {
  AnalyticsTabsModuleKey,
  BetModule,
  EventCategories,
  EventLabel,
  FilterNames,
  ModuleNames,
  ProductNames,
  PromoTagLocationValues,
} from './catalogue/vocabulary';
export { getCurrentOddsDisplayType } from '#/store/preload/getCurrentOddsDisplayType';
export { sendAppStartTimeDD } from './monitoring/appStart';
export { trackNetworkRetryTriggered, trackPageEmptyStateDisplayed } from './monitoring/retryReports';
export { getRumApi } from './monitoring/trackedSession';
export { trackTimeSpent } from './monitoring/trackTimeSpent';
export { useFeatureFlagViewTracking } from './monitoring/useFeatureFlagViewTracking';
export { useRenderTracking } from './monitoring/useRenderTracking';
export { logPermissionStatus } from './permissions/logPermissionStatus';
export { AnalyticsLoginStatus, getDeviceId, getGlobals } from './pipeline/globals';
export { SiteVersion } from './pipeline/screenPath';
export { formatSpacedStringValue } from './pipeline/text';
export { getRouteEventName } from './screens/routeEventName';
export { useLogContentLoadedWithParams, useLogScreenParam } from './screens/screenParamHooks';
export { logEarlyAmplitude } from './vendors/amplitudeVendor';
export { logDevVendors, Vendors } from './vendors/vendorContract';
export { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';
