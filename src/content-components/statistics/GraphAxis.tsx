/*
 * Divides the height its parent gives it into equal rows, one for each axis value, and puts the
 * optional level line and number at the top of each. The lower end of the scale therefore has no
 * number, only the bottom border and, with levels shown, a closing line.
 */
import { BodyText, Box } from '#/design-system/talvora';
import { DashedHorizontalLine, LinePosition } from '../graphLine/DashedHorizontalLine';

interface GraphAxisProps {
  /** From the top, each at the top of its row. */
  axisValues: readonly number[];
  showGraphAxisValues: boolean;
  /**
   * Five rows show six lines: one at the top of each and one at the very bottom.
   */
  showGraphAxisLevels: boolean;
}

/**
 * Shared by the row lines and the closing line, so that they look the same.
 */
const LEVEL = { lineColor: 'borderDefault', lineHeight: 1 } as const;

/** What the bars are read against. */
export const GraphAxis = ({ axisValues, showGraphAxisValues, showGraphAxisLevels }: GraphAxisProps) => (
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
