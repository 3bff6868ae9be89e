import { useEffect, useLayoutEffect, useRef } from 'react';

/**
 * Behind the content of a screen that opens over others: in a browser the focus goes to its heading, which is read out,
 * and in the end back to what opened it.
 */
export function OpenedScreenFocus() {
  const marker = useRef<HTMLSpanElement>(null);
  const opener = useRef<Element>(null);
  // Before the page is painted: then the browser takes the focus from the opener, which is covered now.
  useLayoutEffect(() => {
    opener.current = document.activeElement;
    const screen = marker.current?.parentElement;
    // A dialog or a field may have taken it already.
    if (!screen || screen.contains(opener.current)) return;
    const target = screen.querySelector<HTMLElement>('h1, [role="heading"]') ?? screen;
    target.tabIndex = -1;
    target.style.outline = 'none';
    target.focus({ preventScroll: true });
  }, []);
  // Only once the screen below shows again can anything there have the focus.
  useEffect(
    () => () => {
      if (opener.current instanceof HTMLElement) opener.current.focus({ preventScroll: true });
    },
    [],
  );
  return <span ref={marker} hidden />;
}
