/*
 * Turns the edges a row has reached into a CSS mask that is clear at each edge with more beyond
 * it.
 */
import type { ScrollEdges } from './useScrollEdges';

const OPAQUE = 'rgba(0,0,0,1)';

/** The style that fades a row out at the edges beyond which it goes on. */
export function scrollEdgeMask({ atStart, atEnd }: ScrollEdges, fadeWidth = 32) {
  // Everything fits, so there is nothing to fade.
  if (atStart && atEnd) return undefined;
  return {
    maskPosition: '0 0',
    maskSize: '100% 100%',
    maskRepeat: 'no-repeat',
    maskImage: imageOf({ atStart, atEnd }, `${fadeWidth}px`),
  };
}

function imageOf({ atStart, atEnd }: ScrollEdges, width: string) {
  // Only the right side fades here: clear at the right edge, opaque from 32 pixels in by default.
  if (atStart) return `linear-gradient(to left, transparent, ${OPAQUE} ${width})`;
  if (atEnd) return `linear-gradient(to right, transparent, ${OPAQUE} ${width})`;
  const middle = `${OPAQUE} ${width}, ${OPAQUE} calc(100% - ${width})`;
  return `linear-gradient(to right, transparent 0%, ${middle}, transparent 100%)`;
}
