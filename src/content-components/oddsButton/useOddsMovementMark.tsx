/*
 * Turns a price into the mark that lies over its button, or into null. useMovementOnShow remembers
 * the price shown last and times the fade; the movement it returns then selects the arrow, the
 * colour and the corner. The hook gives back an element, which the caller has to place inside the
 * button, since the frame is positioned against its parent.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import { ArrowsOddsDecrease, ArrowsOddsIncrease } from '#/design-system/talvora/icon/generalIcons';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { OddsMovement } from './oddsButtonSchema';
import { ODDS_BUTTON_BORDER_RADIUS } from './oddsButtonStyles';
import { useMovementOnShow } from './useMovementOnShow';

interface Price {
  selection: string;
  odds: string | undefined;
  oddsChange: OddsMovement;
}

/**
 * None has no entry: the hook returns null for it before Mark would look it up, and the type of
 * MarkProps.movement leaves it out.
 */
const marks = {
  [OddsMovement.INCREASE]: { Arrow: ArrowsOddsIncrease, color: 'systemPositiveBorderDefault' },
  [OddsMovement.DECREASE]: { Arrow: ArrowsOddsDecrease, color: 'systemImportantBorderDefault' },
} as const satisfies Record<string, { Arrow: unknown; color: ColorToken }>;

/**
 * Says for some seconds which way a price has moved: an arrow, and a coloured frame over the button's own. It draws
 * nothing for a price that stands.
 */
export function useOddsMovementMark(price: Price) {
  // This runs before the check for None, so that prices are followed even while no mark is drawn.
  const { movement, fade } = useMovementOnShow(price);
  return movement === OddsMovement.NONE ? null : <Mark movement={movement} fade={fade} />;
}

interface MarkProps {
  movement: keyof typeof marks;
  /**
   * It changes only the opacity: a faded mark stays mounted until the movement becomes None.
   */
  fade: ReturnType<typeof useMovementOnShow>['fade'];
}

function Mark({ movement, fade }: MarkProps) {
  const { colors } = useTheme();
  const { Arrow, color } = marks[movement];
  return (
    <Animated.View testID={`oddsMovement${movement}`} style={[styles.frame, { borderColor: colors[color] }, fade]}>
      <View style={[styles.corner, cornerStyles[movement]]}>
        <Arrow color={colors[color]} />
      </View>
    </Animated.View>
  );
}

/**
 * Offsets count from the inner edge of the parent's border, so -1 on each side puts this frame
 * exactly over the button's border of 1.
 */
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
  // So low that it leaves the texts free.
  corner: { position: 'absolute', right: 0, width: 13, height: 8, alignItems: 'center', justifyContent: 'center' },
});

const cornerStyles = StyleSheet.create({
  [OddsMovement.INCREASE]: { top: 0 },
  [OddsMovement.DECREASE]: { bottom: 0 },
});
