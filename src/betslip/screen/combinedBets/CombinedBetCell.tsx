/*
 * Draws a combined bet from its key alone: details, a notice about stopped legs, promotions,
 * rewards, inputs and fee. The key is turned into selectors for the leg count, the legs and
 * whether an amount is taken, and is also handed to the parts that look up the rest.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { BetKey } from '#/store/maths/betInput';
import { getIsOffSale } from '#/store/prices/runnerSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { BetPromotions } from '../../betCell/BetPromotions';
import { BetSlipRunnerDetails } from '../../betCell/BetSlipRunnerDetails';
import { getCombinedBetName } from '../../betCell/getCombinedBetName';
import { type BetCellVariant, parlayCellVariant } from '../../betCell/parlayCellVariant';
import { BetFee } from '../../fees/BetFee';
import { getBetLegCountFromBetKey, getTakesNoAmountFromBetKey } from '../../model/selectors/betKeySelectors';
import { getBetFromBetKey } from '../../model/selectors/betLookup';
import { SuspendedOrClosedSelections } from '../../notices/SuspendedOrClosedSelections';
import { Rewards } from '../../rewards/Rewards';
import { BetInputs } from '../../wager/BetInputs';

interface CombinedBetCellProps {
  betKey: BetKey;
  /**
   * Left out, it follows from the id of the betKey, and is 'parlay' for an id that the table
   * doesn't have.
   */
  variant?: BetCellVariant;
}

/** A bet on several selections: its price, what to know about it, and its wager. */
export function CombinedBetCell({ betKey, variant = parlayCellVariant[betKey.id] ?? 'parlay' }: CombinedBetCellProps) {
  const legCount = useStateSelector(getBetLegCountFromBetKey(betKey));
  // A bet that isn't found counts as one without legs. The result also widens the gap, to make
  // room for the notice.
  const hasStoppedLeg = useStateSelector((state) => getIsOffSale(getBetFromBetKey(betKey)(state)?.legs ?? [])(state));
  // This disables the inputs but leaves them in place.
  const takesNoAmount = useStateSelector(getTakesNoAmountFromBetKey(betKey));
  return (
    <Column paddingX="screenEdge" paddingY="small" gap="siblingSpace">
      <Column gap={hasStoppedLeg ? 'siblingSpace' : 'smallest'}>
        <BetSlipRunnerDetails betKey={betKey} variant={variant} />
        {hasStoppedLeg && <SuspendedOrClosedSelections />}
        <BetPromotions betKey={betKey} />
      </Column>
      <Rewards betKey={betKey} />
      <BetInputs betKey={betKey} betName={getCombinedBetName(variant, legCount)} isDisabled={takesNoAmount} />
      <BetFee betKey={betKey} />
    </Column>
  );
}
