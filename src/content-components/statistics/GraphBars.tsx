/*
 * Turns each value into a height and a colour and hands both to a bar in a column of its own.
 * Columns share the width equally and push their bar to the bottom, so the percentages count from
 * one base line. The parent must give a definite height, and a scale whose two ends differ.
 */
import { Flex } from '#/design-system/talvora';
import { GraphBar } from './GraphBar';
import type { GraphColor, GraphItem } from './graphItem';

interface GraphBarsProps {
  graphItems?: readonly GraphItem[];
  lineValue: number;
  axisUpperRange: number;
  axisLowerRange: number;
  graphColourStandard: GraphColor;
  graphColourUnder: GraphColor;
  graphColourZero: GraphColor;
}

/** How high a bar is, in percent of the graph. */
export function getGraphBarValues(value: number, axisLowerRange: number, axisUpperRange: number) {
  // On a scale from -3 to 12 a value of 0 gives 3 / 15, a bar of 20%. Equal ends would divide by
  // zero.
  const share = (value - axisLowerRange) / (axisUpperRange - axisLowerRange);
  // Whole percents: 1.5 on a scale from 0 to 10 becomes "15%". The bar reads the number back to
  // decide whether its value fits inside.
  return { graphBarHeight: `${Math.round(share * 100)}%` } as const;
}

type BarColours = Pick<GraphBarsProps, 'graphColourStandard' | 'graphColourUnder' | 'graphColourZero'>;

export function getGraphBarColour(value: number, lineValue: number, colours: BarColours) {
  // Comes first, as 0 would otherwise count as under any positive line.
  if (value === 0) return colours.graphColourZero;
  // A value equal to the line has reached it and gets the standard colour.
  return value < lineValue ? colours.graphColourUnder : colours.graphColourStandard;
}

/** The bars side by side, on one base line. */
export const GraphBars = ({
  graphItems = [],
  lineValue,
  axisUpperRange,
  axisLowerRange,
  ...colours
}: GraphBarsProps) => (
  <Flex height="100%">
    {graphItems.map(({ value, uniqueId }, index) => (
      <Flex
        key={uniqueId}
        direction="column"
        flex={1}
        height="100%"
        align="center"
        justify="end"
        testID={`graphBarsItem_${index}`}
      >
        <GraphBar
          {...getGraphBarValues(value, axisLowerRange, axisUpperRange)}
          graphBarValue={value}
          graphBarColour={getGraphBarColour(value, lineValue, colours)}
          graphBarFloatingColour={colours.graphColourZero}
        />
      </Flex>
    ))}
  </Flex>
);
