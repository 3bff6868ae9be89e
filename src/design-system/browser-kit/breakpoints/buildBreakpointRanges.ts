export interface BreakpointRange {
  name: string;
  /** In pixels, both included. */
  min: number;
  max: number;
}

/** A name labels the widths below its own; the last one also covers everything above. */
export function buildBreakpointRanges(breakpoints: readonly string[], names: readonly string[]): BreakpointRange[] {
  const widths = breakpoints.map((width) => parseInt(width, 10));
  const edges = widths[0] === 0 ? widths.slice(1) : widths;
  const starts = [0, ...edges];
  return starts.map((min, position) => ({
    name: names[position] ?? names.at(-1) ?? '',
    min,
    max: (starts[position + 1] ?? Infinity) - 1,
  }));
}
