import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Box, Pill, PillGroup } from '#/design-system/talvora';
import { useScrollViewActiveItemFocus } from './useScrollViewActiveItemFocus';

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
