import { useEffect, useLayoutEffect, useRef } from 'react';
import { afterPaint } from '#/config/rendering/afterPaint';
import { focusHeading, holdFocus } from '#/design-system/layers/holdFocus';

/** In a browser: in the end the focus goes back to what opened the screen. Mounted with it, before its content is there. */
export function OpenerFocus() {
  const giveFocusBack = useRef(() => {});
  // Before the page is painted: then the browser takes the focus from the opener, which is covered now.
  useLayoutEffect(() => void (giveFocusBack.current = holdFocus()), []);
  // Only once the screen below shows again can anything there have the focus.
  useEffect(() => () => giveFocusBack.current(), []);
  return null;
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
      // The navigation library draws its title beside what holds the content.
      const screen = marker.current?.parentElement?.parentElement?.parentElement;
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
