/*
 * Draws the joining lines and delete icon of one leg and removes its selection on a press. The
 * press first hides the selection through the shared optimistic set, then dispatches the removal
 * from the store. It needs an OptimisticDeleteProvider above it, since the context hook throws
 * without one.
 */
import { SelectionInteractionLocation, SelectionInteractionType } from '#/markets/model/selectionInteraction';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { LegConnector } from '../betCell/LegConnector';
import { useOptimisticDeleteContext } from './OptimisticDeleteProvider';
import { removeSelectionByBetKey } from './removeSelectionByBetKey';

/**
 * Kept outside the component because a press here reports the same interaction for each selection.
 */
const click = { type: SelectionInteractionType.Click, location: SelectionInteractionLocation.BetSlip };

interface DeleteSelectionButtonProps {
  marketSelectionId: string;
  selectionName: string;
  showTopJoiningLine: boolean;
  showBottomJoiningLine: boolean;
  iconTopAligned: boolean;
}

/** Takes a selection off the betslip. */
export function DeleteSelectionButton({ marketSelectionId, selectionName, ...lines }: DeleteSelectionButtonProps) {
  const { markAsDeleted } = useOptimisticDeleteContext();
  const dispatch = useStoreDispatch();
  return (
    <LegConnector
      {...lines}
      accessibilityLabel={QVLocalisedString('betSlipContainer.parlayCell.removeLeg', { selectionName })}
      onDelete={() => {
        // Does nothing while the feature flag is off; the row then goes only through the dispatch
        // below.
        markAsDeleted(marketSelectionId);
        dispatch(removeSelectionByBetKey(marketSelectionId, click));
      }}
    />
  );
}
