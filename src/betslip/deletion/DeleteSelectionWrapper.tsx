/*
 * Shows one selection as a row that can be swiped away or removed by its icon, and shows nothing
 * once the selection is gone. A swipe reaches the removal only after the row has slid out, while a
 * press on the icon gets there directly, without the slide. Both ways mark the selection in the
 * shared optimistic set and then dispatch the store removal, differing only in the interaction
 * they report.
 */
import type { ReactNode } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor } from '#/design-system/sportsbook/styles/styleProps';
import { SelectionInteractionLocation, SelectionInteractionType } from '#/markets/model/selectionInteraction';
import { getEventName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { LegConnector } from '../betCell/LegConnector';
import { AnimatedDeletionWrapper } from './AnimatedDeletionWrapper';
import { useOptimisticDeleteContext } from './OptimisticDeleteProvider';
import { removeSelectionByBetKey } from './removeSelectionByBetKey';
import { useGetSelectionDetails } from './useGetSelectionDetails';

interface DeleteSelectionWrapperProps {
  marketId: string;
  selectionId: number;
  /**
   * Left undefined, this and overlapsNext fall back to false in AnimatedDeletionWrapper.
   */
  isLastItem?: boolean;
  overlapsNext?: boolean;
  showTopJoiningLine?: boolean;
  showBottomJoiningLine?: boolean;
  /**
   * Fills the moving row. While a swipe is under way the frame behind it has the error colour,
   * which would show through a row without a fill.
   */
  backgroundColor?: BackgroundColor;
  /** For tall rows: the icon stands beside the first line. */
  iconTopAligned?: boolean;
  children: ReactNode;
}

/** The row of a selection, which a press on its icon or a swipe takes off the betslip. */
export function DeleteSelectionWrapper({
  marketId,
  selectionId,
  isLastItem,
  overlapsNext,
  showTopJoiningLine = false,
  showBottomJoiningLine = false,
  backgroundColor = 'plain',
  iconTopAligned = false,
  children,
}: DeleteSelectionWrapperProps) {
  // One id serves three lookups: the betslip's selections, the optimistic set and the removal
  // thunk. They must agree, or a removed row would stay on the screen.
  const marketSelectionId = getRunnerId({ marketId, selectionId });
  const { runnerName } = useGetSelectionDetails({ marketId, selectionId });
  // Selections of several games may have the same name.
  const eventName = useStateSelector((state) => getEventName(state, getMarket(state, marketId)?.eventId ?? 0));
  const { markAsDeleted, isOptimisticallyDeleted } = useOptimisticDeleteContext();
  const dispatch = useStoreDispatch();
  // A bet keeps its legs until it is priced anew, also those that the customer has removed.
  const isOnBetslip = useStateSelector(({ betslip }) => betslip.selections[marketSelectionId] !== undefined);
  // Stands below the hooks because React needs the same hooks to run on each render. Either
  // condition is enough: the store no longer has the selection, or the customer has just removed
  // it.
  if (!isOnBetslip || isOptimisticallyDeleted(marketSelectionId)) return null;
  // Shared by both ways out; the type is what tells a swipe from a click in the reported
  // interaction.
  function remove(type: SelectionInteractionType) {
    markAsDeleted(marketSelectionId);
    dispatch(removeSelectionByBetKey(marketSelectionId, { type, location: SelectionInteractionLocation.BetSlip }));
  }
  return (
    <AnimatedDeletionWrapper
      isLastItem={isLastItem}
      overlapsNext={overlapsNext}
      onCompletion={() => remove(SelectionInteractionType.Swipe)}
    >
      <Row backgroundColor={backgroundColor}>
        <LegConnector
          accessibilityLabel={QVLocalisedString('betSlipContainer.parlayCell.removeLeg', {
            selectionName: [runnerName, eventName].filter(Boolean).join(', '),
          })}
          showTopJoiningLine={showTopJoiningLine}
          showBottomJoiningLine={showBottomJoiningLine}
          iconTopAligned={iconTopAligned}
          onDelete={() => remove(SelectionInteractionType.Click)}
        />
        <Box fill>{children}</Box>
      </Row>
    </AnimatedDeletionWrapper>
  );
}
