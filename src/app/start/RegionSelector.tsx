/*
 * Wraps the region selector's screen in the safe area and analytics providers that it needs, and
 * picks its theme from the storage it is given. The other props pass straight through, and a
 * chosen region goes back to the caller.
 */
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import {
  RegionSelectorScreenComponent,
  type RegionSelectorScreenProps,
} from '#/account/region/selector/RegionSelectorScreenComponent';
import { RSAnalyticsProvider } from '#/account/region/selector/RSAnalyticsProvider';
import { getInitialTheme, SportsbookThemeMode } from '#/config/theme/sportsbook';

/**
 * The two omitted props are worked out here, so callers can't pass them.
 */
interface RegionSelectorProps extends Omit<RegionSelectorScreenProps, 'theme' | 'setSelectedRegion'> {
  onUserSelectedRegion(region: string): void;
}

/** Shown before anything of the sportsbook exists, so it brings all that stands around a screen. */
export function RegionSelector({ onUserSelectedRegion, ...screen }: RegionSelectorProps) {
  // Any stored theme other than DARK gives the light one.
  const isDark = getInitialTheme(screen.storage) === SportsbookThemeMode.DARK;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <RSAnalyticsProvider>
        <RegionSelectorScreenComponent
          {...screen}
          theme={isDark ? 'dark' : 'light'}
          setSelectedRegion={(region) => {
            // The screen may report an empty choice, which is dropped: the caller only ever
            // receives a region with a name.
            if (region) onUserSelectedRegion(region);
          }}
        />
      </RSAnalyticsProvider>
    </SafeAreaProvider>
  );
}
