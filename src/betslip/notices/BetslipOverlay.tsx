/*
 * Lays a dimming layer over its parent and dismisses the keyboard when it is pressed. It stays out
 * of reach of screen readers and the tab key.
 */
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { corePalette } from '#/config/theme/tokens/corePalette';

export const betslipOverlayTestId = 'bet-slip-overlay-touchable';

interface BetslipOverlayProps {
  isVisible?: boolean;
}

/** Dims the betslip while an amount is typed. A tap anywhere ends the typing. */
export function BetslipOverlay({ isVisible = false }: BetslipOverlayProps) {
  // Unmounts the layer instead of making it transparent, so it can't catch touches, and the fade
  // of 200 ms plays anew at each showing.
  if (!isVisible) return null;
  return (
    <Animated.View entering={FadeIn.duration(200)} style={styles.layer}>
      <Pressable
        testID={betslipOverlayTestId}
        accessible={false}
        tabIndex={-1}
        onPress={() => Keyboard.dismiss()}
        style={styles.fill}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: corePalette.coreBlackTint040 },
  fill: { flex: 1 },
});
