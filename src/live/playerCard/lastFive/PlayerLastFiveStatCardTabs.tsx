/*
 * Draws the statistics as a scrolling row of pills and brings the active one into view. The items
 * report their positions as they are laid out, and a delayed effect scrolls to the position stored
 * for the active index. The parent holds the active tab; this code keeps just the positions.
 */
import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView as NativeScrollView } from 'react-native';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Box, Pill, PillGroup } from '#/design-system/talvora';

interface ActiveItem {
  activeIndex: number;
  /** Until the items have their places. */
  onMountScrollDelay?: number;
}

/** Scrolls a row of items to the one that is active. */
function useScrollViewActiveItemFocus({ activeIndex, onMountScrollDelay = 300 }: ActiveItem) {
  const scrollViewRef = useRef<NativeScrollView>(null);
  // A ref rather than state, so that storing a position causes no new render.
  const lefts = useRef<(number | undefined)[]>([]);

  useEffect(() => {
    // The delay applies to later changes of the active item too, not just to mounting.
    const timer = setTimeout(() => {
      const x = lefts.current[activeIndex];
      // Nothing is scrolled if the item has no position yet, or if the index is -1 because no tab
      // matches.
      if (x !== undefined) scrollViewRef.current?.scrollTo({ x });
    }, onMountScrollDelay);
    // Cancels a pending scroll, so that of two quick changes only the last one moves the row.
    return () => clearTimeout(timer);
  }, [activeIndex, onMountScrollDelay]);

  return {
    scrollViewRef,
    /** For the `onLayout` of each item. */
    setItemLayout: (index: number) => (event: LayoutChangeEvent) => {
      // Relative to the parent of the item, so the items must be direct children of one container.
      lefts.current[index] = event.nativeEvent.layout.x;
    },
  };
}

interface StatCardTab {
  /** Also what tells one tab from another. */
  label: string;
}

interface PlayerLastFiveStatCardTabsProps {
  activeTab: string | undefined;
  setActiveTab(label: string): void;
  tabOptions: readonly StatCardTab[];
}

/** The statistics of which there are markets. */
export function PlayerLastFiveStatCardTabs({ activeTab, setActiveTab, tabOptions }: PlayerLastFiveStatCardTabsProps) {
  const activeIndex = tabOptions.findIndex(({ label }) => label === activeTab);
  const { scrollViewRef, setItemLayout } = useScrollViewActiveItemFocus({ activeIndex });
  // Has to stay below the hook, which must run at every render.
  if (tabOptions.length === 0) return null;
  return (
    <ScrollView ref={scrollViewRef} horizontal showsHorizontalScrollIndicator={false}>
      <PillGroup px="space4" py="space2">
        {tabOptions.map(({ label }, index) => (
          <Box key={label} onLayout={setItemLayout(index)}>
            <Pill selected={label === activeTab} onPress={() => setActiveTab(label)}>
              {label}
            </Pill>
          </Box>
        ))}
      </PillGroup>
    </ScrollView>
  );
}
