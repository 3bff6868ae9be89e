import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { ArrowDecrease, ArrowIncrease } from './movementArrows';
import { OddsMovement } from './oddsButtonSchema';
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
    <Animated.View key={shown.changes} style={[styles.frame, { borderColor: colors[color] }, fadeOut]}>
      <Arrow style={shown.movement === OddsMovement.INCREASE ? styles.above : styles.below} />
    </Animated.View>
  );
}

const fadeOut = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDelay: '5s',
  animationDuration: '200ms',
  animationFillMode: 'forwards',
} as const;

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    top: -1,
    right: -1,
    bottom: -1,
    left: -1,
    borderWidth: 1,
    borderRadius: 4,
    pointerEvents: 'none',
  },
  above: { position: 'absolute', top: 3, right: 3 },
  below: { position: 'absolute', bottom: 3, right: 3 },
});
