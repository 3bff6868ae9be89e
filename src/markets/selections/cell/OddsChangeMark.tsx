import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { OddsMovement } from '#/content-components/oddsButton/oddsButtonSchema';
import { useMovementOnShow } from '#/content-components/oddsButton/useMovementOnShow';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { OddsChange } from '#/store/prices/movement';

interface OddsChangeMarkProps {
  selection: string;
  price: string | undefined;
  oddsChange: OddsChange | undefined;
  /** On a button that has room around its texts. */
  isLarge?: boolean;
}

const movements = {
  [OddsChange.INCREASE]: OddsMovement.INCREASE,
  [OddsChange.DECREASE]: OddsMovement.DECREASE,
  [OddsChange.NONE]: OddsMovement.NONE,
} as const;

/** An arrow and a coloured frame for some seconds after each move of the price. Nothing while it stands. */
export function OddsChangeMark({ selection, price, oddsChange = OddsChange.NONE, isLarge }: OddsChangeMarkProps) {
  const { movement, fade } = useMovementOnShow({ selection, odds: price, oddsChange: movements[oddsChange] });
  if (movement === OddsMovement.NONE) return null;
  return <Mark isIncrease={movement === OddsMovement.INCREASE} fade={fade} isLarge={isLarge} />;
}

interface MarkProps extends Pick<OddsChangeMarkProps, 'isLarge'> {
  isIncrease: boolean;
  fade: ReturnType<typeof useMovementOnShow>['fade'];
}

function Mark({ isIncrease, fade, isLarge }: MarkProps) {
  const { borderColors } = useStyleTheme();
  const borderColor = isIncrease ? borderColors.success : borderColors.bettingOddsDecrease;
  return (
    <Animated.View style={[styles.frame, { borderColor }, fade]}>
      <Icon
        name={isIncrease ? 'oddsIncrease' : 'oddsDecrease'}
        fill={isIncrease ? 'success' : 'bettingOddsDecrease'}
        width={isLarge ? 12 : 8}
        height={isLarge ? 8 : 5}
        style={[styles.arrow, isLarge && styles.largeArrow]}
      />
    </Animated.View>
  );
}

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
  largeArrow: { top: 8, left: 8 },
});
