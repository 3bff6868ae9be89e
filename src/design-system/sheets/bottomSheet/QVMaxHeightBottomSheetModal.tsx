import { BottomSheetModal, type BottomSheetModalProps, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { KeyboardAvoidingSpacer } from './KeyboardAvoidingSpacer';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';
import { sheetHandleProps } from './sheetHandleProps';
import { type SheetMaxHeight, useBottomSheetMaxHeight } from './useBottomSheetMaxHeight';
import { useBottomSheetStyles } from './useBottomSheetStyles';
import { type BottomSheetHandle, useSheetHandle } from './useSheetHandle';

interface QVMaxHeightBottomSheetModalProps extends Pick<
  BottomSheetModalProps,
  | 'index'
  | 'enablePanDownToClose'
  | 'handleComponent'
  | 'snapPoints'
  | 'enableContentPanningGesture'
  | 'onChange'
  | 'onDismiss'
> {
  bottomSheetModalRef?: Ref<BottomSheetHandle>;
  maxHeight?: SheetMaxHeight;
  showHandle?: boolean;
  onBackdropPress?: () => void;
  /** Kept clear below the sheet by its owner, in points. */
  bottomInset?: number;
  children?: ReactNode;
}

/** A sheet as high as its content, up to a limit, past which the content scrolls. */
export function QVMaxHeightBottomSheetModal({
  bottomSheetModalRef,
  maxHeight,
  index = 0,
  enablePanDownToClose = true,
  showHandle,
  handleComponent,
  onBackdropPress,
  snapPoints,
  enableContentPanningGesture,
  onChange,
  onDismiss,
  bottomInset,
  children,
}: QVMaxHeightBottomSheetModalProps) {
  const theme = useStyleTheme();
  const frame = useBottomSheetStyles();
  const maxContentHeight = useBottomSheetMaxHeight(maxHeight);
  const sheetProps = useSheetHandle(bottomSheetModalRef, onDismiss, true);
  return (
    <BottomSheetModal
      accessible={false}
      enableDynamicSizing
      maxDynamicContentSize={maxContentHeight}
      index={index}
      enablePanDownToClose={enablePanDownToClose}
      enableContentPanningGesture={enableContentPanningGesture}
      snapPoints={snapPoints}
      onChange={onChange}
      backdropComponent={(props) => <SheetBackdrop {...props} onPress={onBackdropPress} />}
      backgroundComponent={SheetBackground}
      style={frame}
      {...sheetHandleProps(theme, showHandle, handleComponent)}
      {...sheetProps}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" style={{ maxHeight: maxContentHeight }}>
        {children}
        <KeyboardAvoidingSpacer extraOffset={bottomInset} />
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}
