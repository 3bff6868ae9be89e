/** A button that is at work lets go of the focus. What opens meanwhile was opened by it. */
let atWork: Element | undefined;

function noteFocus({ type, target }: FocusEvent) {
  const isAtWork = type === 'focusout' && target instanceof Element && target.matches('[aria-disabled="true"]');
  atWork = isAtWork ? target : undefined;
}
globalThis.document?.addEventListener('focusout', noteFocus);
globalThis.document?.addEventListener('focusin', noteFocus);

/** For a browser: remembers what has the keyboard's focus. Returns what gives it back. */
export function holdFocus(): () => void {
  const owner = atWork ?? document.activeElement;
  return () => {
    if (owner instanceof HTMLElement) owner.focus({ preventScroll: true });
  };
}
