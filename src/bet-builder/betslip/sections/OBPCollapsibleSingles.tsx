/*
 * Lists the outline's `straights` in a section of their own, each row with the payment for its
 * single bet. The unfolded state is kept in the store and changed through the callback handed to
 * `BetsSection`. The bet itself is read in `PaymentOfChoice`, below the row, which only passes on
 * the id of the choice.
 */
import { StraightsInfo } from '#/betslip/help/StraightsInfo';
import { RowDivider } from '#/design-system/sportsbook';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetId } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getAreObpSinglesExpanded, getChoiceById, getSingleBet } from '../../model/selectors/betslipSelectors';
import { BetPayment } from '../amounts/BetPayment';
import { getBetslipOutline } from '../getBetslipOutline';
import { OBPBetslipSelection, type SelectionPlace } from '../legs/OBPBetslipSelection';
import { BetsSection } from './BetsSection';

/** Each quote brings a bet anew: the row around needn't know. */
function PaymentOfChoice({ choiceId }: { choiceId: string }) {
  // A choice that has no single bet keeps its row, with the button to remove it, but gets no
  // payment.
  const bet = useStateSelector((state) => getSingleBet(state, choiceId));
  const choice = useStateSelector((state) => getChoiceById(state, choiceId));
  return bet ? <BetPayment bet={bet} betName={choice?.description} /> : null;
}

/** A bet on one selection. */
const OBPSingleSelection = (place: SelectionPlace) => (
  <>
    {place.positionInList > 1 && <RowDivider fullWidth />}
    <OBPBetslipSelection {...place}>
      <PaymentOfChoice choiceId={place.choiceId} />
    </OBPBetslipSelection>
  </>
);

/** Each selection as a bet of its own, beside the bet on all of them. */
export function OBPCollapsibleSingles({ isFoldable }: { isFoldable: boolean }) {
  const dispatch = useStoreDispatch();
  // Positions count from 1, and a divider is drawn only above those past the first: three
  // selections have two dividers between them.
  const { straights } = useStateSelector(getBetslipOutline);
  const isExpanded = useStateSelector(getAreObpSinglesExpanded);
  // Stands after the hooks, which React needs to be called in the same order on every draw.
  if (straights.length === 0) return null;
  // Takes effect only if `isFoldable`; otherwise the section gets no folding and its rows stay in
  // view.
  const folding = {
    isExpanded,
    setIsExpanded: (isNowExpanded: boolean) => dispatch(obpActions.setBetslipSinglesExpanded(isNowExpanded)),
    expandLabel: QVLocalisedString('betSlipContainer.straights.expand'),
    closeLabel: QVLocalisedString('betSlipContainer.straights.close'),
    testID: 'obp-collapsible-singles-icon',
  };
  return (
    <BetsSection
      kind={BetId.OBP_SINGLE}
      title={QVLocalisedString('betSlipContainer.v2.straightsHeader')}
      info={<StraightsInfo />}
      testID="section-header-StraightBets"
      folding={isFoldable ? folding : undefined}
    >
      {straights.map((choiceId, index) => (
        <OBPSingleSelection
          key={choiceId}
          choiceId={choiceId}
          positionInList={index + 1}
          listLength={straights.length}
        />
      ))}
    </BetsSection>
  );
}
