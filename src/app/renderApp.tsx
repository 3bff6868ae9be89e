/*
 * Hands the start's analytics functions to the configuration code and then registers the root
 * component with React Native; the bare import above the others is there only for what its module
 * does when it loads.
 */
import '#/config/copy/QVLocalisedString';
import { AppRegistry } from 'react-native';
import { EventNames, logEarlyAmplitude, trackTimeSpent, useFeatureFlagViewTracking } from '#/analytics';
import { handInParts } from '#/config/dependencies/appPart';
import type { ConfigAnalytics } from '#/config/launch/configAnalytics';
import { RootApp } from './start/RootApp';

const ROOT_COMPONENT_NAME = 'QuorvelSportsbookNative';

const configAnalytics: ConfigAnalytics = {
  trackTimeSpent,
  useFeatureFlagViewTracking,
  // A region of null or undefined is reported as an empty string, so the parameter is part of each
  // such event.
  logLaunchRegionFallback: (region, logToConsole) =>
    logEarlyAmplitude({
      event: EventNames.REGION_SELECTOR_LAUNCH_SPORTSBOOK_REGION_FALLBACK,
      params: { region: region ?? '' },
      logToConsole,
    }),
};

/**
 * The parts are handed in before the registration, so they are in place by the time React Native
 * asks for RootApp.
 */
export function renderApp() {
  handInParts({ configAnalytics });
  AppRegistry.registerComponent(ROOT_COMPONENT_NAME, () => RootApp);
}
