/*
 * Draws one selection with the payment for its single bet, and a divider above it wherever it
 * stands in its list. The row passes on just the id; the bet is read from the store one level
 * below.
 */
import { RowDivider } from '#/design-system/sportsbook';
import { useStateSelector } from '#/store/useStateSelector';
import { getChoiceById, getSingleBet } from '../../model/selectors/betslipSelectors';
import { BetPayment } from '../amounts/BetPayment';
import { OBPBetslipSelection, type SelectionPlace } from '../legs/OBPBetslipSelection';

/** Each quote brings a bet anew: the row around needn't know. */
function PaymentOfChoice({ choiceId }: { choiceId: string }) {
  // Without a single bet for the choice, the row stays and the payment is left out.
  const bet = useStateSelector((state) => getSingleBet(state, choiceId));
  const choice = useStateSelector((state) => getChoiceById(state, choiceId));
  return bet ? <BetPayment bet={bet} betName={choice?.description} /> : null;
}

/** A bet on one selection. */
export const OBPSingleSelection = (place: SelectionPlace) => (
  <>
    <RowDivider fullWidth />
    <OBPBetslipSelection {...place}>
      <PaymentOfChoice choiceId={place.choiceId} />
    </OBPBetslipSelection>
  </>
);
