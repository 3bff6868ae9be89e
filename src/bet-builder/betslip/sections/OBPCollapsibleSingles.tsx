import { StraightsInfo } from '#/betslip/help/StraightsInfo';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { obpActions } from '../../model/obpSlice';
import { getAreObpSinglesExpanded } from '../../model/selectors/betslipSelectors';
import { getBetslipOutline } from '../getBetslipOutline';
import { BetsSection } from './BetsSection';
import { OBPSingleSelection } from './OBPSingleSelection';

/** Each selection as a bet of its own, beside the bet on all of them. */
export function OBPCollapsibleSingles({ isFoldable }: { isFoldable: boolean }) {
  const dispatch = useStoreDispatch();
  const { straights } = useStateSelector(getBetslipOutline);
  const isExpanded = useStateSelector(getAreObpSinglesExpanded);
  if (straights.length === 0) return null;
  const folding = {
    isExpanded,
    setIsExpanded: (isNowExpanded: boolean) => dispatch(obpActions.setBetslipSinglesExpanded(isNowExpanded)),
    expandLabel: QVLocalisedString('betSlipContainer.straights.expand'),
    closeLabel: QVLocalisedString('betSlipContainer.straights.close'),
    testID: 'obp-collapsible-singles-icon',
  };
  return (
    <BetsSection
      title={QVLocalisedString('betSlipContainer.v2.straightsHeader')}
      info={<StraightsInfo />}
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
