import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { OddsMovement } from '#/content-components/oddsButton/oddsButtonSchema';
import type { ShownPrice } from '#/content-components/oddsButton/priceMovement';
import { useFadingMark, useShownPrice } from '#/content-components/oddsButton/useMovementOnShow';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { OddsChange } from '#/store/prices/movement';

const movements = {
  [OddsChange.INCREASE]: OddsMovement.INCREASE,
  [OddsChange.DECREASE]: OddsMovement.DECREASE,
  [OddsChange.NONE]: OddsMovement.NONE,
} as const;

interface FollowedPrice {
  selection: string;
  price: string | undefined;
  oddsChange: OddsChange | undefined;
  isBetweenSelections?: boolean;
}

/** For a button that a lock takes away for a while: followed above it, a price that is another one after the lock is told. */
export const useFollowedPrice = ({ price, oddsChange = OddsChange.NONE, ...subject }: FollowedPrice) =>
  useShownPrice({ ...subject, odds: price, oddsChange: movements[oddsChange] });

interface ShownPriceMarkProps {
  shown: ShownPrice;
  /** On a button that has room around its texts. */
  isLarge?: boolean;
}

/** An arrow and a coloured frame for some seconds after each move of the price. Nothing while it stands. */
export function ShownPriceMark({ shown, isLarge }: ShownPriceMarkProps) {
  const fade = useFadingMark(shown);
  const { movement } = shown;
  if (movement === OddsMovement.NONE) return null;
  return <Mark isIncrease={movement === OddsMovement.INCREASE} fade={fade} isLarge={isLarge} />;
}

export const OddsChangeMark = ({ isLarge, ...price }: FollowedPrice & Pick<ShownPriceMarkProps, 'isLarge'>) => (
  <ShownPriceMark shown={useFollowedPrice(price)} isLarge={isLarge} />
);

interface MarkProps extends Pick<ShownPriceMarkProps, 'isLarge'> {
  isIncrease: boolean;
  fade: ReturnType<typeof useFadingMark>;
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
