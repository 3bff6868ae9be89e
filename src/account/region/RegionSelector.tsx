/*
 * Shows a full-screen list of regions and reports the one that is pressed, or asks for an app
 * update where the region needs one. The outer component sets up the safe area and the theme from
 * storage, and the inner one reads both through hooks and draws the page. It keeps no choice
 * itself: the caller gets the region's code and decides what follows.
 */
import { useState } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { getLastKnownLiveRegion } from '#/config/launch/lastKnownLiveRegion';
import { optionalSetting } from '#/config/settings/settings';
import type { AppCookies, AppStorage } from '#/config/storage/storageTypes';
import { getInitialTheme, SportsbookThemeMode } from '#/config/theme/sportsbook';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { BodyText, Box, Button, Flex, HeaderText, Pressable, TalvoraProvider, useTheme } from '#/design-system/talvora';
import { openExternalUrl } from '#/shell/openExternalUrl';
import type { LiveRegion } from './getRegion';
import { sortRegionList } from './sortRegionList';

/**
 * What the caller supplies. The list may arrive after the first render, as the page is drawn from
 * the current props.
 */
interface RegionSelectorProps {
  cookies: AppCookies;
  storage: AppStorage;
  /** Empty until they are known. */
  liveRegions: readonly LiveRegion[];
  /**
   * Opened by the button that is shown when an update is needed.
   */
  appStoreUrl: string;
  /**
   * Picks the heading; the USA is assumed when it is absent.
   */
  country?: string;
  gpsRegion: string | null;
  clientForceAppUpdate?: boolean;
  /**
   * Gets the region's code, not its displayed name, and is not called for a region that requires
   * an update.
   */
  onUserSelectedRegion(region: string): void;
}

/**
 * Looked up by country. For a country without an entry the result is undefined, and the text above
 * the list stays empty.
 */
const headings: Record<string, string> = {
  [EnvironmentCountry.USA]: 'Sports betting is available in the states below',
  [EnvironmentCountry.CANADA]: 'Sports betting is available\nin the provinces below',
};

/** The customer chooses where to play: shown before anything of the sportsbook exists. */
export function RegionSelector(props: RegionSelectorProps) {
  // Anything but a stored dark theme gives the light one. The content is a component of its own
  // because `useSafeAreaInsets` and `useTheme` have to run below their providers.
  const isDark = getInitialTheme(props.storage) === SportsbookThemeMode.DARK;
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <TalvoraProvider theme={applyNativeThemeTransforms(isDark ? THEMES.quorvelDark : THEMES.quorvel)}>
        <RegionSelectorContent {...props} />
      </TalvoraProvider>
    </SafeAreaProvider>
  );
}

function RegionSelectorContent({
  storage,
  liveRegions,
  appStoreUrl,
  country = EnvironmentCountry.USA,
  clientForceAppUpdate = false,
  onUserSelectedRegion,
}: RegionSelectorProps) {
  // The header adds this inset to its own 16 points of padding, so that its text stays below a
  // notch or status bar: an inset of 47 gives 63.
  const { top } = useSafeAreaInsets();
  // The spinner and the border style take plain colour values, while the design system's
  // components take colour names.
  const { colors } = useTheme();
  // The prop counts at mount; changing it later has no effect. Nothing sets this back to false, so
  // the update page stays until the component is mounted anew.
  const [needsUpdate, setNeedsUpdate] = useState(clientForceAppUpdate);
  // Sorted again on each render, with the last known live region as an input to the order.
  const regions = sortRegionList(liveRegions, getLastKnownLiveRegion(storage));
  const isInUSA = country === EnvironmentCountry.USA;

  // For a region with `isAppUpdateRequired` the press switches to the update page and the caller
  // hears nothing; for others the code is passed on.
  const choose = ({ region, isAppUpdateRequired }: LiveRegion) =>
    isAppUpdateRequired ? setNeedsUpdate(true) : onUserSelectedRegion(region);

  // The update page replaces the whole list. Otherwise an empty list means that the regions are
  // still to come, so a spinner is shown; the link for a missing state waits until there are
  // regions, and appears for the USA alone.
  return (
    <Box flex={1} bg="backgroundSurface">
      <Flex bg="productColorsSecondaryD3" align="center" px="space4" pb="space4" style={{ paddingTop: top + 16 }}>
        <HeaderText color="coreWhite">Quorvel Sportsbook</HeaderText>
      </Flex>
      {needsUpdate ? (
        <Flex flex={1} align="center" justify="center" gap="space4" p="space6">
          <BodyText style={{ textAlign: 'center' }}>A new version of the app is needed to bet here.</BodyText>
          <Button label="Update the app" onPress={() => void openExternalUrl(appStoreUrl)} />
        </Flex>
      ) : (
        <ScrollView style={{ flex: 1 }}>
          <Box px="space4" py="space6">
            <BodyText size="lg" style={{ textAlign: 'center' }}>
              {headings[country]}
            </BodyText>
          </Box>
          {regions.length === 0 && <ActivityIndicator size="large" color={colors.contentStrong} />}
          {regions.map((region) => (
            <Pressable
              key={region.region}
              accessibilityRole="button"
              accessibilityLabel={`Select region ${region.regionName}`}
              onPress={() => choose(region)}
              style={{ borderBottomWidth: 1, borderBottomColor: colors.borderSubtle, minHeight: 56 }}
            >
              <Flex direction="row" align="center" justify="space-between" flex={1} px="space4">
                <BodyText color="contentLink" strong>
                  {region.regionName}
                </BodyText>
                <BodyText color="contentLink">›</BodyText>
              </Flex>
            </Pressable>
          ))}
          {isInUSA && regions.length > 0 && (
            <Flex align="center" p="space6">
              <Button
                variant="buttonLink"
                label="I don't see my state"
                onPress={() =>
                  void openExternalUrl(`https://www.${optionalSetting('USA_DOMAIN')}/legal-sports-betting-us-map`)
                }
              />
            </Flex>
          )}
        </ScrollView>
      )}
    </Box>
  );
}
