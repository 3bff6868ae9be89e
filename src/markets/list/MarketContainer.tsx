/*
 * Lays the markets of one row side by side in a horizontal list whose height is fixed before any
 * of them is drawn. The tallest reckoned market sets that height, and each market goes back to the
 * list's own renderer with slightly changed settings. Changes in which markets are in view lead to
 * a delayed log entry.
 */
import { type ReactElement, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useFuncDebounce } from '#/config/rendering/useFuncDebounce';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { List } from '#/design-system/sportsbook/lists/List';
import type { ContentRow, MarketContainerRow } from '../model/rows/contentRows';
import type { ContentListSettings } from './contentListSettings';
import { createHeightForRow, ESTIMATED_ROW_HEIGHT } from './listGeometry';

const SCROLL_LOG_DELAY = 1000;
const MAX_COLUMN_WIDTH = 360;

interface MarketContainerProps {
  row: MarketContainerRow;
  settings: ContentListSettings;
  /** The list's own way to draw a row. */
  sharedRenderer(row: ContentRow, settings: ContentListSettings): ReactElement;
}

/** Markets side by side, one as high as the other: none grows, the whole of one opens above the list. */
export function MarketContainer({ row, settings, sharedRenderer }: MarketContainerProps) {
  const { eventDisplayObjects } = row;
  const { analytics } = useDependencies();
  const { width } = useWindowDimensions();
  // Held from the first render: while this component stays mounted, parameters of a later row are
  // not taken up.
  const [params] = useState(row.analyticsParams);
  const logScroll = useFuncDebounce(() => {
    if (!params) return;
    analytics.log(EventNames.SELECTION_MARKET_VIEW_SCROLLED, {
      eventCategory: EventCategories.SPORTSBOOK,
      module: ModuleNames.MARKET_CAROUSEL,
      ...params.payload,
    });
  }, SCROLL_LOG_DELAY);
  // Only the toggle is dropped. Whether a market shows all its selections still comes from the
  // screen and counts in the heights below.
  const columnSettings = { ...settings, toggleShowAllSelections: undefined };
  const heightForRow = createHeightForRow({ ...settings, marketLayoutConfig: settings.layoutConfig });
  // A market without a reckoned height counts as 100: heights of 180, undefined and 240 give 240.
  // The row must hold at least one market, as the maximum of nothing is -Infinity.
  const height = Math.max(...eventDisplayObjects.map((item) => heightForRow(item) ?? ESTIMATED_ROW_HEIGHT));
  // A lone market gets no set width and doesn't scroll. Otherwise a column is 331.5 wide in a
  // window of 390, and 360 in one of 900.
  const isAlone = eventDisplayObjects.length === 1;

  return (
    <List
      items={eventDisplayObjects}
      keyExtractor={({ id }) => id}
      horizontal
      scrollEnabled={!isAlone}
      nativeInitialNumToRender={2}
      windowSize={11}
      stretchItems
      height={height}
      showsHorizontalScrollIndicator={false}
      handleViewableItemsChanged={logScroll}
      itemRenderer={(item) => (
        <Box width={isAlone ? undefined : Math.min(width * 0.85, MAX_COLUMN_WIDTH)}>
          {sharedRenderer(item, columnSettings)}
        </Box>
      )}
    />
  );
}
