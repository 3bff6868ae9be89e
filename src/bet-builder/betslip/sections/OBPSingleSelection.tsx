import { RowDivider } from '#/design-system/sportsbook';
import { useStateSelector } from '#/store/useStateSelector';
import { getChoiceById, getSingleBet } from '../../model/selectors/betslipSelectors';
import { BetPayment } from '../amounts/BetPayment';
import { OBPBetslipSelection, type SelectionPlace } from '../legs/OBPBetslipSelection';

/** A bet on one selection. */
export function OBPSingleSelection(place: SelectionPlace) {
  const bet = useStateSelector((state) => getSingleBet(state, place.choiceId));
  const choice = useStateSelector((state) => getChoiceById(state, place.choiceId));
  return (
    <>
      <RowDivider fullWidth />
      <OBPBetslipSelection {...place}>
        {bet && <BetPayment bet={bet} betName={choice?.description} />}
      </OBPBetslipSelection>
    </>
  );
}
