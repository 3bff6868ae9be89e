/*
 * Draws a straight bet within the wrapper that offers to delete it. The market and selection ids
 * go both to the wrapper and to the cell, which looks up the runner's name and its stop. That stop
 * decides how much of the bet is shown, while the runner's details and promotions stay in each
 * case.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { BetStateId } from '#/store/maths/betInput';
import { getRunnerInfos, getRunnerStop } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetPromotions } from '../../betCell/BetPromotions';
import { DeleteSelectionWrapper } from '../../deletion/DeleteSelectionWrapper';
import { useGetSelectionDetails } from '../../deletion/useGetSelectionDetails';
import { Rewards } from '../../rewards/Rewards';
import { BetInputs } from '../../wager/BetInputs';
import { LiveUpdateRunnerDetailsBetSlip } from '../selection/LiveUpdateRunnerDetailsBetSlip';

interface StraightBetCellProps {
  marketId: string;
  selectionId: number;
  marketSelectionId: string;
}

/** A bet on one selection. Its wager waits for it while nobody can bet on it. */
function StraightBetCell({ marketId, selectionId, marketSelectionId }: StraightBetCellProps) {
  const betKey = { id: BetStateId.SINGLE, marketSelectionId } as const;
  // Without a stop, rewards and inputs both show. 'suspended' hides the inputs but keeps the
  // rewards, and any other stop hides both.
  const stop = useStateSelector((state) => getRunnerStop(getRunnerInfos(state), { marketSelectionId }));
  const { runnerName } = useGetSelectionDetails({ marketId, selectionId });
  return (
    <Column paddingY="base" paddingRight="screenEdge" gap="siblingSpace">
      <LiveUpdateRunnerDetailsBetSlip
        marketId={marketId}
        selectionId={selectionId}
        marketSelectionId={marketSelectionId}
      />
      <BetPromotions betKey={betKey} />
      {(!stop || stop === 'suspended') && <Rewards betKey={betKey} />}
      {!stop && <BetInputs betKey={betKey} betName={runnerName} />}
    </Column>
  );
}

/**
 * isLastItem concerns only the wrapper, so it is split off below and the rest is spread into the
 * cell.
 */
interface BetslipSelectionProps extends StraightBetCellProps {
  isLastItem: boolean;
}

/** A single bet in the list, and the ways to remove it. */
export const BetslipSelection = ({ isLastItem, ...selection }: BetslipSelectionProps) => (
  <DeleteSelectionWrapper
    marketId={selection.marketId}
    selectionId={selection.selectionId}
    isLastItem={isLastItem}
    iconTopAligned
  >
    <StraightBetCell {...selection} />
  </DeleteSelectionWrapper>
);
