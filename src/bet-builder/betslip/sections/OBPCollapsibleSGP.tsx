/*
 * Lists the same game parlays that the outline holds in `ownParlays`, with a divider between
 * neighbours. Whether they are unfolded is kept in the store: a selector reads it, and
 * `BetsSection` changes it through the callback given here. Without such parlays there is no
 * section at all, header included.
 */
import { Fragment } from 'react';
import { SgpInfo } from '#/betslip/help/SgpInfo';
import { RowDivider } from '#/design-system/sportsbook';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetId } from '../../model/bets/betIds';
import { obpActions } from '../../model/obpSlice';
import { getAreSgpsExpanded } from '../../model/selectors/betslipSelectors';
import { getBetslipOutline } from '../getBetslipOutline';
import { BetsSection } from './BetsSection';
import { OBPCollapsibleSGPSummary } from './OBPCollapsibleSGPSummary';

/** Same game parlays that can be bet on beside the bet that they are part of. */
export function OBPCollapsibleSGP({ isFoldable }: { isFoldable: boolean }) {
  const dispatch = useStoreDispatch();
  const { ownParlays } = useStateSelector(getBetslipOutline);
  const isExpanded = useStateSelector(getAreSgpsExpanded);
  if (ownParlays.length === 0) return null;
  // Handed on only if `isFoldable`. Otherwise the section has no toggle and shows its parlays,
  // even if the store says that they are folded.
  const folding = {
    isExpanded,
    // Gets the state to go to, which `BetsSection` has already worked out, so nothing is flipped
    // here.
    setIsExpanded: (isNowExpanded: boolean) => dispatch(obpActions.setBetslipSGPsExpanded(isNowExpanded)),
    expandLabel: QVLocalisedString('obp.betslip.accessibility.collapsibles.sgp.expand'),
    closeLabel: QVLocalisedString('obp.betslip.accessibility.collapsibles.sgp.close'),
    testID: 'obp-collapsible-sgp-icon',
  };
  return (
    <BetsSection
      kind={BetId.OBP_SAME_GAME}
      title={QVLocalisedString('betSlipContainer.v2.sgpHeader')}
      info={<SgpInfo />}
      testID="section-header-SameGameParlays"
      folding={isFoldable ? folding : undefined}
    >
      {ownParlays.map((parlay, index) => (
        <Fragment key={parlay.eventId}>
          {index > 0 && <RowDivider fullWidth />}
          <OBPCollapsibleSGPSummary {...parlay} />
        </Fragment>
      ))}
    </BetsSection>
  );
}
