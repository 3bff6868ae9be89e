import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { Tab } from '#/content-components/pills/Tab';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import { calculateOffsetPosition, type TabLayout } from '#/navigation/contentTabs/offsetPosition';
import { mapStringIconToComponent } from '../components/pageIcons';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import type { TabBarData, TabRecord } from '../screenState/screenStateTypes';

export type DrawTab = (
  tab: TabRecord,
  press: () => void,
  isSelected: boolean,
  /** Leads to another tab of the bar. */
  pressTab: (tabId: string) => void,
) => ReactNode;

export const drawTab: DrawTab = ({ id, label, icon, count }, press, isSelected) => (
  <Tab
    id={id}
    label={label}
    icon={mapStringIconToComponent(icon, 20)}
    count={count}
    selected={isSelected}
    onTabClick={press}
  />
);

export interface TabStripProps {
  tabBarData: TabBarData;
  onPress(tabId: string): void;
  draw?: DrawTab;
  testID?: string;
  paddingTop?: BoxProps['pt'];
}

/** The tabs themselves, with the selected one in sight. */
export function TabStrip({ tabBarData, onPress, draw = drawTab, testID, paddingTop }: TabStripProps) {
  const { selectedTabId, tabs } = tabBarData;
  const { setTabBarScrollPos, tabBarScrollPosRef } = useDduiScreenContext().scrollPosTracking;
  const strip = useRef<ScrollView>(null);
  const [layouts, setLayouts] = useState<Readonly<Record<string, TabLayout>>>({});
  const offset = calculateOffsetPosition(selectedTabId, layouts);
  useEffect(() => {
    // The first tab leaves the strip where it is.
    if (offset <= 0) return;
    strip.current?.scrollTo({ x: offset });
    setTabBarScrollPos(offset);
  }, [offset, setTabBarScrollPos]);
  return (
    <Box
      width="100%"
      bg="backgroundSurface"
      pt={paddingTop}
      borderBottomWidth="borderWidthDefault"
      borderColor="borderSubtle"
      testID={testID}
    >
      <ScrollList
        data={tabs}
        scrollRef={strip}
        showsShadow
        onReadyToScroll={() => strip.current?.scrollTo({ x: tabBarScrollPosRef.current, animated: false })}
        dataRenderer={(tab) => (
          <Box
            key={`tab-${tab.id}`}
            testID={`tab-${tab.id}`}
            onLayout={({ nativeEvent: { layout } }) => setLayouts((known) => ({ ...known, [tab.id]: layout }))}
          >
            {draw(tab, () => onPress(tab.id), tab.id === selectedTabId, onPress)}
          </Box>
        )}
      />
    </Box>
  );
}
