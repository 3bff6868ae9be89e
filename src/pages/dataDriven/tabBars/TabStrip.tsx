import { type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { Tab } from '#/content-components/pills/Tab';
import { ScrollList } from '#/content-components/scrollList/ScrollList';
import { Box } from '#/design-system/talvora';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import type { TabLayout } from '#/navigation/contentTabs/offsetPosition';
import { mapStringIconToComponent } from '../components/pageIcons';
import { useDduiScreenContext } from '../screenState/DduiScreenContext';
import { useRowInSight } from '../useRowInSight';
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
  /** Drawn anew, it stands where the customer has left it; for one strip of a page. */
  keepsPlace?: boolean;
}

/** A list that keeps the tabs in sight draws them a second time: each strip stands where the customer left the other. */
function usePlaceOfStrip(strip: RefObject<ScrollView | null>, isKept: boolean) {
  const { setTabBarScrollPos, tabBarScrollPosRef, tabBarScrollForceAdjust } = useDduiScreenContext().scrollPosTracking;
  function take() {
    if (isKept) strip.current?.scrollTo({ x: tabBarScrollPosRef.current, animated: false });
  }
  const takeAnew = useEffectEvent(take);
  const handOn = useEffectEvent(() => {
    if (isKept) setTabBarScrollPos(tabBarScrollPosRef.current, true);
  });
  useEffect(() => takeAnew(), [tabBarScrollForceAdjust]);
  useEffect(() => () => handOn(), []);
  return {
    take,
    remember: isKept ? setTabBarScrollPos : undefined,
    isTaken: () => isKept && tabBarScrollPosRef.current > 0,
  };
}

/** The tabs themselves, with the selected one in the middle. */
export function TabStrip({
  tabBarData,
  onPress,
  draw = drawTab,
  testID,
  paddingTop,
  keepsPlace = true,
}: TabStripProps) {
  const { selectedTabId, tabs } = tabBarData;
  const strip = useRef<ScrollView>(null);
  const place = usePlaceOfStrip(strip, keepsPlace);
  const [layouts, setLayouts] = useState<Readonly<Record<string, TabLayout>>>({});
  const centredId = useRef(selectedTabId);
  const [width, setWidth] = useState<number>();
  const selected = layouts[selectedTabId];
  const offset = selected && width && Math.max(0, selected.x + (selected.width - width) / 2);
  useWhenOpened(`${selectedTabId} ${offset}`, () => {
    // A tab that only changes its size stays where the customer has scrolled it.
    const isInPlace = selectedTabId === centredId.current && place.isTaken();
    if (offset === undefined || isInPlace) return;
    centredId.current = selectedTabId;
    strip.current?.scrollTo({ x: offset });
  });
  return (
    <Box
      accessibilityRole="tablist"
      width="100%"
      bg="backgroundSurface"
      pt={paddingTop}
      borderBottomWidth="borderWidthDefault"
      borderColor="borderSubtle"
      testID={testID}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
    >
      <ScrollList
        {...useRowInSight(tabs)}
        scrollRef={strip}
        showsShadow
        onReadyToScroll={place.take}
        onScrolled={place.remember}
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
