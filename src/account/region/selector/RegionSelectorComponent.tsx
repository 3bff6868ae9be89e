/*
 * Shows the full region selector, or the update alert in its place when the app is too old.
 * `generateScreenContent` turns the regions, country and product into a flat list of elements, and
 * `RowRenderer` draws each of them. A choice leaves through `onRegionSelected`, while a row that
 * asks for the update alert changes the state here and thereby replaces the whole list.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { TalvoraProvider } from '#/design-system/talvora';
import type { LiveRegion } from '../getRegion';
import { ClientProduct, type EnvironmentCountry } from '../regionModule';
import { AppUpdateAlertScreen } from './AppUpdateAlertScreen';
import { getThemeMode } from './getThemeMode';
import { RowRenderer } from './RowRenderer';
import { generateScreenContent, keyExtractor } from './screenElements';

interface RegionSelectorComponentProps {
  product?: ClientProduct;
  deviceTopPadding: number;
  onRegionSelected(region: string): void;
  /** Empty until they are known. */
  liveRegions: readonly LiveRegion[];
  /**
   * May be empty: the alert then still appears, but its button opens no store.
   */
  appStoreUrl: string;
  country: EnvironmentCountry;
  theme: 'dark' | 'light';
  /**
   * Blocks the selector from the first render, whichever region the customer would choose.
   */
  clientForceAppUpdate?: boolean;
  /**
   * Null when the customer was not located in a served region.
   */
  gpsRegion: string | null;
  lastKnownLiveRegion?: string;
}

/** The customer chooses where to play, in the look and the words of the product. */
export function RegionSelectorComponent({
  product = ClientProduct.SPORTSBOOK,
  deviceTopPadding,
  onRegionSelected,
  liveRegions,
  appStoreUrl,
  country,
  theme,
  clientForceAppUpdate = false,
  gpsRegion,
  lastKnownLiveRegion,
}: RegionSelectorComponentProps) {
  // Nothing sets it back to false, so the alert stays for as long as this component is mounted.
  const [isUpdateNeeded, setIsUpdateNeeded] = useState(false);
  // Has to stay above the early return, because React needs the same hooks in the same order on
  // every render.
  const { bottom } = useSafeInsets();
  if (isUpdateNeeded || clientForceAppUpdate) return <AppUpdateAlertScreen appStoreUrl={appStoreUrl} />;

  // Kept in a variable because it is used twice: the provider gets the tokens after the native
  // transforms, while the list's background takes its colour from the untransformed ones.
  const tokens = getThemeMode(theme, product);
  return (
    <TalvoraProvider theme={applyNativeThemeTransforms(tokens)}>
      <FlatList
        style={{ flex: 1, width: '100%', backgroundColor: tokens.colors.backgroundSurface }}
        contentContainerStyle={{ paddingBottom: bottom }}
        data={generateScreenContent({
          regions: liveRegions,
          country,
          product,
          gpsRegion,
          lastKnownLiveRegion,
        })}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => (
          <RowRenderer
            element={item}
            product={product}
            topPadding={deviceTopPadding}
            onRegionSelected={onRegionSelected}
            displayAppUpdateAlert={() => setIsUpdateNeeded(true)}
          />
        )}
      />
    </TalvoraProvider>
  );
}
