/*
 * Offers the points of a teaser as steps and turns a step into a direction for the store. The
 * chosen index is read from the teaser of the group, and a change goes out through
 * changeChosenOffsetThunk.
 */
import { Stepper } from '#/content-components/controls/Stepper';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getTeaserBet } from '../../model/selectors/teaserSelectors';
import { changeChosenOffsetThunk, TeaserOffsetDirection } from './teaserActions';

/** By how many points the lines of a teaser move. */
export function SpreadStepper({ groupId }: { groupId: number }) {
  const dispatch = useStoreDispatch();
  const { offers = [], chosenOfferIndex } = useStateSelector((state) => getTeaserBet(state, groupId));
  // Nothing is drawn until an offer is chosen. The index is compared with undefined because 0, the
  // first offer, is valid.
  if (chosenOfferIndex === undefined) return null;
  const copy = 'betSlipContainer.teasers';
  const values = offers.map(({ offset = 0 }) => QVLocalisedString(`${copy}.points`, { points: offset }));
  function step(value: string) {
    const { UP, DOWN } = TeaserOffsetDirection;
    // With offsets 6, 6.5 and 7 and index 1 chosen, the text for 7 is at index 2 and gives UP.
    const direction = values.indexOf(value) > (chosenOfferIndex ?? 0) ? UP : DOWN;
    dispatch(changeChosenOffsetThunk({ groupId, direction }));
  }
  return (
    <Stepper
      // Other offers come with another price.
      key={values.join()}
      values={values}
      startIndex={chosenOfferIndex}
      accessibilityLabels={{
        minusButton: QVLocalisedString(`${copy}.fewerPoints`),
        plusButton: QVLocalisedString(`${copy}.morePoints`),
      }}
      onChange={step}
    />
  );
}
