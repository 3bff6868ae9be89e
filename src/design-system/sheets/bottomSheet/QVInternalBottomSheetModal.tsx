/*
 * Draws a sheet together with the library's provider, so that it opens inside its parent's area
 * and not in a host further up. The owner drives it through the ref, and useSheetHandle turns that
 * into calls to the library and reports the dismissal back. Backdrop, handle and keyboard spacer
 * can each be switched by a prop.
 */
import {
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetModalProvider,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { SheetPart } from '../SheetPart';
import { KeyboardAvoidingSpacer } from './KeyboardAvoidingSpacer';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';
import { sheetHandleProps } from './sheetHandleProps';
import { useBottomSheetStyles } from './useBottomSheetStyles';
import { type BottomSheetHandle, useSheetHandle } from './useSheetHandle';

interface QVInternalBottomSheetModalProps extends Pick<
  BottomSheetModalProps,
  | 'handleComponent'
  | 'snapPoints'
  | 'index'
  | 'enablePanDownToClose'
  | 'enableContentPanningGesture'
  | 'enableDynamicSizing'
  | 'onChange'
  | 'onDismiss'
  | 'bottomInset'
  | 'topInset'
> {
  bottomSheetModalRef?: Ref<BottomSheetHandle>;
  /**
   * Also makes the sheet count as a cover, in the SheetHostContext around this component, as none
   * is provided here.
   */
  showBackdrop?: boolean;
  /**
   * When false, a handleComponent is ignored as well: sheetHandleProps then returns null for it.
   */
  showHandle?: boolean;
  scrollEnabled?: boolean;
  /**
   * Left undefined, it counts as true, the default of KeyboardAvoidingSpacer; only false takes the
   * spacer away.
   */
  enableKeyboardAvoiding?: boolean;
  children?: ReactNode;
}

/** A sheet with a host of its own, which fills the nearest positioned parent. */
export function QVInternalBottomSheetModal({
  bottomSheetModalRef,
  showBackdrop = false,
  showHandle = true,
  handleComponent,
  scrollEnabled = false,
  enableKeyboardAvoiding,
  onDismiss,
  children,
  ...props
}: QVInternalBottomSheetModalProps) {
  const theme = useStyleTheme();
  const frame = useBottomSheetStyles();
  const sheetProps = useSheetHandle(bottomSheetModalRef, onDismiss, showBackdrop);
  // With box-none the filling view takes no touches itself, so what lies under it can still be
  // pressed beside the sheet. The hook's props come last, so that nothing passed in replaces its
  // ref or callbacks.
  return (
    <GestureHandlerRootView pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <BottomSheetModalProvider>
        <BottomSheetModal
          accessible={false}
          backdropComponent={showBackdrop ? SheetBackdrop : undefined}
          backgroundComponent={SheetBackground}
          style={frame}
          {...sheetHandleProps(theme, showHandle, handleComponent)}
          {...props}
          {...sheetProps}
        >
          <BottomSheetScrollView
            accessible={false}
            keyboardShouldPersistTaps="handled"
            scrollEnabled={scrollEnabled}
            style={{ flex: 1 }}
          >
            <SheetPart>{children}</SheetPart>
            <KeyboardAvoidingSpacer extraOffset={props.bottomInset} enabled={enableKeyboardAvoiding} />
          </BottomSheetScrollView>
        </BottomSheetModal>
      </BottomSheetModalProvider>
    </GestureHandlerRootView>
  );
}
