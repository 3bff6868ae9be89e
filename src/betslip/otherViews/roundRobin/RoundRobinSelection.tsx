/*
 * Shows a selection of the betslip with a tick for whether it is included in the round robins. The
 * tick comes from the includeInRoundRobin flag of the single stored under the same
 * marketSelectionId, and toggling dispatches that id to the slice. The choice lives in the store,
 * and this component keeps no copy.
 */
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { TickedSelection } from '../frame/TickedSelection';
import { betslipActions } from '../../model/betslipSlice';
import type { BetLeg } from '../../model/betslipTypes';
import { getSingles } from '../../model/selectors/betslipSelectors';
import { LiveUpdateRunnerDetailsBetSlip } from '../../screen/selection/LiveUpdateRunnerDetailsBetSlip';

interface RoundRobinSelectionProps {
  marketSelectionId: string;
  leg: BetLeg;
  lastSelection: boolean;
}

/** A selection that the round robins may take. */
export function RoundRobinSelection({ marketSelectionId, leg, lastSelection }: RoundRobinSelectionProps) {
  const dispatch = useStoreDispatch();
  // A single that is missing from the store, or whose flag was not set, counts as unticked.
  const isTicked = useStateSelector((state) => getSingles(state)[marketSelectionId]?.includeInRoundRobin === true);
  return (
    <TickedSelection
      marketSelectionId={marketSelectionId}
      leg={leg}
      isTicked={isTicked}
      onToggle={() => dispatch(betslipActions.toggleRoundRobinLeg(marketSelectionId))}
      isLast={lastSelection}
    >
      <LiveUpdateRunnerDetailsBetSlip
        marketId={leg.marketId}
        selectionId={leg.selectionId}
        marketSelectionId={marketSelectionId}
        hideCashoutIndicator
        isSingleBet={false}
      />
    </TickedSelection>
  );
}
