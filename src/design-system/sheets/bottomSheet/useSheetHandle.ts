import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useContext, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useLayer } from '../../layers/useLayer';
import { ScreenDialog } from '../modal/ScreenDialog';
import { SheetHostContext } from './sheetHost';

/** Through it the owner of a sheet opens and closes it. */
export interface BottomSheetHandle {
  present(): void;
  /** Both take the sheet off the screen; they do nothing while it isn't there. */
  dismiss(): void;
  close(): void;
}

/**
 * Stands between a sheet and its owner. The library takes a dismissal of a closed sheet for one of the next opening, and
 * owners do that: their `onDismiss` calls `dismiss()`. It also leaves "back" and the focus to the screen below.
 */
export function useSheetHandle(
  handle: Ref<BottomSheetHandle> | undefined,
  onDismiss: (() => void) | undefined,
  hasBackdrop: boolean,
) {
  const { setCovers, screen } = useContext(SheetHostContext);
  const sheet = useRef<BottomSheetModal>(null);
  const isOut = useRef(false);
  const [isPresented, setIsPresented] = useState(false);

  function note(isOnScreen: boolean) {
    isOut.current = isOnScreen;
    setIsPresented(isOnScreen);
  }
  useImperativeHandle(handle, () => ({
    present: () => {
      note(true);
      sheet.current?.present();
    },
    dismiss: () => {
      if (isOut.current) sheet.current?.dismiss();
    },
    close: () => {
      if (isOut.current) sheet.current?.close();
    },
  }));

  const isShown = useLayer(isPresented, () => sheet.current?.dismiss(), screen);
  const mustLeave = isPresented && !isShown;
  useEffect(() => {
    // The library can't keep a sheet out of sight until the customer comes back.
    if (mustLeave) sheet.current?.dismiss();
  }, [mustLeave]);
  const isCovering = isPresented && hasBackdrop;
  useEffect(() => {
    if (!isCovering) return undefined;
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  }, [isCovering, setCovers]);

  /** For the library's sheet. */
  return {
    ref: sheet,
    containerComponent: hasBackdrop ? ScreenDialog : undefined,
    onDismiss: () => {
      note(false);
      onDismiss?.();
    },
  };
}
