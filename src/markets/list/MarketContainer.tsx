import { type ReactElement, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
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
  sharedRenderer(row: ContentRow, isLast: boolean): ReactElement;
}

/** Markets side by side, or below each other in a frame of their own. */
export function MarketContainer({ row, settings, sharedRenderer }: MarketContainerProps) {
  const { eventDisplayObjects, horizontal = false, isChunked = false } = row;
  const { analytics } = useDependencies();
  const { width } = useWindowDimensions();
  const [params] = useState(row.analyticsParams);
  const logScroll = useFuncDebounce(() => {
    if (!params) return;
    analytics.log(params.eventName ?? EventNames.SELECTION_MARKET_VIEW_SCROLLED, {
      eventCategory: EventCategories.SPORTSBOOK,
      module: ModuleNames.MARKET_CAROUSEL,
      ...params.payload,
    });
  }, SCROLL_LOG_DELAY);
  const heightForRow = createHeightForRow({ ...settings, marketLayoutConfig: settings.layoutConfig });
  const heights = eventDisplayObjects.map((item) => heightForRow(item));
  const height = heights.every((known) => known !== undefined) ? Math.max(0, ...heights) : undefined;
  const isAlone = eventDisplayObjects.length === 1;

  return (
    <List
      items={eventDisplayObjects}
      keyExtractor={({ id }) => id}
      horizontal={horizontal}
      scrollEnabled={!isAlone}
      nativeInitialNumToRender={2}
      windowSize={horizontal ? 11 : undefined}
      stretchItems
      height={horizontal ? (height ?? ESTIMATED_ROW_HEIGHT) : undefined}
      showsHorizontalScrollIndicator={false}
      handleViewableItemsChanged={logScroll}
      itemRenderer={(item, index) => {
        const cell = sharedRenderer(item, index === eventDisplayObjects.length - 1);
        if (horizontal && !isAlone) return <Box width={Math.min(width * 0.85, MAX_COLUMN_WIDTH)}>{cell}</Box>;
        if (!isChunked) return cell;
        return (
          <ScrollView
            key={`chunk.scroll.view.${index}`}
            horizontal={!horizontal}
            alwaysBounceVertical={!horizontal}
            contentContainerStyle={{ height, flexGrow: 1 }}
          >
            <Box>{cell}</Box>
          </ScrollView>
        );
      }}
    />
  );
}
