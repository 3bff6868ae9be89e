import type { BetKey } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { getIsBeingWrittenFromBetKey, getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { BetInputs } from '../../wager/BetInputs';

interface RoundRobinBetInputFieldsProps {
  betKey: BetKey;
  betName: string;
}

/** The amounts of a round robin wait while it is priced anew; one that is being written is left to the customer. */
export function RoundRobinBetInputFields(props: RoundRobinBetInputFieldsProps) {
  const isPricing = useStateSelector(getIsPricingFromBetKey(props.betKey));
  const isInUse = useStateSelector(getIsBeingWrittenFromBetKey(props.betKey));
  return <BetInputs {...props} isDisabled={isPricing && !isInUse} />;
}
