import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { getBetFromBetKey } from '../../model/selectors/betLookup';
import { BetInputs } from '../../wager/BetInputs';

interface RoundRobinBetInputFieldsProps {
  betKey: BetKey;
  betName: string;
}

/** The amounts of a round robin wait while it is priced anew; one that is being written is left to the customer. */
export function RoundRobinBetInputFields(props: RoundRobinBetInputFieldsProps) {
  const isPricing = useStateSelector(getIsPricingFromBetKey(props.betKey));
  const isInUse = useStateSelector((state) =>
    Object.values(getBetFromBetKey(props.betKey)(state)?.entryValue ?? {}).some((entry) => entry?.isFocused),
  );
  return <BetInputs {...props} isDisabled={isPricing && !isInUse} />;
}
