import { StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { HiddenTouchArea } from '../../accessibility/HiddenTouchArea';
import { SheetPart, useSheetPlaceStyle } from '../SheetPart';
import type { ModalProps } from './Modal';
import { ModalFrame } from './ModalFrame';
import { onceVisible } from './onceVisible';
import { useCommonModalValues } from './useCommonModalValues';
import { useDragDown } from './useDragDown';

type BottomSheetModalProps = Pick<
  ModalProps,
  | 'isVisible'
  | 'children'
  | 'animateFromBottom'
  | 'fullWidth'
  | 'onTapOutside'
  | 'onBeforeClose'
  | 'onAfterClose'
  | 'contentStyles'
> & {
  /** Drawn by a screen of its own, on which the phone's back button leads back. */
  isInScreen?: boolean;
};

// With a mouse, the pull would select text; a phone has no such style for views.
const unselectable = { userSelect: 'none' } as ViewStyle;

/** Shows its children in a sheet at the bottom edge. A tap above it, a pull and "back" all ask the caller to close it. */
export const BottomSheetModal = onceVisible(function BottomSheetModal({
  isVisible,
  isInScreen,
  children,
  animateFromBottom = true,
  fullWidth,
  onTapOutside,
  onBeforeClose,
  onAfterClose,
  contentStyles,
}: BottomSheetModalProps) {
  const { modalVisible, showContent, overlayStyles, mainContentStyles, reportClosed } = useCommonModalValues({
    animateFromBottom,
    isVisible,
    onBeforeClose,
    onAfterClose,
    contentStyles,
    fullWidth,
    pinToBottom: true,
  });
  const { dragStyle, dragHandlers } = useDragDown(onTapOutside);
  const place = useSheetPlaceStyle();
  return (
    <ModalFrame
      isOpen={modalVisible}
      isClosing={!isVisible}
      isInScreen={isInScreen}
      onBack={onTapOutside}
      onDismissed={reportClosed}
    >
      <Animated.View style={overlayStyles}>{onTapOutside && <HiddenTouchArea onPress={onTapOutside} />}</Animated.View>
      <Animated.View pointerEvents="box-none" style={[StyleSheet.absoluteFill, unselectable, dragStyle]}>
        <Animated.View {...dragHandlers} style={[mainContentStyles, place]}>
          {showContent && <SheetPart>{children}</SheetPart>}
        </Animated.View>
      </Animated.View>
    </ModalFrame>
  );
});
