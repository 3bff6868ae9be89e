import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { holdFocus } from '../../layers/holdFocus';
import type { ScreenDialog as PhoneDialog } from './ScreenDialog';

/** In a browser the keyboard's focus comes in, stays, and goes back to where it was. */
export function ScreenDialog({ children }: ComponentProps<typeof PhoneDialog>) {
  const dialog = useRef<HTMLDivElement>(null);
  // With it, not after it: a page that opens in its place asks at once what has the focus.
  useLayoutEffect(() => {
    const giveFocusBack = holdFocus(dialog.current);
    const takeFocus = () => dialog.current?.focus({ preventScroll: true });
    const keepFocus = ({ target }: FocusEvent) => {
      // Another dialog may have opened over this one.
      if (target instanceof Element && !target.closest('[role="dialog"], [role="alertdialog"]')) takeFocus();
    };
    takeFocus();
    document.addEventListener('focusin', keepFocus);
    return () => {
      document.removeEventListener('focusin', keepFocus);
      giveFocusBack();
    };
  }, []);
  return (
    <>
      <div
        ref={dialog}
        role="dialog"
        aria-modal
        tabIndex={-1}
        style={{ position: 'absolute', inset: 0, display: 'flex', flexDirection: 'column', outline: 'none' }}
      >
        {children}
      </div>
      {/* Behind the last thing to press the focus would leave the page. */}
      <div tabIndex={0} />
    </>
  );
}
