import { type ReactNode, type Ref, useRef } from 'react';
import { type ScrollView, type ScrollViewProps, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import ListShadow, { type Orientation } from './ListShadow';

interface ScrollListProps<Item> extends Pick<
  ScrollViewProps,
  'bounces' | 'accessible' | 'keyboardShouldPersistTaps' | 'testID'
> {
  data: readonly Item[];
  /** More items will follow: until then nothing can be brought into view, and the list doesn't fade out. */
  isPartial?: boolean;
  /** Gives its view a key. */
  dataRenderer: (item: Item, index: number) => ReactNode;
  orientation?: Orientation;
  /** Fades the list out where it can be scrolled on. */
  showsShadow?: boolean;
  /** From over the content to the outer edge; by default those of the surface that the list stands on. */
  shadowColors?: readonly string[];
  shadowSpread?: number;
  showsScrollIndicator?: boolean;
  scrollRef?: Ref<ScrollView>;
  /** Called once, when the items have their places: only then can one of them be brought into view. */
  onReadyToScroll?: () => void;
  /** Told of each new offset. */
  onScrolled?: (offset: number) => void;
}

/** A short row or column of chips or tiles. A long list belongs into one that recycles. */
export function ScrollList<Item>({
  data,
  isPartial = false,
  dataRenderer,
  orientation = 'horizontal',
  showsShadow = false,
  shadowColors,
  shadowSpread,
  showsScrollIndicator = false,
  bounces = false,
  scrollRef,
  onReadyToScroll,
  onScrolled,
  ...props
}: ScrollListProps<Item>) {
  const { colors, space } = useExtendedTheme();
  const isHorizontal = orientation === 'horizontal';
  const scrollOffset = useSharedValue(0);
  const maxScrollOffset = useSharedValue(0);
  const measured = useRef({ viewport: 0, content: 0, isReady: false });

  function measure(part: 'viewport' | 'content', width: number, height: number) {
    const lengths = measured.current;
    lengths[part] = isHorizontal ? width : height;
    if (lengths.viewport === 0 || lengths.content === 0) return;
    maxScrollOffset.set(Math.max(0, lengths.content - lengths.viewport));
    if (lengths.isReady || isPartial) return;
    lengths.isReady = true;
    onReadyToScroll?.();
  }
  const followScroll = useAnimatedScrollHandler(
    ({ contentOffset }) => {
      const offset = isHorizontal ? contentOffset.x : contentOffset.y;
      scrollOffset.set(offset);
      if (onScrolled) scheduleOnRN(onScrolled, offset);
    },
    [isHorizontal, scrollOffset, onScrolled],
  );

  const list = (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      {...props}
      ref={scrollRef}
      horizontal={isHorizontal}
      bounces={bounces}
      showsHorizontalScrollIndicator={showsScrollIndicator}
      showsVerticalScrollIndicator={showsScrollIndicator}
      // A row is as high as its items, whatever room its parent has.
      style={isHorizontal && { flexGrow: 0 }}
      onScroll={showsShadow || onScrolled ? followScroll : undefined}
      onLayout={({ nativeEvent: { layout } }) => measure('viewport', layout.width, layout.height)}
      onContentSizeChange={(width, height) => measure('content', width, height)}
    >
      {data.map(dataRenderer)}
    </Animated.ScrollView>
  );
  if (!showsShadow) return list;
  return (
    <View style={{ flexShrink: 1 }}>
      <ListShadow
        isHidden={isPartial}
        orientation={orientation}
        shadowColors={shadowColors ?? [`${colors.backgroundSurface}00`, colors.backgroundSurface]}
        shadowSpread={shadowSpread ?? space.space5}
        scrollOffset={scrollOffset}
        maxScrollOffset={maxScrollOffset}
      >
        {list}
      </ListShadow>
    </View>
  );
}
