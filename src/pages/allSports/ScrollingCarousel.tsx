/*
 * Moves a strip of lines upwards behind a window one line high. The index drives it all: one
 * effect slides the strip to the index, another sets the timer that raises it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { BodyText } from '#/design-system/talvora';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';

/**
 * Counted from the start of the move, which takes 500 of it, so a line rests for 3000
 * milliseconds.
 */
const LINE_STAYS = 3500;
const LINE_MOVES = 500;

interface Line {
  id: number;
  title: string;
}

interface ScrollingCarouselProps {
  items: readonly Line[];
  height: number;
}

/** Shows one line after the other. A copy of the first follows the last, so that the strip can begin anew unseen. */
export function ScrollingCarousel({ items, height }: ScrollingCarouselProps) {
  const isActive = useHostScreenIsActive();
  const [index, setIndex] = useState(0);
  const offset = useSharedValue(0);
  const [first] = items;
  // The copy's id is the count plus one, so the items' own ids should run from 1 for the keys to
  // stay unique.
  const lines = first ? [...items, { ...first, id: items.length + 1 }] : [];
  // Four items make five lines: index 4 shows the copy, and the next step leads to 0. As an effect
  // event it reads the current lines without restarting the timer.
  const advance = useEffectEvent(() => setIndex((last) => (last + 1 >= lines.length ? 0 : last + 1)));

  useEffect(() => {
    // The jump to 0 isn't animated, and goes unseen because copy and first line look alike.
    offset.set(index === 0 ? 0 : withTiming(-index * height, { duration: LINE_MOVES, easing: Easing.ease }));
  }, [index, height, offset]);
  useEffect(() => {
    if (!isActive || items.length === 0) return undefined;
    // At index 0 there is no wait, since the copy has already had its stay. An inactive screen
    // stops the timer but keeps the index.
    const timer = setTimeout(() => advance(), index === 0 ? 0 : LINE_STAYS);
    return () => clearTimeout(timer);
  }, [index, isActive, items.length]);

  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }), [offset]);
  if (!first) return null;
  return (
    <View style={{ height, overflow: 'hidden' }}>
      <Animated.View style={style}>
        {lines.map(({ id, title }) => (
          <View key={`${id}-scrolling-carousel`} style={{ height, justifyContent: 'center' }}>
            <BodyText color="contentSubtle" numberOfLines={1}>
              {title}
            </BodyText>
          </View>
        ))}
      </Animated.View>
    </View>
  );
}
