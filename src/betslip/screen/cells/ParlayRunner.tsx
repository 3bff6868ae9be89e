/*
 * Draws a leg of a combined bet within the wrapper that offers to delete it. The list item
 * supplies the runner, the joining lines and the paddings, and the runner's details are looked up
 * by the ids taken from it.
 */
import { Box } from '#/design-system/sportsbook/layout/Box';
import { getRunnerId } from '#/store/core/getRunnerId';
import { DeleteSelectionWrapper } from '../../deletion/DeleteSelectionWrapper';
import type { ParlayRunnerItem } from '../sections/betslipItem';
import { LiveUpdateRunnerDetailsBetSlip } from '../selection/LiveUpdateRunnerDetailsBetSlip';

/** A selection without inputs: a leg of a bet above or below. */
export function ParlayRunner(leg: Omit<ParlayRunnerItem, 'type'>) {
  // These defaults stand in only for undefined, so an item can still set its own spacing. The left
  // padding has no default and is passed on as it comes.
  const { runner, paddingTop = 'siblingSpace', paddingBottom = 'siblingSpace', paddingRight = 'screenEdge' } = leg;
  const { marketId, selectionId } = runner;
  return (
    <DeleteSelectionWrapper
      marketId={marketId}
      selectionId={selectionId}
      isLastItem={leg.isLast}
      showTopJoiningLine={leg.showTopJoiningLine}
      showBottomJoiningLine={leg.showBottomJoiningLine}
    >
      <Box
        paddingTop={paddingTop}
        paddingBottom={paddingBottom}
        paddingLeft={leg.paddingLeft}
        paddingRight={paddingRight}
      >
        <LiveUpdateRunnerDetailsBetSlip
          marketId={marketId}
          selectionId={selectionId}
          marketSelectionId={getRunnerId(runner)}
          // The bet around it says whether it can be cashed out.
          hideCashoutIndicator
          isSingleBet={false}
          hidePitcherDropdown
        />
      </Box>
    </DeleteSelectionWrapper>
  );
}
