/*
 * Shows one round robin size as a cell: its name, the number of parlays in it, and the fields for
 * its amounts. The bet type makes the key, and the selectors, the head, the fields and the cell
 * all find the bet by that same key.
 */
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { betTypeToNumber } from '#/store/maths/betClassification';
import { BetStateId } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { BetHead } from '../../betCell/BetHead';
import { getIsPricingFromBetKey } from '../../model/selectors/betKeySelectors';
import { getBetFromBetKey } from '../../model/selectors/betLookup';
import { BetCell } from './BetCell';
import { RoundRobinBetInputFields } from './RoundRobinBetInputFields';

/** "By 2’s x3": all parlays of that size that the selections make. The wager is for each of them. */
export function RoundRobinBet({ betType, isLast }: { betType: string; isLast: boolean }) {
  const betKey = { id: BetStateId.ROUND_ROBIN, betType } as const;
  // Three selections by 2's make three pairs, hence x3. Zero stands in while the store has no such
  // bet.
  const numWagers = useStateSelector((state) => getBetFromBetKey(betKey)(state)?.numLines ?? 0);
  // Hides the number of wagers during pricing; the name stays, since it comes from the bet type
  // alone.
  const isPricing = useStateSelector(getIsPricingFromBetKey(betKey));
  const copy = 'betSlipContainer.roundRobin.roundRobinBet';
  const name = QVLocalisedString(`${copy}.byBetType`, { betTypeNumber: betTypeToNumber(betType) });
  return (
    <BetCell betKey={betKey} isLast={isLast}>
      <BetHead betKey={betKey}>
        <Text fontSize="subheading" fontVariation="bold">
          {name}
        </Text>
        <AnimatableView isVisible={!isPricing}>
          <Text>{QVLocalisedString(`${copy}.numWagers`, { numWagers })}</Text>
        </AnimatableView>
      </BetHead>
      <RoundRobinBetInputFields betKey={betKey} betName={name} />
    </BetCell>
  );
}
