import { Box } from '#/design-system/sportsbook/layout/Box';
import { DeleteSelectionWrapper } from '../deletion/DeleteSelectionWrapper';
import type { SameGameParlayRunnerConflictItem } from '../screen/sections/betslipItem';
import { RunnerNames } from './RunnerNames';

/** A selection that can't be combined with the others of its game. */
export const SameGameParlayRunnerConflict = ({
  isFirst,
  isLast,
  sequence,
  marketId,
  selectionId,
}: Omit<SameGameParlayRunnerConflictItem, 'type'>) => (
  <DeleteSelectionWrapper
    marketId={marketId}
    selectionId={selectionId}
    isLastItem={isLast}
    overlapsNext
    backgroundColor="warningSubtle"
  >
    <Box paddingBottom={isLast ? 'siblingSpace' : 0}>
      <RunnerNames marketId={marketId} selectionId={selectionId} index={sequence} isFirst={isFirst} />
    </Box>
  </DeleteSelectionWrapper>
);
