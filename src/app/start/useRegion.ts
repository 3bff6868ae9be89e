import { useState } from 'react';
import { fetchRegions, RenderScreenType, type ResolvedRegions } from '#/account/region/fetchRegions';
import { alertWindow } from '#/shell/alertWindow';
import { AppStartTimeSpans } from '#/shell/timestampModule';
import type { EarlyAnalytics } from './earlyAnalytics';
import type { RootProperties } from './rootTypes';

const nothingKnown: Omit<ResolvedRegions, 'appRegion'> = {
  displayState: RenderScreenType.LOADING,
  gpsRegion: null,
  liveRegions: [],
  appStoreUrl: '',
  clientForceAppUpdate: false,
  cachedRegion: null,
  wasCachedRegionLive: false,
  willShowModal: false,
};

function refuseCountry() {
  // Without buttons: there is no way on.
  alertWindow(
    QVLocalisedString('app.dialogMessages.INVALID_COUNTRY.title'),
    QVLocalisedString('app.dialogMessages.INVALID_COUNTRY.message'),
    [],
  );
}

/** The region that the app runs in, and what the last look for it has found. */
export function useRegion({ launch }: RootProperties, analytics: EarlyAnalytics) {
  const [appRegion, setAppRegion] = useState<string | null>(null);
  const [found, setFound] = useState(nothingKnown);

  /** A look that fails leaves everything as it was. */
  async function lookUpRegion() {
    analytics.logPermissionStatus();
    analytics.startSpan(AppStartTimeSpans.FETCH_REGIONS);
    try {
      const { appRegion: newAppRegion, ...regions } = await fetchRegions({
        appVersion: launch.appVersion ?? '',
        country: launch.country,
        playStoreGeoBlockEnabled: launch.playStoreGeoBlockEnabled === 'true',
        runtimeEnv: launch.runtimeEnv,
        regionOverride: launch.region,
        deviceId: launch.amplitudeDeviceId,
        logToConsole: analytics.logToConsole,
      });
      setFound(regions);
      analytics.endSpan(AppStartTimeSpans.FETCH_REGIONS);
      if (regions.displayState === RenderScreenType.INVALID_COUNTRY) refuseCountry();
      if (regions.displayState === RenderScreenType.REGION_SELECTOR) analytics.logRegionSelectorViewed();
      if (regions.displayState === RenderScreenType.SPORTSBOOK) setAppRegion(newAppRegion);
    } catch (error) {
      console.warn('Error fetching regions:', error instanceof Error ? error.message : 'Unknown error');
    }
  }

  /** Without a region the cycle begins anew. */
  function dropRegion() {
    setFound(nothingKnown);
    setAppRegion(null);
  }

  return { ...found, appRegion, setAppRegion, dropRegion, lookUpRegion };
}
