export interface FillBounds {
  minimum: number;
  maximum: number;
}

/** How much of a bar is filled, in per cent, within the bounds. A bar without a target is empty. */
export function fillPercentage(value: number, target: number, { minimum, maximum }: FillBounds): number {
  'worklet';
  const percentage = target > 0 ? (value / target) * 100 : 0;
  return Math.min(Math.max(percentage, minimum), maximum);
}
