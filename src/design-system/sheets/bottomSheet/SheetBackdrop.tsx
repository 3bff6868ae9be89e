import { type BottomSheetBackdropProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { corePalette } from '#/config/theme/tokens/corePalette';
import { HiddenTouchArea } from '../../accessibility/HiddenTouchArea';
import { useAnimatedStyle } from '../../shared/motion/useAnimatedStyle';

interface SheetBackdropProps extends BottomSheetBackdropProps {
  onPress?: () => void;
}

/** Dims the screen behind an open sheet; a tap closes the sheet. */
export function SheetBackdrop({ animatedIndex, style, onPress }: SheetBackdropProps) {
  const { close } = useBottomSheet();
  // The index is -1 while the sheet is out of sight.
  const fading = useAnimatedStyle(() => ({ opacity: Math.min(1, animatedIndex.get() + 1) }), [animatedIndex]);
  return (
    <Animated.View style={[style, styles.backdrop, fading]}>
      <HiddenTouchArea
        onPress={() => {
          onPress?.();
          close();
        }}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: corePalette.coreBlackTint040 },
});
