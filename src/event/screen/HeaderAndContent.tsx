import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView as NativeScrollView, StyleSheet, View } from 'react-native';
import { Subject } from 'rxjs';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { usePressInView } from '#/design-system/sportsbook/lists/usePressInView';
import { HeaderGrowthContext } from './usePlaceBelowHeader';

/** For the tabs of a game and some of its prices, in points. */
const LEAST_ROOM = 200;

const styles = StyleSheet.create({
  page: { flex: 1 },
  contentOfPage: { flexGrow: 1 },
  // Browsers take the share of a page without a height for the height of the whole list.
  remainingRoom: { flexGrow: 1, flexBasis: 0 },
});

interface HeaderAndContentProps {
  header: ReactNode;
  children: ReactNode;
}

/**
 * The header of a game stays in sight while the lists below it scroll. Where it leaves them too little room, as a
 * tracker does on a low screen, it scrolls away and they get the whole page. On a page lower still their tabs follow it.
 */
export function HeaderAndContent({ header, children }: HeaderAndContentProps) {
  const [pageHeight, setPageHeight] = useState<number>();
  const [headerHeight, setHeaderHeight] = useState<number>();
  const page = useRef<NativeScrollView>(null);
  const offset = useRef(0);
  const keepPressInView = usePressInView({
    getView: () => page.current,
    getOffset: () => offset.current,
    scrollTo: (y) => page.current?.scrollTo({ y }),
  });
  const [growth] = useState(() => new Subject<number>());
  const leavesRoom = (height = 0) => pageHeight === undefined || pageHeight - height >= LEAST_ROOM;
  const wholePage = { height: Math.max(pageHeight ?? 0, LEAST_ROOM) };

  function measureHeader({ height }: { height: number }) {
    setHeaderHeight(height);
    const by = height - (headerHeight ?? height);
    if (by !== 0 && leavesRoom(height)) growth.next(by);
  }
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={styles.contentOfPage}
      ref={page}
      onLayout={(event) => {
        setPageHeight(event.nativeEvent.layout.height);
        keepPressInView(event);
      }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      // Whatever the header does once it is out of sight, what is read below it stays in place.
      maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
    >
      <Measure onLayout={measureHeader}>{header}</Measure>
      <View style={leavesRoom(headerHeight) ? styles.remainingRoom : wholePage}>
        <HeaderGrowthContext value={growth}>{children}</HeaderGrowthContext>
      </View>
    </ScrollView>
  );
}
