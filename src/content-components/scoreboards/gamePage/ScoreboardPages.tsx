/*
 * Lays pages side by side in a horizontal scroller and marks the current one with a dot. The
 * scroll position decides which page is current: a swipe and an arrow both move the strip, its
 * scroll events reach `follow`, and that updates the dots and tells the parent. One measured width
 * serves for the size of the pages, for the offsets to scroll to and for reading an offset back,
 * so these three have to stay in step.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView as NativeScrollView } from 'react-native';
import { isWeb } from '#/config/platform/platformChecks';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { WIDEST_HEAD } from '#/event/model/headWidth';

/** A page counts as turned once this part of the next one shows. */
const TURNED_FROM = 0.4;

/**
 * With a width of 400, an offset of 150 is 0.375 of a page and still gives page 0, while 170 is
 * 0.425 and gives page 1. The part is measured from the left in both directions, so on the way
 * back page 0 counts again from an offset of 160 down. The result isn't limited to pages that
 * exist.
 */
export function pageAt(offset: number, width: number): number {
  const page = Math.floor(offset / width);
  return (offset % width) / width > TURNED_FROM ? page + 1 : page;
}

const centred = { alignItems: 'center' } as const;

interface ArrowProps {
  direction: 'previous' | 'next';
  /**
   * The box around the arrow keeps its size without it, so the dots don't move at the first and
   * last page.
   */
  isShown: boolean;
  onPress(): void;
}

const Arrow = ({ direction, isShown, onPress }: ArrowProps) => (
  <Box width={12} height={12}>
    {isShown && (
      <Touchable
        width={12}
        height={12}
        alignChildren="center"
        contentPosition="center"
        hitSlop={16}
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString(`scoreboard.pages.${direction}`)}
        onInteraction={onPress}
      >
        <Icon
          name={direction === 'previous' ? 'arrowLeft' : 'arrowRight'}
          width={3.53}
          height={6.35}
          fill="defaultScoreboardArrow"
        />
      </Touchable>
    )}
  </Box>
);

interface ScoreboardPagesProps {
  pages: readonly ReactNode[];
  /**
   * Called on a change only, so the parent has to assume page 0 at the start.
   */
  onPageChange(page: number): void;
}

/** Views of one scoreboard, side by side: a phone swipes them, a web page has arrows, too. */
export function ScoreboardPages({ pages, onPageChange }: ScoreboardPagesProps) {
  const display = useDisplayDimensions();
  // The display's width stands in until the strip itself has been measured.
  const [width, setWidth] = useState(display.width);
  const [current, setCurrent] = useState(0);
  const strip = useRef<NativeScrollView>(null);

  function follow(offset: number) {
    const page = pageAt(offset, width);
    // Most scroll events stay within a page and end here. So does a pull beyond either end: an
    // offset of -50 gives page -1.
    if (page === current || page < 0 || page >= pages.length) return;
    setCurrent(page);
    onPageChange(page);
  }
  // Leaves `current` alone: the scrolling this starts reports the new page through `follow`, so
  // the parent is told once.
  const turnTo = (page: number) => strip.current?.scrollTo({ x: page * width, animated: true });

  return (
    <Measure onLayout={(size) => setWidth(size.width)}>
      <ScrollView
        ref={strip}
        horizontal
        // Its arrow keys turn the pages, too, in a browser that doesn't see to it by itself.
        {...(isWeb && { tabIndex: 0 })}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={centred}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
      >
        {pages.map((page, index) => (
          <Box key={index} width={width} paddingX="screenEdge" alignChildren="center" overflow="hidden">
            <Box width="100%" maxWidth={WIDEST_HEAD}>
              {page}
            </Box>
          </Box>
        ))}
      </ScrollView>
      <Row alignChildren="center" contentPosition="center" paddingTop="small">
        {isWeb && <Arrow direction="previous" isShown={current > 0} onPress={() => turnTo(current - 1)} />}
        <Row gap="smaller">
          {pages.map((_, page) => (
            <Box
              key={page}
              width={6}
              height={6}
              borderRadius={3}
              backgroundColor={page === current ? 'scoreboardIndicatorPrimary' : 'scoreboardIndicatorSecondary'}
            />
          ))}
        </Row>
        {isWeb && <Arrow direction="next" isShown={current < pages.length - 1} onPress={() => turnTo(current + 1)} />}
      </Row>
    </Measure>
  );
}
