import { DeleteSelectionWrapper } from '../deletion/DeleteSelectionWrapper';
import type { SameGameParlayRunnerItem } from '../screen/sections/betslipItem';
import { RunnerNames } from './RunnerNames';

/** One selection of a same game parlay. */
export const SameGameParlayRunner = ({
  isFirst,
  isLast,
  sequence,
  numberOfSelections,
  marketId,
  selectionId,
  showTopJoiningLine,
  showBottomJoiningLine,
}: Omit<SameGameParlayRunnerItem, 'type'>) => (
  <DeleteSelectionWrapper
    marketId={marketId}
    selectionId={selectionId}
    isLastItem={isLast}
    overlapsNext
    showTopJoiningLine={showTopJoiningLine}
    showBottomJoiningLine={showBottomJoiningLine}
  >
    <RunnerNames
      marketId={marketId}
      selectionId={selectionId}
      index={sequence}
      numberOfSelections={numberOfSelections}
      isFirst={isFirst}
    />
  </DeleteSelectionWrapper>
);
