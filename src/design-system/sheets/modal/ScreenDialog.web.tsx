import { type ComponentProps, type RefObject, useId, useLayoutEffect, useRef } from 'react';
import { holdFocus } from '../../layers/holdFocus';
import type { ScreenDialog as PhoneDialog } from './ScreenDialog';

/** A dialog is called what its heading says, which may come later than the dialog. */
function useNameOfHeading(dialog: RefObject<HTMLElement | null>) {
  const id = useId();
  useLayoutEffect(() => {
    const nameDialog = () => {
      const heading = dialog.current?.querySelector('h1, [role="heading"]');
      if (!heading) return;
      heading.id ||= id;
      dialog.current?.setAttribute('aria-labelledby', heading.id);
    };
    nameDialog();
    const observer = new MutationObserver(nameDialog);
    if (dialog.current) observer.observe(dialog.current, { childList: true, subtree: true });
    return () => observer.disconnect();
  }, [dialog, id]);
}

/** In a browser the keyboard's focus comes in, stays, and goes back to where it was. */
export function ScreenDialog({ children }: ComponentProps<typeof PhoneDialog>) {
  const dialog = useRef<HTMLDivElement>(null);
  useNameOfHeading(dialog);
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
