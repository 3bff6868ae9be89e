import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { type Ref, useContext, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Easing } from 'react-native-reanimated';
import { useLayer } from '../../layers/useLayer';
import { ScreenDialog } from '../modal/ScreenDialog';
import { SheetHostContext } from './sheetHost';

/** Through it the owner of a sheet opens and closes it. */
export interface BottomSheetHandle {
  present(): void;
  /** Both take the sheet off the screen, or call off one that waits for the customer to come to its page. */
  dismiss(): void;
  close(): void;
}

/** The library's own on Android. Its spring for browsers keeps the page covered long after the sheet is out of sight. */
const ANIMATION = { duration: 250, easing: Easing.out(Easing.exp) };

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
  /** The library has it, until it is off the screen again. */
  const isOut = useRef(false);
  /** By its owner: it may have to wait. */
  const [isWanted, setIsWanted] = useState(false);
  const [isClosing, setIsClosing] = useState(false);

  function open() {
    isOut.current = true;
    sheet.current?.present();
  }
  const leave = (way: 'dismiss' | 'close') => () => {
    if (!isOut.current) return setIsWanted(false);
    setIsClosing(true);
    return sheet.current?.[way]();
  };
  const isShown = useLayer(isWanted, leave('dismiss'), screen, isClosing);
  useImperativeHandle(handle, () => ({
    present: () => {
      setIsWanted(true);
      // While it still closes.
      if (isShown) open();
    },
    dismiss: leave('dismiss'),
    close: leave('close'),
  }));
  // The library can't keep a sheet out of sight: it opens once the customer is at its page, and closes as they leave it.
  useLayoutEffect(() => {
    if (!isShown) return undefined;
    open();
    return leave('dismiss');
  }, [isShown]);
  const isCovering = (isShown || isClosing) && hasBackdrop;
  useEffect(() => {
    if (!isCovering) return undefined;
    setCovers((count) => count + 1);
    return () => setCovers((count) => count - 1);
  }, [isCovering, setCovers]);

  /** For the library's sheet. */
  return {
    ref: sheet,
    containerComponent: hasBackdrop ? ScreenDialog : undefined,
    animationConfigs: ANIMATION,
    // The customer has pulled it down, or pressed beside it: out of sight its index is -1.
    onAnimate: (_from: number, to: number) => setIsClosing(to < 0),
    onDismiss: () => {
      // The library tells it twice where the owner goes.
      if (!isOut.current) return;
      isOut.current = false;
      setIsWanted(false);
      setIsClosing(false);
      onDismiss?.();
    },
  };
}
