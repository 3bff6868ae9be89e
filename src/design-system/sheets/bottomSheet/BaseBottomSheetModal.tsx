/*
 * Presents a sheet with a scrolling body and puts useSheetHandle between the library and the
 * owner. The owner opens and closes it through the ref; the library's events come back through the
 * same hook, which then calls the owner's onDismiss.
 */
import { BottomSheetModal, type BottomSheetModalProps, BottomSheetScrollView } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { SheetPart } from '../SheetPart';
import { KeyboardAvoidingSpacer } from './KeyboardAvoidingSpacer';
import { SheetBackground } from './SheetBackground';
import { useBottomSheetStyles } from './useBottomSheetStyles';
import { type BottomSheetHandle, useSheetHandle } from './useSheetHandle';

interface QVBottomSheetModalProps extends Omit<BottomSheetModalProps, 'children'> {
  bottomSheetModalRef?: Ref<BottomSheetHandle>;
  scrollEnabled?: boolean;
  hideBorder?: boolean;
  children?: ReactNode;
}

/** A sheet over the current screen. What it doesn't name goes on to the library's sheet. */
export function BaseBottomSheetModal({
  bottomSheetModalRef,
  children,
  scrollEnabled = true,
  hideBorder = false,
  onDismiss,
  ...props
}: QVBottomSheetModalProps) {
  const frame = useBottomSheetStyles();
  // Taken out of the props, onDismiss is called by the hook alone. Whether the caller gave a
  // backdrop decides if the sheet counts as covering the screen.
  const sheetProps = useSheetHandle(bottomSheetModalRef, onDismiss, Boolean(props.backdropComponent));
  // The order of the spreads matters: the caller's props may replace the defaults before them, but
  // not the hook's ref, onAnimate and onDismiss, which track whether the sheet is out.
  return (
    <BottomSheetModal
      accessible={false}
      backgroundComponent={SheetBackground}
      style={hideBorder ? { ...frame, borderTopWidth: 0 } : frame}
      {...props}
      {...sheetProps}
    >
      <BottomSheetScrollView keyboardShouldPersistTaps="handled" scrollEnabled={scrollEnabled} style={{ flex: 1 }}>
        <SheetPart>{children}</SheetPart>
        <KeyboardAvoidingSpacer extraOffset={props.bottomInset} />
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}
