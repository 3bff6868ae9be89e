import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { OddsMovement } from '#/content-components/oddsButton/oddsButtonSchema';
import { firstPrice, followPrice } from '#/content-components/oddsButton/priceMovement';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { OddsChange } from '#/store/prices/movement';

interface OddsChangeMarkProps {
  selection: string;
  price: string | undefined;
  oddsChange: OddsChange | undefined;
}

const movements = {
  [OddsChange.INCREASE]: OddsMovement.INCREASE,
  [OddsChange.DECREASE]: OddsMovement.DECREASE,
  [OddsChange.NONE]: OddsMovement.NONE,
} as const;

/** An arrow and a coloured frame for some seconds after each move of the price. Nothing while it stands. */
export function OddsChangeMark({ selection, price, oddsChange = OddsChange.NONE }: OddsChangeMarkProps) {
  const { borderColors } = useStyleTheme();
  const next = { selection, odds: price, oddsChange: movements[oddsChange] };
  const [lastShown, setLastShown] = useState(() => firstPrice(next));
  const shown = followPrice(lastShown, next);
  if (shown !== lastShown) setLastShown(shown);
  if (shown.movement === OddsMovement.NONE) return null;

  const isIncrease = shown.movement === OddsMovement.INCREASE;
  const borderColor = isIncrease ? borderColors.success : borderColors.bettingOddsDecrease;
  return (
    <Animated.View key={shown.changes} style={[styles.frame, { borderColor }, comesAndGoes]}>
      <Icon
        name={isIncrease ? 'oddsIncrease' : 'oddsDecrease'}
        fill={isIncrease ? 'success' : 'bettingOddsDecrease'}
        width={8}
        height={5}
        style={styles.arrow}
      />
    </Animated.View>
  );
}

// 0.2 s to appear while the new price fades in, then it stays for 5 s.
const comesAndGoes = {
  animationName: {
    '0%': { opacity: 0 },
    '3.5%': { opacity: 0 },
    '7%': { opacity: 1 },
    '96.5%': { opacity: 1 },
    '100%': { opacity: 0 },
  },
  animationDuration: '5800ms',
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
  arrow: { position: 'absolute', top: 2, left: 2 },
});
