import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getBetLegCountFromBetKey, getIsPricingFromBetKey } from '../model/selectors/betKeySelectors';
import { BetHead } from './BetHead';
import { BetTitle } from './BetTitle';
import { type BetCellVariant, parlayCellVariant } from './parlayCellVariant';

interface BetSlipRunnerDetailsProps {
  betKey: BetKey;
  variant?: BetCellVariant;
  /** Of a bet that can't be priced: the legs that stand in each other's way. */
  legCount?: number;
  /** Otherwise leg count and price are hidden while they are worked out anew. */
  isSteady?: boolean;
}

/** The head of a bet on several selections: its name, whether it can be cashed out, and its price. */
export function BetSlipRunnerDetails(props: BetSlipRunnerDetailsProps) {
  const { betKey, variant = parlayCellVariant[betKey.id] ?? 'parlay', isSteady = false } = props;
  const pricedLegCount = useStateSelector(getBetLegCountFromBetKey(betKey));
  const isPricing = useStateSelector(getIsPricingFromBetKey(betKey));
  return (
    <BetHead betKey={betKey} hasPrice={variant !== 'sgp_conflict'} isSteady={isSteady}>
      <BetTitle variant={variant} legCount={props.legCount ?? pricedLegCount} showsLegCount={!isPricing || isSteady} />
    </BetHead>
  );
}
