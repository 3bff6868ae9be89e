import type { LineOption } from '#/services/betBuilder/experienceDocuments';

/** A line that stays where it is has nothing to edit. */
export const canMoveLine = (line: Partial<LineOption> | undefined): line is LineOption =>
  line?.value !== undefined && (line.max ?? line.value) > (line.min ?? line.value);

/** What was typed, if there are bets on such a line. */
export function readLine(text: string, { value, min = value, max = value, increment = 1 }: LineOption) {
  const typed = text.trim() ? Number(text) : NaN;
  const steps = (typed - min) / increment;
  return typed >= min && typed <= max && Math.abs(steps - Math.round(steps)) < 1e-6 ? typed : undefined;
}
