import { useEffect, useEffectEvent } from 'react';
import { logEarlyAmplitude } from '#/analytics';
import { getDebugFlags } from '#/config/flags/debugFlags';
import { getLastKnownLiveRegion } from '#/config/launch/lastKnownLiveRegion';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { SportsbookThemeContextProvider } from '#/config/theme/sportsbook';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Box } from '#/design-system/sportsbook';
import type { LiveRegion } from '../getRegion';
import { ClientProduct, convertToCoreCountry } from '../regionModule';
import { RegionSelectorComponent } from './RegionSelectorComponent';
import { useRSAnalytics } from './RSAnalyticsProvider';

export interface RegionSelectorScreenProps {
  setSelectedRegion(region: string): void;
  cookies: AppCookies;
  storage: AppStorage;
  liveRegions: readonly LiveRegion[];
  appStoreUrl: string;
  country?: string;
  theme: 'dark' | 'light';
  clientForceAppUpdate?: boolean;
  gpsRegion: string | null;
}

/** The sportsbook's selector. It needs nothing but the device's stores, and an `RSAnalyticsProvider` around it. */
export function RegionSelectorScreenComponent({
  setSelectedRegion,
  cookies,
  storage,
  country,
  ...selector
}: RegionSelectorScreenProps) {
  const { top } = useSafeInsets();
  const { setLogCallback } = useRSAnalytics();

  const installLog = useEffectEvent((from: AppStorage) => {
    const logToConsole = getDebugFlags(from).ANALYTICS_LOGGING_ENABLED === true;
    setLogCallback((event) => logEarlyAmplitude({ event, logToConsole }));
  });
  useEffect(() => installLog(storage), [storage]);

  return (
    <SportsbookThemeContextProvider cookies={cookies} storage={storage}>
      <Box fill backgroundColor="plain">
        <RegionSelectorComponent
          {...selector}
          product={ClientProduct.SPORTSBOOK}
          country={convertToCoreCountry(country)}
          deviceTopPadding={top}
          lastKnownLiveRegion={getLastKnownLiveRegion(storage)}
          onRegionSelected={setSelectedRegion}
        />
      </Box>
    </SportsbookThemeContextProvider>
  );
}
