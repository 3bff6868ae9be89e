/*
 * Draws the live regions as a themed list and reports the chosen one through `onRegionSelected`.
 * The rows come from `generateRegionItems` and are drawn by `RowRenderer`, as in the full
 * selector, but without its other content.
 */
import { FlatList } from 'react-native';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { TalvoraProvider } from '#/design-system/talvora';
import type { LiveRegion } from '../getRegion';
import { ClientProduct } from '../regionModule';
import { getThemeMode } from './getThemeMode';
import { RowRenderer } from './RowRenderer';
import { generateRegionItems, keyExtractor } from './screenElements';

interface RegionListComponentProps {
  /**
   * Decides both the theme and the look of the rows; the sportsbook if left out.
   */
  product?: ClientProduct;
  liveRegions: readonly LiveRegion[];
  theme: 'dark' | 'light';
  onRegionSelected(region: string): void;
  /**
   * Handed to every row, not to the list itself.
   */
  deviceTopPadding?: number;
  lastKnownLiveRegion?: string;
}

/** The regions alone, for a screen that says the rest itself. One that needs a newer app can't be chosen here. */
export function RegionListComponent({
  product = ClientProduct.SPORTSBOOK,
  liveRegions,
  theme,
  onRegionSelected,
  deviceTopPadding = 0,
  lastKnownLiveRegion,
}: RegionListComponentProps) {
  // The update alert is an empty function, as this list has no screen to switch to. A host that
  // wants to prompt for an update has to do so itself.
  return (
    <TalvoraProvider theme={applyNativeThemeTransforms(getThemeMode(theme, product))}>
      <FlatList
        data={generateRegionItems(liveRegions, lastKnownLiveRegion)}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => (
          <RowRenderer
            element={item}
            product={product}
            topPadding={deviceTopPadding}
            onRegionSelected={onRegionSelected}
            displayAppUpdateAlert={() => undefined}
          />
        )}
      />
    </TalvoraProvider>
  );
}
