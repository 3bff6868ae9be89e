import { getRumApi, logEarlyAmplitude, logPermissionStatus } from '#/analytics';
import { getDebugFlags } from '#/config/flags/debugFlags';
import type { AppStorage } from '#/config/storage/storageTypes';
import { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';

/** Reports of the start, before the analytics service exists. The spans end with the first container. */
export class EarlyAnalytics {
  readonly logToConsole: boolean;
  private isAppStartSent = false;

  constructor(private readonly storage: AppStorage) {
    this.logToConsole = getDebugFlags(storage).ANALYTICS_LOGGING_TO_CONSOLE === true;
  }

  appStartSent() {
    this.isAppStartSent = true;
  }

  logPermissionStatus() {
    if (getDebugFlags(this.storage).ANALYTICS_LOGGING_ENABLED) void logPermissionStatus(this.logToConsole);
  }

  startSpan(span: AppStartTimeSpans, kind?: 'user_interaction') {
    if (!this.isAppStartSent) TimestampModule.startChildSpan(span, kind);
  }

  endSpan(span: AppStartTimeSpans) {
    if (!this.isAppStartSent) TimestampModule.endChildSpan(span).catch(() => undefined);
  }

  logRegionSelectorViewed() {
    this.log('Region Selector Viewed');
    this.startSpan(AppStartTimeSpans.REGION_SELECTOR_USER_SELECTION, 'user_interaction');
    getRumApi()?.startView('sportsbook', 'Region Selector');
  }

  logRegionSelectorRegionClicked(region: string) {
    this.log('Region Selector Region Clicked', { region });
    getRumApi()?.addAction('tap', `State Selected ${region}`, {});
    this.endSpan(AppStartTimeSpans.REGION_SELECTOR_USER_SELECTION);
  }

  logRenderAppComponentDeps(passedRegion: string | undefined, appRegion: string, launchUrl: string | undefined) {
    this.log('RenderAppComponentDeps', {
      'RenderAppComponent deps': JSON.stringify(passedRegion ?? ''),
      'Selected Region': appRegion,
      'Launch URL': launchUrl,
    });
  }

  private log(event: string, params?: Record<string, unknown>) {
    logEarlyAmplitude({ event, params, logToConsole: this.logToConsole });
  }
}
