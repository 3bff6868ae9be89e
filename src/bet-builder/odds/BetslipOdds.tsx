import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { BoostedOdds } from '#/betslip/betCell/BoostedOdds';
import { measures } from '#/config/theme/tokens/measures';
import { Text } from '#/design-system/sportsbook/text/Text';
import { OddsChange } from '#/store/prices/movement';
import { OddsChangeIcon, oddsChangeColors } from './OddsChangeIcon';

const DURATION_MS = 300;
const transitions = {
  entering: FadeIn.duration(DURATION_MS),
  exiting: FadeOut.duration(DURATION_MS),
  layout: LinearTransition.duration(DURATION_MS),
};

/** A price as its owner has written it, with what has become of it. */
export interface BetslipOddsProps {
  oddsDisplayValue: string;
  oddsChange?: OddsChange;
  boostedOddsDisplayValue?: string;
  clearOddsChange?: (change: OddsChange) => void;
}

/** The price of a leg or a bet. When it moves, the new number fades in where the old one was. */
export function BetslipOdds({
  oddsDisplayValue,
  oddsChange = OddsChange.NONE,
  boostedOddsDisplayValue,
  clearOddsChange,
}: BetslipOddsProps) {
  return (
    <Animated.View {...transitions} style={{ flexDirection: 'row', alignItems: 'center', gap: measures.space.space1 }}>
      {oddsChange !== OddsChange.NONE && <OddsChangeIcon oddsChange={oddsChange} setOddsChange={clearOddsChange} />}
      {boostedOddsDisplayValue ? (
        <BoostedOdds priceColor="copy" before={oddsDisplayValue} after={boostedOddsDisplayValue} />
      ) : (
        <Animated.View key={`${oddsChange} ${oddsDisplayValue}`} {...transitions}>
          <Text fontSize="subheading" fontVariation="bold" color={oddsChangeColors[oddsChange]}>
            {oddsDisplayValue}
          </Text>
        </Animated.View>
      )}
    </Animated.View>
  );
}
