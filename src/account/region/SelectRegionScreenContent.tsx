/*
 * Connects the region list to the app on the web. Behind a feature flag it shows either a "not
 * found" page or the selector, wrapped in its analytics provider. A chosen region goes through
 * `playIn`, which remembers it, leads home and hands it to `RegionContext`.
 */
import { useContext } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { RegionContext } from '#/config/session/RegionContext';
import { SportsbookThemeMode } from '#/config/theme/sportsbook';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { errorCopy } from '#/navigation/emptyStates/errorCopy';
import { ScreenEmptyState } from '#/navigation/emptyStates/ScreenEmptyState';
import { useNavigation } from '#/navigation/router/useNavigation';
import { getSportsbookCountry } from '#/config/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { keepChosenRegion } from './cachedRegion';
import { RegionSelectorScreenComponent } from './selector/RegionSelectorScreenComponent';
import { RSAnalyticsProvider } from './selector/RSAnalyticsProvider';

/** The web pages say for which country they are. */
const getPageCountry = () => (globalThis as { QV?: { CONFIG?: { country?: string } } }).QV?.CONFIG?.country;

/** Tells where the sportsbook is offered, on the web, and starts it there. */
export default function SelectRegionScreenContent() {
  const { cookies, storage } = useDependencies();
  const { type } = useStyleTheme();
  // All hooks run before the early return below, because React needs them in the same order on
  // each render, also when the flag changes.
  const hasSelector = useFeatureFlag(Flag.MIRTAL_ENABLE_WEB_REGION_SELECTOR);
  const country = useStateSelector(getSportsbookCountry);
  const { liveRegions, setAppRegion, confirmationModalState } = useContext(RegionContext);
  const { navigate } = useNavigation();

  // The region changes last, when the choice has been handed to storage and the route leads home.
  // The storage write is not awaited, so a slow or failing device doesn't hold up the customer.
  function playIn(region: string) {
    // Stored with the place where the customer was located. Someone located in NJ who picks NY
    // leaves NY as the cached region and NJ as the corrected one, so `correctRegionOfConnection`
    // can later turn NJ into NY. Without a located region, null removes an earlier correction.
    keepChosenRegion({ region, gpsRegion: confirmationModalState?.gpsRegion ?? null });
    navigate(RouteNames.HOME);
    setAppRegion(region);
  }

  if (!hasSelector) {
    const { titleCopy, subtitleCopy, buttonCopy } = errorCopy.pageNotFound;
    return (
      <ScreenEmptyState
        statusCode="404"
        titleCopy={titleCopy}
        subtitleCopy={subtitleCopy}
        buttonCopy={buttonCopy}
        buttonRouteName={RouteNames.HOME}
      />
    );
  }
  // The country named by the page wins over the one in the store, which is used when the page
  // gives none.
  return (
    <RSAnalyticsProvider>
      <RegionSelectorScreenComponent
        cookies={cookies}
        storage={storage}
        liveRegions={liveRegions}
        appStoreUrl=""
        setSelectedRegion={playIn}
        gpsRegion={null}
        country={getPageCountry() ?? country}
        theme={type === SportsbookThemeMode.DARK ? 'dark' : 'light'}
      />
    </RSAnalyticsProvider>
  );
}
