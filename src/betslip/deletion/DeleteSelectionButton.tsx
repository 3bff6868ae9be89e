import { SelectionInteractionLocation, SelectionInteractionType } from '#/markets/model/selectionInteraction';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { useOptimisticDeleteContext } from './OptimisticDeleteProvider';
import { removeSelectionByBetKey } from './removeSelectionByBetKey';

const click = { type: SelectionInteractionType.Click, location: SelectionInteractionLocation.BetSlip };

interface DeleteSelectionButtonProps {
  marketSelectionId: string;
  selectionName: string;
  showTopJoiningLine: boolean;
  showBottomJoiningLine: boolean;
  iconTopAligned: boolean;
}

const JoiningLine = ({ isShown }: { isShown: boolean }) => (
  <Box fill width={1} borderLeftWidth={isShown ? 1 : 0} borderLeftColor="internal" />
);

/** Takes a selection off the betslip. The lines above and below join the legs of one bet. */
export function DeleteSelectionButton(props: DeleteSelectionButtonProps) {
  const { marketSelectionId, selectionName, iconTopAligned } = props;
  const { markAsDeleted } = useOptimisticDeleteContext();
  const dispatch = useStoreDispatch();
  return (
    <Touchable
      width={44}
      minHeight={44}
      alignChildren="center"
      contentPosition={iconTopAligned ? 'start' : 'center'}
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('betSlipContainer.parlayCell.removeLeg', { selectionName })}
      onInteraction={() => {
        markAsDeleted(marketSelectionId);
        dispatch(removeSelectionByBetKey(marketSelectionId, click));
      }}
    >
      {iconTopAligned ? (
        <Box paddingTop="base" paddingBottom="smaller" />
      ) : (
        <JoiningLine isShown={props.showTopJoiningLine} />
      )}
      <Icon name="removeCircle" size={15} fill="error" />
      {!iconTopAligned && <JoiningLine isShown={props.showBottomJoiningLine} />}
    </Touchable>
  );
}
