/*
 * Offers the pitcher options of a selection and stores the customer's choice in the betslip. The
 * options come from the prices and the choice from the betslip's selections, and both are looked
 * up by the same id.
 */
import { Select } from '#/design-system/shared/selection/Select';
import { getPitcherOptions } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../../model/betslipSlice';

/** On baseball games: which pitchers must begin for the bet to stand. The price depends on it. */
export function PitcherChoice({ marketSelectionId }: { marketSelectionId: string }) {
  const dispatch = useStoreDispatch();
  const options = useStateSelector((state) => getPitcherOptions(state, { marketSelectionId }));
  const selected = useStateSelector(({ betslip }) => betslip.selections[marketSelectionId]?.selectedPitcher);
  // Without a choice, or when the chosen option is no longer offered, the first one is shown as
  // active; this does not store it.
  const active = options.find(({ optionType }) => optionType === selected) ?? options[0];
  // There is an active option unless the list is empty, so a selection without pitcher options
  // draws nothing.
  if (!active) return null;
  return (
    <Select
      options={options.map(({ optionType, name }) => ({ id: optionType, text: name }))}
      activeOptionId={active.optionType}
      activeOptionTitle={active.name}
      toggleButtonStyleProps={{ minHeight: 24 }}
      selectionPress={(pitcherOption) => {
        // Only an id that is among the current options reaches the store.
        const isOption = options.some(({ optionType }) => optionType === pitcherOption);
        if (isOption) dispatch(betslipActions.selectPitcher({ marketSelectionId, pitcherOption }));
      }}
    />
  );
}
