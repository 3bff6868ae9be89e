/*
 * Shows the statistics in a view that scrolls sideways and shades the edges beyond which more
 * columns lie. Layout gives the view's place and width, the content reports its own width, and
 * scroll events give the offset; comparing them decides which shades are drawn. The shades are
 * siblings of the scrolling box and not its children, so they stay put while the columns move.
 */
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { GradientWrapperX } from '#/content-components/frames/GradientWrapperX';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { EnrichedRow } from '../data/playerMarketGroups';
import type { ColumnDef } from '../data/tables';
import { DataRows } from './DataRows';
import { HeaderRow } from './HeaderRow';

interface TableShadowProps {
  disableDynamicShadows: boolean;
  disableDynamicShadowLeft: boolean;
  disableDynamicShadowRight: boolean;
  /** Where the scrolling part begins. */
  offsetLeft: number;
}

const edges = { gradientColors: 'boxScoreTableShadow', gradientEdgeWidth: 12 } as const;

/** Both edges are shaded a little, and an edge with more beyond it is shaded twice. */
export const TableShadow = ({ offsetLeft, ...dynamic }: TableShadowProps) => (
  <>
    <GradientWrapperX {...edges} leftGradientLeftShift={offsetLeft} />
    {!dynamic.disableDynamicShadows && (
      <GradientWrapperX
        {...edges}
        leftGradientLeftShift={offsetLeft}
        disableLeft={dynamic.disableDynamicShadowLeft}
        disableRight={dynamic.disableDynamicShadowRight}
      />
    )}
  </>
);

/**
 * Lets the content grow to the width of the view when there are few columns; the cells, which grow
 * too, then share the spare room.
 */
const atLeastAsWide = { flexGrow: 1 } as const;

/** The figures: they scroll sideways together with their heads. */
export function ScrollingSet({ rows, columns }: { rows: readonly EnrichedRow[]; columns: readonly ColumnDef[] }) {
  const [contentWidth, setContentWidth] = useState(0);
  // The x is measured from the parent, so beside the player column it is where that column ends,
  // and the left shade is shifted by it.
  const [view, setView] = useState({ x: 0, width: 0 });
  const [isAtStart, setIsAtStart] = useState(true);
  // Starts as false, so the right edge is shaded twice before the first scroll. Content that fits
  // the view is dealt with apart, by disableDynamicShadows.
  const [isAtEnd, setIsAtEnd] = useState(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    setIsAtStart(x <= 0);
    // The end is reached when the offset and the view together cover the content: eight columns of
    // 65 make 520, and a view of 220 ends at x = 300.
    if (x > 0) setIsAtEnd(x + view.width >= contentWidth);
  }

  return (
    <>
      {/* A screen reader hears the figures with their player. */}
      <Box
        fill
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        onLayout={({ nativeEvent: { layout } }) => setView({ x: layout.x, width: layout.width })}
      >
        <ScrollView
          horizontal
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentContainerStyle={atLeastAsWide}
          onContentSizeChange={setContentWidth}
          onScroll={followScroll}
        >
          <Column grow>
            <HeaderRow columns={columns} />
            <DataRows rows={rows} columns={columns} />
          </Column>
        </ScrollView>
      </Box>
      <TableShadow
        disableDynamicShadows={contentWidth <= view.width}
        disableDynamicShadowLeft={isAtStart}
        disableDynamicShadowRight={isAtEnd}
        offsetLeft={view.x}
      />
    </>
  );
}
