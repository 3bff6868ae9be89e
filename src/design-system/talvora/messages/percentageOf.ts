/** How much of a scale is done, in whole per cent. A scale never starts below 0. */
export function percentageOf(value: number, min: number, max: number) {
  const start = Math.max(min, 0);
  const range = max - start;
  if (!(range > 0)) return 0;
  const done = Math.min(Math.max(value - start, 0), range);
  return Math.round((done / range) * 100);
}
