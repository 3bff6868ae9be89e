/*
 * Works out one scale from the values and the line, then lays three layers over the same area: the
 * axis, the line with its value, and the bars. The axis and the line are positioned absolutely, so
 * only the bars and the labels below them give the graph its height. The layers share no layout,
 * so they agree only because they get the same height and the results of one calculation. Bars and
 * labels sit in the same margins and split the width alike, which keeps each label under its bar.
 */
import { roomForText } from '#/config/theme/textScale';
import { BodyText, Box, Flex, HeaderText } from '#/design-system/talvora';
import { DashedHorizontalLine, LinePosition } from '../graphLine/DashedHorizontalLine';
import { calculateGraphValues } from './calculateGraphValues';
import { GraphBars } from './GraphBars';
import type { GraphColor, GraphItem } from './graphItem';

interface GraphAxisProps {
  /** From the top, each at the top of its row. */
  axisValues: readonly number[];
  showGraphAxisValues: boolean;
  /**
   * Also adds a line below the last row, where the scale has its lower end.
   */
  showGraphAxisLevels: boolean;
}

/**
 * Spread into each level line; only the last one adds a position, to sit at the bottom of the
 * graph.
 */
const LEVEL = { lineColor: 'borderDefault', lineHeight: 1 } as const;

/** What the bars are read against. */
const GraphAxis = ({ axisValues, showGraphAxisValues, showGraphAxisLevels }: GraphAxisProps) => (
  <Box
    width="100%"
    height="100%"
    borderStyle="solid"
    borderBottomWidth={0.5}
    borderColor="borderSubtle"
    testID="graphAxisWrapper"
  >
    {axisValues.map((value, row) => (
      <Box key={row} flex={1} testID="graphAxisRow">
        {showGraphAxisLevels && <DashedHorizontalLine {...LEVEL} />}
        {showGraphAxisValues && (
          <BodyText size="xs" testID={`graphAxisValue${row}`}>
            {value}
          </BodyText>
        )}
      </Box>
    ))}
    {showGraphAxisLevels && <DashedHorizontalLine {...LEVEL} alignToPosition={LinePosition.Bottom} />}
  </Box>
);

interface GraphKeyValueLineProps {
  lineValue: number;
  /**
   * The wrapper takes this height too, not that of the taller value box, so its top position is
   * that of the line itself.
   */
  lineHeight: number;
  /**
   * Fills the box behind the value as well as the line.
   */
  keyValueLineColour: GraphColor;
}

/** The value that the bars are measured by, and its line across the graph. */
const GraphKeyValueLine = ({ lineValue, lineHeight, keyValueLineColour }: GraphKeyValueLineProps) => (
  <Flex width="100%" height={lineHeight} align="center" testID="lineMainWrapper">
    <Box height={23} justifyContent="center" px="space05" borderRadius="borderRadius010" bg={keyValueLineColour}>
      <HeaderText size="sm" color="contentOnDark">
        {lineValue}
      </HeaderText>
    </Box>
    <Box flex={1} testID="lineMain">
      <DashedHorizontalLine lineColor={keyValueLineColour} lineHeight={lineHeight} />
    </Box>
  </Flex>
);

/** What each bar stands for, below it. */
const GraphLabels = ({ graphItems = [] }: { graphItems?: readonly GraphItem[] }) => (
  <Flex>
    {graphItems.map(({ graphLabel, uniqueId }, index) => (
      <Flex
        key={uniqueId}
        direction="column"
        flex={1}
        align="center"
        overflow="hidden"
        testID={`graphLabelsItem_${index}`}
      >
        {graphLabel}
      </Flex>
    ))}
  </Flex>
);

interface StatisticsGraphProps {
  /**
   * Without items the axis still has a scale: with no line it runs from 5 down to 1 over a lower
   * end of 0.
   */
  graphItems?: readonly GraphItem[];
  /** What the bars are measured by; 0 draws no line. */
  lineValue?: number;
  /** Of the bars that reach the line. */
  optionalGraphColourStandard?: GraphColor;
  /**
   * Of the bars below the line, except those of zero.
   */
  optionalGraphColourUnder?: GraphColor;
  /**
   * Also the background of a number that floats above a bar too short to hold it.
   */
  optionalGraphColourZero?: GraphColor;
  optionalkeyValueLineColour?: GraphColor;
  showGraphAxisValues?: boolean;
  /**
   * Independent of the axis values: either can be shown without the other.
   */
  showGraphAxisLevels?: boolean;
}

/**
 * Goes into the calculation, the axis box and the bar box. They must stay equal, or the line would
 * no longer meet the top of a bar with the same value.
 */
const GRAPH_HEIGHT = 110;
/**
 * The number of rows, and so of axis values. The lower end of the scale comes on top of these,
 * without a number.
 */
const AXIS_VALUE_COUNT = 5;
/**
 * The calculation takes half of it off the top so that the line's middle marks the value: 5 on a
 * scale from 0 to 10 lies at 55, and the line starts at 54.
 */
const LINE_THICKNESS = 2;
/** For the value at the line's end. */
const LINE_VALUE_WIDTH = roomForText(40);

/** How a series of values compares with one of them, such as a player's last games with a line. */
export function StatisticsGraph({
  graphItems,
  lineValue = 0,
  optionalGraphColourStandard = 'coreGreen',
  optionalGraphColourUnder = 'coreGrey',
  optionalGraphColourZero = 'backgroundBase',
  optionalkeyValueLineColour = 'coreBlue',
  showGraphAxisValues = false,
  showGraphAxisLevels = false,
}: StatisticsGraphProps) {
  // With values of 210 and 288 and a line at 224.5, the rows are 300, 240, 180, 120 and 60 over a
  // lower end of 0, and the line's top is at about 26.7. The first axis value is the upper end of
  // the scale, which the bars get as their upper range.
  const { axisValues, axisLowerRange, keyValueLineYPosition } = calculateGraphValues(
    lineValue,
    graphItems,
    AXIS_VALUE_COUNT,
    GRAPH_HEIGHT,
    LINE_THICKNESS,
  );
  // Without a line there is no value to make room for at the left, so the bars get the narrow
  // margin on both sides.
  return (
    <Box width="100%" mt="space3">
      <Box position="absolute" top={0} width="100%" height={GRAPH_HEIGHT}>
        <GraphAxis
          axisValues={axisValues}
          showGraphAxisValues={showGraphAxisValues}
          showGraphAxisLevels={showGraphAxisLevels}
        />
      </Box>
      {lineValue > 0 && (
        <Box position="absolute" top={keyValueLineYPosition} width="100%" testID="lineMainPositioningWrapper">
          <GraphKeyValueLine
            lineValue={lineValue}
            lineHeight={LINE_THICKNESS}
            keyValueLineColour={optionalkeyValueLineColour}
          />
        </Box>
      )}
      <Box ml={lineValue === 0 ? 'space2' : LINE_VALUE_WIDTH} mr="space2" gap="space1">
        <Box height={GRAPH_HEIGHT}>
          <GraphBars
            graphItems={graphItems}
            lineValue={lineValue}
            axisUpperRange={axisValues[0] ?? 0}
            axisLowerRange={axisLowerRange}
            graphColourStandard={optionalGraphColourStandard}
            graphColourUnder={optionalGraphColourUnder}
            graphColourZero={optionalGraphColourZero}
          />
        </Box>
        <GraphLabels graphItems={graphItems} />
      </Box>
    </Box>
  );
}
