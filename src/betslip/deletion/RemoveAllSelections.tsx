/*
 * Connects the plain button to the store: a press dispatches the clearing thunk with logging
 * switched on. The theme's large spacing is added to the margin that the caller asks for.
 */
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { RemoveAllButton } from './RemoveAllButton';
import { clearAndCloseBetSlip } from './clearAndCloseBetSlip';

/** Empties the betslip and returns to where the customer was before it. */
export function RemoveAllSelections({ marginBottom }: { marginBottom: number }) {
  const dispatch = useStoreDispatch();
  const { spacing } = useStyleTheme();
  return (
    <RemoveAllButton
      marginBottom={marginBottom + spacing.large}
      text={QVLocalisedString('betSlipContainer.straights.removeselections')}
      onPress={() => dispatch(clearAndCloseBetSlip(true))}
    />
  );
}
