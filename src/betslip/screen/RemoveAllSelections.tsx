/*
 * Draws a row between two dividers whose press dispatches the thunk or action that clears and
 * closes the betslip. The press acts at once: this component asks for no confirmation and keeps no
 * state.
 */
import { RowDivider } from '#/design-system/sportsbook';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { clearAndCloseBetSlip } from '../receipts/clearAndCloseBetSlip';

/** Empties the betslip and returns to where the customer was before it. */
export function RemoveAllSelections({ marginBottom }: { marginBottom: number }) {
  const dispatch = useStoreDispatch();
  const { spacing } = useStyleTheme();
  // The margin passed in is increased by the theme's large spacing, so the row keeps a gap even at
  // a margin of 0; a margin of 120 leaves 120 plus that spacing below it.
  return (
    <Column marginBottom={marginBottom + spacing.large} backgroundColor="plain">
      <RowDivider fullWidth />
      <Touchable
        direction="row"
        accessibilityRole="button"
        minHeight={48}
        alignChildren="center"
        contentPosition="center"
        gap="siblingSpace"
        onInteraction={() => dispatch(clearAndCloseBetSlip(true))}
      >
        <Icon name="Delete" size={17} fill="error" />
        <Text color="error">{QVLocalisedString('betSlipContainer.straights.removeselections')}</Text>
      </Touchable>
      <RowDivider fullWidth />
    </Column>
  );
}
