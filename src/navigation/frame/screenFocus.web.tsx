import { useEffect, useLayoutEffect, useRef } from 'react';
import { afterPaint } from '#/config/rendering/afterPaint';
import { focusHeading, holdFocus } from '#/design-system/layers/holdFocus';

/** The navigation library draws a screen's title beside what holds its content. */
const findScreen = (marker: Element | null) => marker?.parentElement?.parentElement?.parentElement;

/** What an overlay covers the library hides from screen readers alone, and not from the keyboard. */
function keepFocusOutOfCovered(stack: Element | null | undefined) {
  const screens = [...(stack?.children ?? [])];
  const isCovered = (screen: Element) => screen.getAttribute('aria-hidden') === 'true';
  const top = screens.findLastIndex((screen) => !isCovered(screen));
  // What fades out of a closed screen lies there for a moment, too, and covers none.
  for (const screen of screens.slice(0, top + 1)) screen.toggleAttribute('inert', isCovered(screen));
}

/**
 * In a browser: the focus stays out of what the screen covers, and in the end goes back to what opened it. Mounted with
 * it, before its content is there.
 */
export function OpenerFocus() {
  const marker = useRef<HTMLSpanElement>(null);
  const giveFocusBack = useRef(() => {});
  useLayoutEffect(() => {
    const stack = findScreen(marker.current)?.parentElement;
    // Before the page is painted: then the browser takes the focus from the opener, which is covered now.
    const giveBack = holdFocus();
    keepFocusOutOfCovered(stack);
    giveFocusBack.current = () => {
      keepFocusOutOfCovered(stack);
      giveBack();
      // What had it may go with the screen, as the button of a placed bet does.
      afterPaint(() => document.activeElement === document.body && giveBack());
    };
    // A dialog that goes with the screen gives the focus back at once.
    return () => stack?.querySelectorAll(':scope > [inert]').forEach((screen) => screen.removeAttribute('inert'));
  }, []);
  // Only once the screen below shows again can anything there have the focus.
  useEffect(() => () => giveFocusBack.current(), []);
  return <span ref={marker} hidden />;
}

function watchForHeading(screen: HTMLElement) {
  const observer = new MutationObserver(() => {
    if (document.activeElement === screen) focusHeading(screen);
    if (document.activeElement !== screen) observer.disconnect();
  });
  observer.observe(screen, { childList: true, subtree: true });
  return observer;
}

/** Behind the content of an opened screen: the focus goes to its heading, which is read out. */
export function OpenedScreenFocus() {
  const marker = useRef<HTMLSpanElement>(null);
  useEffect(() => {
    let observer: MutationObserver | undefined;
    // Before that, the browser would have to lay the whole page out for it.
    const callOff = afterPaint(() => {
      const screen = findScreen(marker.current);
      // A dialog or a field may have taken it already.
      if (!screen || screen.contains(document.activeElement)) return;
      focusHeading(screen);
      // A screen whose code or data is still to come waits for its heading with the focus on the whole of it.
      observer = watchForHeading(screen);
    });
    return () => {
      callOff();
      observer?.disconnect();
    };
  }, []);
  return <span ref={marker} hidden />;
}
