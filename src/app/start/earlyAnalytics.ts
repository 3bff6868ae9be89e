/*
 * Sends the events and time spans of the start through functions that need no container. Events go
 * out through log, and spans through startSpan and endSpan, which fall silent for good once
 * setSentryAppStartSent has been called; events continue after that. One instance has to serve the
 * whole start, as that switch lives in it.
 */
import { useState } from 'react';
import { RS_ANALYTICS_EVENT } from '#/account/region/selector/RSAnalyticsProvider';
import { getRumApi, logEarlyAmplitude, logPermissionStatus } from '#/analytics';
import { getDebugFlags } from '#/config/flags/debugFlags';
import type { AppStorage } from '#/config/storage/storageTypes';
import { AppStartTimeSpans, TimestampModule } from '#/shell/timestampModule';

/** Reports of the start, before the analytics service exists. The spans end with the first container. */
export class EarlyAnalytics {
  /**
   * Read once, at construction: a later change of the debug flag doesn't reach this instance.
   */
  readonly logToConsoleFlag: boolean;
  private sentryAppStartSent = false;

  constructor(private readonly storage: AppStorage) {
    this.logToConsoleFlag = getDebugFlags(storage).ANALYTICS_LOGGING_TO_CONSOLE === true;
  }

  setSentryAppStartSent() {
    this.sentryAppStartSent = true;
  }

  /**
   * Reads its flag from storage at each call, unlike logToConsoleFlag, and doesn't wait for the
   * report.
   */
  logPermissionStatusSafe() {
    if (getDebugFlags(this.storage).ANALYTICS_LOGGING_ENABLED) void logPermissionStatus(this.logToConsoleFlag);
  }

  logViewingRegionSelector() {
    getRumApi()?.startView('sportsbook', 'Region Selector', { sportsbook_region_selector: 'script' });
  }

  /**
   * Opens the span that logRegionSelectorRegionClicked closes, so it measures how long the
   * customer takes to choose.
   */
  logRegionSelectorViewed() {
    this.log(RS_ANALYTICS_EVENT.REGION_SELECTOR_VIEWED);
    this.startSpan(AppStartTimeSpans.REGION_SELECTOR_USER_SELECTION, 'user_interaction');
  }

  logRegionSelectorRegionClicked(region: string) {
    this.log(RS_ANALYTICS_EVENT.REGION_SELECTOR_REGION_CLICKED, { region });
    getRumApi()?.addAction('tap', `State Selected ${region}`, {});
    this.endSpan(AppStartTimeSpans.REGION_SELECTOR_USER_SELECTION);
  }

  logStartFetchRegions() {
    this.startSpan(AppStartTimeSpans.FETCH_REGIONS);
  }

  logEndFetchRegions() {
    this.endSpan(AppStartTimeSpans.FETCH_REGIONS);
  }

  logStartCreateDependencies() {
    this.startSpan(AppStartTimeSpans.CREATE_DEPENDENCIES);
  }

  logEndCreateDependencies() {
    this.endSpan(AppStartTimeSpans.CREATE_DEPENDENCIES);
  }

  logRenderAppComponentDeps(deps: { passedRegion?: string; appRegion: string; launchUrl?: string }) {
    this.log('RenderAppComponentDeps', {
      'RenderAppComponent deps': JSON.stringify(deps.passedRegion ?? ''),
      'Selected Region': deps.appRegion,
      // What follows the path may be secret: the code of a new password, say.
      'Launch URL': deps.launchUrl?.split(/[?#]/)[0],
    });
  }

  private startSpan(span: AppStartTimeSpans, kind?: 'user_interaction') {
    if (!this.sentryAppStartSent) TimestampModule.startChildSpan(span, kind);
  }

  /**
   * A span that is still open when the switch is set isn't ended from here any more.
   */
  private endSpan(span: AppStartTimeSpans) {
    if (!this.sentryAppStartSent) TimestampModule.endChildSpan(span);
  }

  private log(event: string, params?: Record<string, unknown>) {
    logEarlyAmplitude({ event, params, logToConsole: this.logToConsoleFlag });
  }
}

/** One for the life of the root. */
export const useEarlyAnalytics = (storage: AppStorage) => useState(() => new EarlyAnalytics(storage))[0];
