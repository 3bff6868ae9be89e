/*
 * Sizes a sheet by its content and limits it to a height that the owner gives in points or as a
 * percentage. The limit is worked out from the window on each render and goes both to the
 * library's sheet and to the scrolling body. Opening and closing run through useSheetHandle, and a
 * backdrop is part of the sheet in every case.
 */
import { BottomSheetModal, type BottomSheetModalProps, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '../useSafeInsets';
import { SheetPart } from '../SheetPart';
import { KeyboardAvoidingSpacer } from './KeyboardAvoidingSpacer';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';
import { sheetHandleProps } from './sheetHandleProps';
import { useBottomSheetStyles } from './useBottomSheetStyles';
import { type BottomSheetHandle, useSheetHandle } from './useSheetHandle';

/** In points, or as a part of the screen below the status bar: "90%". */
export type SheetMaxHeight = number | `${number}%` | `${number}` | '';

export function useBottomSheetMaxHeight(maxHeight?: SheetMaxHeight): number | undefined {
  // Read before the early return, because hooks must run in the same order on each render.
  const available = useWindowDimensions().height - useSafeInsets().top;
  // Undefined, an empty string and 0 all mean that no limit is set here.
  if (!maxHeight) return undefined;
  // With 804 points available, 1000 is cut to 804 and 500 stays. Both "50%" and "50" give 804 * 50
  // / 100 = 402, as parseFloat stops at the percent sign.
  return typeof maxHeight === 'number'
    ? Math.min(maxHeight, available)
    : (available * Number.parseFloat(maxHeight)) / 100;
}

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
  /**
   * Must be true for any handle to appear, even where handleComponent is given: left out, it
   * counts as false.
   */
  showHandle?: boolean;
  /**
   * Runs before the backdrop closes the sheet, and doesn't replace the closing.
   */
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
  // True because the backdrop is always drawn: the host's content counts as covered while the
  // sheet is out.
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
        <SheetPart>{children}</SheetPart>
        <KeyboardAvoidingSpacer extraOffset={bottomInset} />
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}
