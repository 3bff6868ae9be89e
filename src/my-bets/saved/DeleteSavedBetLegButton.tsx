import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';

interface DeleteSavedBetLegButtonProps {
  isFirstLeg: boolean;
  isLastLeg: boolean;
  removeSavedBetLeg: () => void;
}

const Line = ({ isShown }: { isShown: boolean }) => (
  <Box fill width={1} backgroundColor={isShown ? 'rowDivider' : 'transparent'} />
);

/** Takes a leg out of a saved bet; on the line that joins the legs. */
export const DeleteSavedBetLegButton = ({ isFirstLeg, isLastLeg, removeSavedBetLeg }: DeleteSavedBetLegButtonProps) => (
  <Touchable
    width={44}
    alignSelf="stretch"
    alignChildren="center"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('betSlipContainer.savedBets.removeSavedLeg')}
    onInteraction={removeSavedBetLeg}
  >
    <Line isShown={!isFirstLeg} />
    <Icon name="removeCircle" size={15} fill="error" />
    <Line isShown={!isLastLeg} />
  </Touchable>
);
