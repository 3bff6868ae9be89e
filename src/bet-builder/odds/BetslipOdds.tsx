import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { BoostedOdds } from '#/betslip/betCell/BoostedOdds';
import { measures } from '#/config/theme/tokens/measures';
import { Text } from '#/design-system/sportsbook/text/Text';
import { drawing } from '#/design-system/talvora/icon/drawing';
import { OddsChange } from '#/store/prices/movement';
import { OddsChangeIcon } from './OddsChangeIcon';

const DURATION_MS = 300;
const transitions = {
  entering: FadeIn.duration(DURATION_MS),
  exiting: FadeOut.duration(DURATION_MS),
  layout: LinearTransition.duration(DURATION_MS),
};

const DoubleArrow = drawing({ lines: 'M5 5l7 7l-7 7M12 5l7 7l-7 7' });

/** A price as its owner has written it, with what has become of it. */
export interface BetslipOddsProps {
  oddsDisplayValue: string;
  /** What the price moves to. */
  oddsDisplayValueAfter?: string;
  oddsChange?: OddsChange;
  boostedOddsDisplayValue?: string;
  liveProfitBoosted?: boolean;
  clearOddsChange?: (change: OddsChange) => void;
  isVisible?: boolean;
}

const Price = ({ children }: { children: string }) => (
  <Text fontSize="subheading" fontVariation="bold">
    {children}
  </Text>
);

/** The price of a leg or a bet. When it moves, the new number fades in where the old one was. */
export function BetslipOdds({
  oddsDisplayValue,
  oddsDisplayValueAfter,
  oddsChange = OddsChange.NONE,
  boostedOddsDisplayValue,
  liveProfitBoosted,
  clearOddsChange,
  isVisible = true,
}: BetslipOddsProps) {
  if (!isVisible) return null;
  return (
    <Animated.View {...transitions} style={{ flexDirection: 'row', alignItems: 'center', gap: measures.space.space1 }}>
      {oddsChange !== OddsChange.NONE && <OddsChangeIcon oddsChange={oddsChange} setOddsChange={clearOddsChange} />}
      {boostedOddsDisplayValue ? (
        <BoostedOdds
          priceColor="copy"
          before={oddsDisplayValue}
          after={boostedOddsDisplayValue}
          liveProfitBoosted={liveProfitBoosted}
        />
      ) : (
        <Animated.View key={`${oddsChange} ${oddsDisplayValue}`} {...transitions}>
          <Price>{oddsDisplayValue}</Price>
        </Animated.View>
      )}
      {oddsDisplayValueAfter ? (
        <>
          <DoubleArrow width={11} height={11} />
          <Price>{oddsDisplayValueAfter}</Price>
        </>
      ) : null}
    </Animated.View>
  );
}
