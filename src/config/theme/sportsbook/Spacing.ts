const NARROW_BELOW = 375;

/** The spacing scale of a window of that width; narrow phones get closer to the edge of the screen. */
export function Spacing(width: number) {
  const isNarrow = width < NARROW_BELOW;
  return {
    smallest: 2,
    smaller: 4,
    siblingSpace: 8,
    screenEdge: isNarrow ? 12 : 16,
    screenEdgeHalf: isNarrow ? 6 : 8,
    small: 12,
    base: 16,
    large: 24,
    largePlus: 32,
    larger: 48,
    auto: 'auto' as const,
  };
}
