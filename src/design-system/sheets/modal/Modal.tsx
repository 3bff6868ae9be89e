import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { HiddenTouchArea } from '../../accessibility/HiddenTouchArea';
import { ModalFrame } from './ModalFrame';
import { onceVisible } from './onceVisible';
import { useCommonModalValues } from './useCommonModalValues';

export interface ModalProps {
  /** Only the caller closes a modal. */
  isVisible: boolean;
  children: ReactNode;
  /** Otherwise the content fades in. */
  animateFromBottom?: boolean;
  /** Otherwise as wide as a dialog. */
  fullWidth?: boolean;
  /** The customer asks to leave: with the phone's back button or, with `touchableWithoutFeedback`, a tap outside. */
  onTapOutside?: () => void;
  onBeforeClose?: () => void;
  /** Once for each close, when everything has gone. */
  onAfterClose?: () => void;
  contentStyles?: StyleProp<ViewStyle>;
  /** Draws it over the current screen, without a window of its own. */
  disableNativeModal?: boolean;
  transparentBackground?: boolean;
  touchableWithoutFeedback?: boolean;
  /** Only as high as the content, at the foot of the screen. */
  small?: boolean;
  /** For large web pages; this modal has no use for them. */
  fullHeight?: boolean;
  overflow?: 'visible' | 'hidden';
  shouldCloseOnOverlayClick?: boolean;
}

/** Shows its children in the middle of the dimmed screen. */
export const Modal = onceVisible(function Modal({
  isVisible,
  children,
  animateFromBottom = true,
  fullWidth = true,
  onTapOutside,
  onBeforeClose,
  onAfterClose,
  contentStyles,
  disableNativeModal = false,
  transparentBackground = false,
  touchableWithoutFeedback = false,
  small = false,
}: ModalProps) {
  const { modalVisible, showContent, overlayStyles, mainContentStyles, reportClosed } = useCommonModalValues({
    animateFromBottom,
    isVisible,
    onBeforeClose,
    onAfterClose,
    contentStyles,
    fullWidth,
    transparentBackground,
  });
  return (
    <ModalFrame
      isOpen={modalVisible}
      isClosing={!isVisible}
      isInScreen={disableNativeModal}
      onBack={onTapOutside}
      onDismissed={reportClosed}
    >
      <Animated.View style={overlayStyles}>
        {touchableWithoutFeedback && onTapOutside && <HiddenTouchArea onPress={onTapOutside} />}
      </Animated.View>
      {/* Around the children, taps fall through to the overlay. */}
      <Animated.View pointerEvents="box-none" style={mainContentStyles}>
        {showContent && (small ? <View style={styles.small}>{children}</View> : children)}
      </Animated.View>
    </ModalFrame>
  );
});

const styles = StyleSheet.create({ small: { marginTop: 'auto' } });
