import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { ArrowDecrease, ArrowIncrease } from './movementArrows';
import { OddsMovement } from './oddsButtonSchema';
import { ODDS_BUTTON_BORDER_RADIUS } from './oddsButtonStyles';
import { firstPrice, followPrice } from './priceMovement';

interface OddsMovementMarkProps {
  selection: string;
  odds: string | undefined;
  oddsChange: OddsMovement;
}

const marks = {
  [OddsMovement.INCREASE]: { Arrow: ArrowIncrease, color: 'systemPositiveBorderDefault' },
  [OddsMovement.DECREASE]: { Arrow: ArrowDecrease, color: 'systemImportantBorderDefault' },
} as const satisfies Record<string, { Arrow: unknown; color: ColorToken }>;

/**
 * Says for some seconds which way a price has moved: an arrow, and a coloured frame over the button's own. It draws
 * nothing for a price that stands, and while it fades the script has nothing to do.
 */
export function OddsMovementMark(price: OddsMovementMarkProps) {
  const { colors } = useTheme();
  const [lastShown, setLastShown] = useState(() => firstPrice(price));
  const shown = followPrice(lastShown, price);
  if (shown !== lastShown) setLastShown(shown);
  if (shown.movement === OddsMovement.NONE) return null;

  const { Arrow, color } = marks[shown.movement];
  return (
    <Animated.View
      testID={`oddsMovement${shown.movement}`}
      style={[styles.frame, { borderColor: colors[color] }, fadeOuts[shown.changes % 2]]}
    >
      <View style={[styles.corner, { backgroundColor: colors.coreWhite }, cornerStyles[shown.movement]]}>
        <Arrow />
      </View>
    </Animated.View>
  );
}

const fading = { animationDelay: '5s', animationDuration: '200ms', animationFillMode: 'forwards' } as const;
/**
 * Going from one to the other starts the fading anew without drawing the mark anew; for that they have to differ. All
 * marks share them: on the web a rule of its own for each would have the whole page styled anew.
 */
const fadeOuts = [
  { ...fading, animationName: css.keyframes({ from: { opacity: 1 }, to: { opacity: 0 } }) },
  { ...fading, animationName: css.keyframes({ from: { opacity: 1 }, '50%': { opacity: 0.5 }, to: { opacity: 0 } }) },
] as const;

const INNER_RADIUS = ODDS_BUTTON_BORDER_RADIUS - 1;

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: -1,
    right: -1,
    bottom: -1,
    left: -1,
    borderWidth: 1,
    borderRadius: ODDS_BUTTON_BORDER_RADIUS,
    pointerEvents: 'none',
  },
  // White in every theme, as the arrows are made for it; so low that it leaves the texts free.
  corner: { position: 'absolute', right: 0, width: 13, height: 8, alignItems: 'center', justifyContent: 'center' },
});

const cornerStyles = StyleSheet.create({
  [OddsMovement.INCREASE]: { top: 0, borderTopRightRadius: INNER_RADIUS, borderBottomLeftRadius: INNER_RADIUS },
  [OddsMovement.DECREASE]: { bottom: 0, borderBottomRightRadius: INNER_RADIUS, borderTopLeftRadius: INNER_RADIUS },
});
