/** A figure beside what it may be at most. One that is beyond ends the benches as failed. */
export function withLimit(value: number, limit: number, digits = 0): string {
  if (value <= limit) return `${value.toFixed(digits)} (at most ${limit})`;
  process.exitCode = 1;
  return `${value.toFixed(digits)}, TOO MUCH: at most ${limit}`;
}
