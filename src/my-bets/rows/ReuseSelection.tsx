import { Button } from '#/design-system/sportsbook/buttons/Button';
import { useAddToBetslipViaMyBets } from '#/markets/selections/references/useAddToBetslip';
import type { SelectionReference } from '../model/rows/rowTypes';

/** Puts what is still open of a bet on the betslip once more. */
export function ReuseSelection({ reuseSelections }: { reuseSelections: readonly SelectionReference[] }) {
  const addToBetslip = useAddToBetslipViaMyBets();
  return (
    <Button
      type="tertiary"
      icon="addCircle"
      minHeight={44}
      containerFill
      text={QVLocalisedString(`myBets.betDetails.reuse.${reuseSelections.length === 1 ? 'one' : 'other'}`)}
      onInteraction={() => void addToBetslip(reuseSelections)}
      testID="my-bets-reuse-selections"
    />
  );
}
