import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { BackHandler } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';

/** Through it the owner of a sheet opens and closes it. */
export interface BottomSheetHandle {
  present(): void;
  /** Both take the sheet off the screen; they do nothing while it isn't there. */
  dismiss(): void;
  close(): void;
}

/**
 * Stands between a sheet and its owner. The library takes a dismissal of a closed sheet for one of the next opening, and
 * owners do that: their `onDismiss` calls `dismiss()`. It also leaves the phone's back button to the screen below.
 */
export function useSheetHandle(handle: Ref<BottomSheetHandle> | undefined, onDismiss: (() => void) | undefined) {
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

  useEffect(() => {
    if (!isPresented || !isAndroidDevice) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      sheet.current?.dismiss();
      return true;
    });
    return () => subscription.remove();
  }, [isPresented]);

  return {
    isPresented,
    /** For the library's sheet. */
    sheetProps: {
      ref: sheet,
      onDismiss: () => {
        note(false);
        onDismiss?.();
      },
    },
  };
}
