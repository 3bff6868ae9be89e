/** Of a value that a service sends as a number or as text; 0 when it is neither. */
export function getSafeNumber(value: number | string | null | undefined): number {
  const number = Number(value ?? 0);
  return Number.isFinite(number) ? number : 0;
}
