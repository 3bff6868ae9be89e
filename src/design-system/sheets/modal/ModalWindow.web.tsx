import type { ComponentProps } from 'react';
import { createPortal } from 'react-dom';
import type { ModalWindow as PhoneWindow } from './ModalWindow';
import { ScreenDialog } from './ScreenDialog';

/** A browser has no windows to lend: the end of the page lies over all else. */
export function ModalWindow({ isOpen, children }: ComponentProps<typeof PhoneWindow>) {
  if (!isOpen) return null;
  return createPortal(
    <div style={{ position: 'fixed', inset: 0, zIndex: 9999 }}>
      <ScreenDialog>{children}</ScreenDialog>
    </div>,
    document.body,
  );
}
