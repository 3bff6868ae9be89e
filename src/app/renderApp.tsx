import '#/config/copy/QVLocalisedString';
import { AppRegistry } from 'react-native';
import { EventNames, logEarlyAmplitude, trackTimeSpent, useFeatureFlagViewTracking } from '#/analytics';
import { provideConfigAnalytics } from '#/config/launch/configAnalytics';
import { RootApp } from './start/RootApp';

const ROOT_COMPONENT_NAME = 'QuorvelSportsbookNative';

export function renderApp() {
  provideConfigAnalytics({
    trackTimeSpent,
    useFeatureFlagViewTracking,
    logLaunchRegionFallback: (region, logToConsole) =>
      logEarlyAmplitude({
        event: EventNames.REGION_SELECTOR_LAUNCH_SPORTSBOOK_REGION_FALLBACK,
        params: { region: region ?? '' },
        logToConsole,
      }),
  });
  AppRegistry.registerComponent(ROOT_COMPONENT_NAME, () => RootApp);
}
