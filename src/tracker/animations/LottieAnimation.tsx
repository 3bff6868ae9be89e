import { StyleSheet, View, type ViewStyle } from 'react-native';
import { getLottieDurationInMs, type LottieDocument } from './lottie/lottieDocument';
import { LottiePlayer } from './lottie/LottiePlayer';
import { type PlayAnimationProps, usePlayMotion } from './usePlayMotion';

interface LottieAnimationProps extends PlayAnimationProps {
  document: LottieDocument;
  /** Where it lies in its layer; otherwise it fills it. */
  placement?: ViewStyle;
}

/** A drawn animation, played once in exactly the time that it is given. */
export function LottieAnimation({ document, placement, ...motion }: LottieAnimationProps) {
  const { isDisplayed, hasStarted } = usePlayMotion(motion);
  return (
    <View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, placement, { overflow: 'hidden', display: isDisplayed ? 'flex' : 'none' }]}
    >
      {hasStarted && <LottiePlayer document={document} speed={getLottieDurationInMs(document) / motion.duration} />}
    </View>
  );
}
