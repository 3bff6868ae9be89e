/*
 * Shows a row of slides in a paging scroll view and keeps the index that decides which edge
 * buttons are there. The measured width of the frame sizes the slides and turns scroll offsets
 * into slide numbers. A press sets the index first and then starts the scrolling; a swipe goes the
 * other way, from the scroll events to the index.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, View, type ScrollView as NativeScrollView } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';

interface CarouselProps {
  /**
   * The id is the React key of the slide and must be unique in the list.
   */
  slides: readonly { id: string; content: ReactNode }[];
}

const Arrow = () => (
  <Svg width={5} height={9} viewBox="0 0 5 9" aria-hidden>
    <Path
      d="M4 1L1 4.5L4 8"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/** Slides as wide as the card, one at a time: by swipe or by the buttons at its edges. */
export function Carousel({ slides }: CarouselProps) {
  const list = useRef<NativeScrollView>(null);
  // It is 0 until the first layout, and scroll events are ignored as long as it is, because they
  // are divided by it.
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  /** Nothing between two slides. */
  const visible = useRef<number | undefined>(0);
  /** A slide is the current one as soon as 60 % of it show. */
  function follow(offset: number) {
    // With a width of 300 an offset of 190 is 0.63, which is 0.37 away from 1 and counts as slide
    // 1; an offset of 150 is 0.5 and counts as none.
    const nearest = Math.round(offset);
    const next = Math.abs(offset - nearest) <= 0.4 ? nearest : undefined;
    // Only the arrival at another slide sets the index. After a press the first events still
    // report the old slide, and without this comparison they would take the index back.
    if (next !== undefined && next !== visible.current) setIndex(next);
    visible.current = next;
  }
  /** Counts at once: a second press goes one further. */
  function turnTo(next: number) {
    setIndex(next);
    list.current?.scrollTo({ x: next * width, animated: true });
  }
  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => width > 0 && follow(nativeEvent.contentOffset.x / width)}
        testID="carousel"
      >
        {slides.map(({ id, content }) => (
          <View key={id} style={{ width, height: '100%' }}>
            {content}
          </View>
        ))}
      </ScrollView>
      {index > 0 && (
        <Pressable
          style={[styles.button, styles.previous]}
          accessibilityRole="button"
          accessibilityLabel="Previous Slide"
          onPress={() => turnTo(index - 1)}
          testID="previousSlide"
        >
          <Arrow />
        </Pressable>
      )}
      {index < slides.length - 1 && (
        <Pressable
          style={[styles.button, styles.next]}
          accessibilityRole="button"
          accessibilityLabel="Next Slide"
          onPress={() => turnTo(index + 1)}
          testID="nextSlide"
        >
          <Arrow />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The arrow is drawn pointing left, so the button for the next slide is turned by 180 degrees.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  button: { position: 'absolute', top: 0, bottom: 0, width: 45, padding: 10, justifyContent: 'center' },
  previous: { left: 0 },
  next: { right: 0, transform: [{ rotate: '180deg' }] },
});
