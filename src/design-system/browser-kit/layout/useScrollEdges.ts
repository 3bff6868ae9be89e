import { useEffect, useState, type RefObject } from 'react';

export interface ScrollEdges {
  atStart: boolean;
  atEnd: boolean;
}

interface MeasuringOptions {
  /** How far from an edge still counts as there, in pixels: zoomed pages stop between two. */
  tolerance?: number;
}

/** Whether a sideways scrolling element is at its start and at its end. The reference is read once. */
export function useScrollEdges(reference: RefObject<HTMLElement | null>, { tolerance = 1 }: MeasuringOptions = {}) {
  const [edges, setEdges] = useState<ScrollEdges>({ atStart: true, atEnd: false });

  useEffect(() => {
    const element = reference.current;
    if (!element) return undefined;
    function update() {
      if (!element) return;
      const { scrollLeft, scrollWidth, clientWidth } = element;
      const atStart = scrollLeft <= tolerance;
      const atEnd = scrollLeft + clientWidth >= scrollWidth - tolerance;
      setEdges((known) => (known.atStart === atStart && known.atEnd === atEnd ? known : { atStart, atEnd }));
    }
    update();
    element.addEventListener('scroll', update, { passive: true });
    return () => element.removeEventListener('scroll', update);
  }, [reference, tolerance]);
  return edges;
}
