import { useEffect, useLayoutEffect, useRef } from 'react';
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

/** Behind the content of an opened screen: the focus goes to its heading, which is read out. */
export function OpenedScreenFocus() {
  const marker = useRef<HTMLSpanElement>(null);
  useLayoutEffect(() => {
    const screen = marker.current?.parentElement;
    // A dialog or a field may have taken it already.
    if (!screen || screen.contains(document.activeElement)) return;
    focusHeading(screen);
  }, []);
  return <span ref={marker} hidden />;
}
