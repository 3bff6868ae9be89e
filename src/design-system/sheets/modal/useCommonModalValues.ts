import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { scheduleOnRN } from 'react-native-worklets';
import { themeMeasures } from '#/config/theme/sportsbook/themeMeasures';
import { corePalette } from '#/config/theme/tokens/corePalette';
import { useKeyboardHeight, useWindowHeight } from '../useKeyboardHeight';
import { useSafeInsets } from '../useSafeInsets';

interface CommonModalInputs {
  animateFromBottom: boolean;
  isVisible: boolean;
  onBeforeClose?: () => void;
  onAfterClose?: () => void;
  contentStyles?: StyleProp<ViewStyle>;
  fullWidth?: boolean;
  transparentBackground?: boolean;
  pinToBottom?: boolean;
}

export const CLOSING_MS = 200;
const opening = { duration: 280, easing: Easing.out(Easing.cubic) };
const closing = { duration: CLOSING_MS, easing: Easing.in(Easing.quad) };

/** Of a sheet as tall as the screen, below the status bar. */
const SPACE_ABOVE_SHEET = 8;

/** Opening, closing and animated styles of everything that stands over a dimmed screen. */
export function useCommonModalValues({
  animateFromBottom,
  isVisible,
  onBeforeClose,
  onAfterClose,
  contentStyles,
  fullWidth,
  transparentBackground,
  pinToBottom,
}: CommonModalInputs) {
  const { width } = useWindowDimensions();
  const height = useWindowHeight();
  const { top } = useSafeInsets();
  const keyboardHeight = useKeyboardHeight(isVisible);
  const [isPresent, setIsPresent] = useState(isVisible);
  if (isVisible && !isPresent) setIsPresent(true);

  /** 0 out of sight, 1 in place. */
  const progress = useSharedValue(0);
  const isCloseUnreported = useRef(false);

  /** Both the end of the animation and the platform's window report a close; the caller hears of it once. */
  const reportClosed = () => {
    // A report that comes late, when the modal is open again, would end what it shows now.
    if (isVisible || !isCloseUnreported.current) return;
    isCloseUnreported.current = false;
    onAfterClose?.();
  };
  const open = useEffectEvent(() => {
    isCloseUnreported.current = true;
    progress.set(withTiming(1, opening));
  });
  const finishClosing = useEffectEvent(() => {
    if (isVisible) return;
    setIsPresent(false);
    reportClosed();
  });
  const close = useEffectEvent(() => {
    if (!isPresent) return;
    onBeforeClose?.();
    const finish = () => finishClosing();
    progress.set(
      withTiming(0, closing, (isFinished) => {
        'worklet';
        // Not when it was opened again half-way.
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  });
  useEffect(() => (isVisible ? open() : close()), [isVisible]);

  const fading = useAnimatedStyle(() => ({ opacity: progress.get() }), [progress]);
  const entering = useAnimatedStyle(
    () =>
      animateFromBottom
        ? { opacity: 1, transform: [{ translateY: (1 - progress.get()) * height }] }
        : { opacity: progress.get(), transform: [{ translateY: 0 }] },
    [progress, animateFromBottom, height],
  );
  const isDimmed = isPresent && !transparentBackground;
  const sheetMaxHeight = height - keyboardHeight - top - SPACE_ABOVE_SHEET;

  return {
    /** The window exists. */
    modalVisible: isPresent,
    /** Its content is mounted. */
    showContent: isPresent,
    // The modal's window may reach further than the app's: under the status bar.
    overlayStyles: [styles.overlay, { width, minHeight: height }, isDimmed && styles.dimmed, fading],
    mainContentStyles: [
      styles.content,
      !fullWidth && styles.dialog,
      contentStyles,
      pinToBottom && [styles.pinned, { bottom: keyboardHeight, maxHeight: sheetMaxHeight }],
      entering,
    ],
    reportClosed,
  };
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', top: 0, bottom: 0, left: 0 },
  dimmed: { backgroundColor: corePalette.coreBlackTint040 },
  content: { flex: 1, justifyContent: 'center', alignSelf: 'center', width: '100%' },
  dialog: { width: '90%', maxWidth: themeMeasures.other.modal.dialogMaxWidth },
  pinned: { position: 'absolute', justifyContent: 'flex-end', width: '100%', maxWidth: '100%' },
});
