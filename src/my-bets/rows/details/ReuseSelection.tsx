import { useAddToBetslipViaMyBets } from '#/markets/selections/references/useAddToBetslip';
import type { SelectionReference } from '../../model/rows/rowTypes';
import { BetButton } from '../BetButton';

/** Puts what is still open of a bet on the betslip once more. */
export function ReuseSelection({ reuseSelections }: { reuseSelections: readonly SelectionReference[] }) {
  const addToBetslip = useAddToBetslipViaMyBets();
  return (
    <BetButton
      icon="addCircle"
      text={QVLocalisedString(`myBets.betDetails.reuse.${reuseSelections.length === 1 ? 'one' : 'other'}`)}
      onInteraction={() => void addToBetslip(reuseSelections)}
      testID="my-bets-reuse-selections"
    />
  );
}
