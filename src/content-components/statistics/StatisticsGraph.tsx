import { roomForText } from '#/config/theme/textScale';
import { Box } from '#/design-system/talvora';
import { calculateGraphValues } from './calculateGraphValues';
import { GraphAxis } from './GraphAxis';
import { GraphBars } from './GraphBars';
import type { GraphColor, GraphItem } from './graphItem';
import { GraphKeyValueLine } from './GraphKeyValueLine';
import { GraphLabels } from './GraphLabels';

interface StatisticsGraphProps {
  graphItems?: readonly GraphItem[];
  /** What the bars are measured by; 0 draws no line. */
  lineValue?: number;
  /** Of the bars that reach the line. */
  optionalGraphColourStandard?: GraphColor;
  optionalGraphColourUnder?: GraphColor;
  optionalGraphColourZero?: GraphColor;
  optionalkeyValueLineColour?: GraphColor;
  showGraphAxisValues?: boolean;
  showGraphAxisLevels?: boolean;
}

const GRAPH_HEIGHT = 110;
const AXIS_VALUE_COUNT = 5;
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
  const { axisValues, axisLowerRange, keyValueLineYPosition } = calculateGraphValues(
    lineValue,
    graphItems,
    AXIS_VALUE_COUNT,
    GRAPH_HEIGHT,
    LINE_THICKNESS,
  );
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
