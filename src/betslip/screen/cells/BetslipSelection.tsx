import { DeleteSelectionWrapper } from '../../deletion/DeleteSelectionWrapper';
import { StraightBetCell } from './StraightBetCell';

interface BetslipSelectionProps {
  marketId: string;
  selectionId: number;
  marketSelectionId: string;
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
