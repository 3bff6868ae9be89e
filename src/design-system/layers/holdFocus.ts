import { isMobileDevice } from '#/config/platform/platformChecks';

/** A button that is at work lets go of the focus. What opens meanwhile was opened by it. */
let atWork: Element | undefined;

function noteFocus({ type, target }: FocusEvent) {
  const isAtWork = type === 'focusout' && target instanceof Element && target.matches('[aria-disabled="true"]');
  atWork = isAtWork ? target : undefined;
}
globalThis.document?.addEventListener('focusout', noteFocus);
globalThis.document?.addEventListener('focusin', noteFocus);

/** By dialog: what had the focus before it, and before the one that it was opened from. */
const openersOf = new WeakMap<Element, readonly Element[]>();

function takeFocus(target: HTMLElement) {
  target.tabIndex = -1;
  target.style.outline = 'none';
  target.focus({ preventScroll: true });
}

/**
 * For a browser: a button that places a bet may sell another one by the time it gets the focus back. A second Enter, or
 * Space on a page that is to scroll, would buy that. So the focus goes to what the button stands in, and by Tab on to it.
 */
export function restBeforeButton() {
  const button = globalThis.document?.activeElement;
  if (button?.matches('[data-ignores-second-press]') && button.parentElement) takeFocus(button.parentElement);
}

/** For a browser: its heading is what a screen reader begins with. Without one, the screen itself. */
export function focusHeading(screen: HTMLElement) {
  const headings = [...screen.querySelectorAll<HTMLElement>('h1, [role="heading"]')];
  const isShown = (heading: Element) =>
    // The betslip beside a page isn't its beginning.
    heading.closest('aside') === screen.closest('aside') &&
    heading.getClientRects().length > 0 &&
    getComputedStyle(heading).visibility === 'visible' &&
    !heading.closest('[inert], [aria-hidden="true"]');
  takeFocus(headings.find(isShown) ?? screen);
  // In an enlarged window the page itself has been scrolled, down to the button that was pressed.
  window.scrollTo(0, 0);
}

/** For a browser: remembers what has the keyboard's focus, for a dialog or a screen. Returns what gives it back. */
export function holdFocus(dialog?: Element | null): () => void {
  const owner = atWork ?? document.activeElement ?? document.body;
  const outer = owner.closest('[role="dialog"]');
  // The button may be gone by then, as that of a placed bet, but not the part of the page that it stood in.
  const part = owner.closest('aside') ?? [];
  const openers = [owner, ...((outer && openersOf.get(outer)) ?? [])].concat(part);
  // A field that gets it back from a dialog, or on a phone from a screen, would bring up the phone's keyboard again.
  const owners = dialog || isMobileDevice ? openers.filter((element) => !element.matches('input, textarea')) : openers;
  if (dialog) openersOf.set(dialog, owners);
  return () => {
    // A menu closes behind what was chosen in it: then it's for what had opened the menu.
    const hasFocus = owners.some((element) => {
      if (element instanceof HTMLElement) element.focus({ preventScroll: true });
      return document.activeElement === element && element !== document.body;
    });
    restBeforeButton();
    // The way to the betslip has gone with its last selection.
    if (!hasFocus && document.activeElement === document.body) focusHeading(document.body);
  };
}
