import { Box, HeaderText } from '#/design-system/talvora';
import type { GraphColor } from './graphItem';

interface GraphBarProps {
  graphBarValue: number;
  graphBarHeight: `${number}%`;
  graphBarColour: GraphColor;
  /** Behind the value of a bar that is too short to hold it. */
  graphBarFloatingColour: GraphColor;
}

const BAR_WIDTH = 32;
const ZERO_BAR_WIDTH = 16;
/** Of a bar without a height, and of a value that stands above its bar. */
const VALUE_HEIGHT = 22;
/** Up to there, in percent of the graph, a bar has no room for its value, or hardly any. */
const SHORT_BAR = 13;
const COMPACT_BAR = 17;

/** One bar with its value. */
export function GraphBar({ graphBarValue, graphBarHeight, graphBarColour, graphBarFloatingColour }: GraphBarProps) {
  const percentage = parseInt(graphBarHeight, 10);
  const isZero = graphBarValue === 0;
  const isShort = !isZero && percentage <= SHORT_BAR;
  const valueTop = isZero ? 'space0' : percentage <= COMPACT_BAR ? 'space025' : 'space1';
  const value = (
    <HeaderText size="xs" textAlign="center" color={isZero || isShort ? 'contentDefault' : 'contentOnDark'}>
      {graphBarValue}
    </HeaderText>
  );
  return (
    <Box
      width={BAR_WIDTH}
      maxWidth="90%"
      height={isZero ? VALUE_HEIGHT : graphBarHeight}
      alignItems="center"
      borderStyle="solid"
      borderColor="coreGrey"
      borderBottomWidth={isZero ? 'borderWidth010' : 'borderWidth000'}
      testID="graphBarWrapper"
    >
      {isShort && (
        <Box
          position="absolute"
          top={-VALUE_HEIGHT}
          px="space1"
          borderRadius="borderRadius010"
          bg={graphBarFloatingColour}
        >
          {value}
        </Box>
      )}
      <Box
        flexGrow={1}
        width={isZero ? ZERO_BAR_WIDTH : '100%'}
        mb={isZero ? 'space1' : 'space0'}
        pt={valueTop}
        borderRadius="borderRadius010"
        bg={graphBarColour}
        testID="graphBarContent"
      >
        {!isShort && value}
      </Box>
    </Box>
  );
}
