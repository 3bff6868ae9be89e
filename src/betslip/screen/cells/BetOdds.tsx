import { Text } from '#/design-system/sportsbook/text/Text';
import type { BetKey } from '#/store/maths/betInput';
import { OddsChange } from '#/store/prices/movement';
import { useStateSelector } from '#/store/useStateSelector';
import { getOddsChangeFromBetKey, getPriceFromBetKey } from '../../model/selectors/betKeySelectors';

const colors = {
  [OddsChange.INCREASE]: 'success',
  [OddsChange.DECREASE]: 'error',
  [OddsChange.NONE]: 'copy',
} as const;

/** The price of a bet; its colour tells which way it has moved since the customer last agreed to it. */
export function BetOdds({ betKey }: { betKey: BetKey }) {
  const price = useStateSelector(getPriceFromBetKey(betKey));
  const change = useStateSelector(getOddsChangeFromBetKey(betKey));
  return (
    <Text fontSize="subheading" fontVariation="bold" color={colors[change]}>
      {price}
    </Text>
  );
}
