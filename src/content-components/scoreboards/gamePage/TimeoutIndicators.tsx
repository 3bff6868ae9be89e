/*
 * Draws a team's timeouts as a row of thin bars, coloured by getIndicatorColor, with the number
 * left as the label for the whole row.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoardSide } from './scores/boardScore';

type Timeouts = NonNullable<BoardSide['timeouts']>;

/**
 * Marks count from 0, and `left` no longer includes the timeout being taken. With 2 left of 3,
 * marks 0 and 1 are available, and mark 2 is in use or, once that timeout is over, used.
 */
export function getIndicatorColor(mark: number, { left, isInUse }: Pick<Timeouts, 'left' | 'isInUse'>) {
  if (isInUse && mark === left) return 'timeoutIndicatorInUse';
  return mark < left ? 'timeoutIndicatorAvailable' : 'timeoutIndicatorUsed';
}

/** A mark for each timeout that a team may take. */
export const TimeoutIndicators = ({ total, ...timeouts }: Timeouts) => (
  <Row
    width="100%"
    height={2}
    contentPosition="center"
    accessible
    accessibilityLabel={QVLocalisedString('scoreboard.timeouts', { left: String(timeouts.left) })}
  >
    {Array.from({ length: total }, (_, mark) => (
      <Box key={mark} fill maxWidth={15} height={2} marginX={1} backgroundColor={getIndicatorColor(mark, timeouts)} />
    ))}
  </Row>
);
