import { useEffect } from 'react';
import { findAround, isList } from './scrollers';

/** Some browsers count lines, not points. */
const LINE_HEIGHT = 20;

/** What takes most of the page, panel or dialog that the element is part of. */
function findListBeside(element: Element): Element | undefined {
  const part = findAround(element, ({ clientHeight }) => clientHeight > window.innerHeight / 2);
  if (!part) return undefined;
  const { left, top, width, height } = part.getBoundingClientRect();
  return findAround(document.elementFromPoint(left + width / 2, top + height * 0.75), isList);
}

/** In a wide window the lists are a column: a mouse wheel moves them also while the pointer is beside or above it. */
export function useWheelBesideList() {
  useEffect(() => {
    function follow({ target, deltaY, deltaMode, ctrlKey, shiftKey }: WheelEvent) {
      const isForBrowser = ctrlKey || shiftKey || deltaY === 0;
      if (isForBrowser || !(target instanceof Element) || findAround(target, isList)) return;
      const top = deltaMode === WheelEvent.DOM_DELTA_LINE ? deltaY * LINE_HEIGHT : deltaY;
      findListBeside(target)?.scrollBy({ top });
    }
    document.addEventListener('wheel', follow, { passive: true });
    return () => document.removeEventListener('wheel', follow);
  }, []);
}
