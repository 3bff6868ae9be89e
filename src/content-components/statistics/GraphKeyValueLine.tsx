/*
 * Puts the value in a filled box at the left and lets the dashed line take the remaining width.
 * The wrapper is only as high as the line, so the centred box of 23 sticks out equally above and
 * below it.
 */
import { Box, Flex, HeaderText } from '#/design-system/talvora';
import { DashedHorizontalLine } from '../graphLine/DashedHorizontalLine';
import type { GraphColor } from './graphItem';

interface GraphKeyValueLineProps {
  lineValue: number;
  /**
   * Height of the wrapper and of the line alike, so whoever places the wrapper places the line's
   * upper edge.
   */
  lineHeight: number;
  keyValueLineColour: GraphColor;
}

/** The value that the bars are measured by, and its line across the graph. */
export const GraphKeyValueLine = ({ lineValue, lineHeight, keyValueLineColour }: GraphKeyValueLineProps) => (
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
