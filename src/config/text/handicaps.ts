const overUnderKeywords = /\b(over|under)\b/i;

/** "+7", "-3.5", "0" */
export const prefixNumberWithSign = (value: number): string => (value > 0 ? `+${value}` : String(value));

export const runnerNameContainsOverUnderKeyword = (name: string): boolean => overUnderKeywords.test(name);

/** The line of a total has no sign; that of a spread always has one. Nothing for a selection without a line. */
export function formatHandicap(handicap: number | undefined, isOverUnder = false): string {
  if (!handicap) return '';
  return isOverUnder ? String(handicap) : prefixNumberWithSign(handicap);
}

/** "Over 45", "Bears +7", "Bears (-3.5)"; the number of "Schalke 04" is part of the team's name. */
export const runnerNameHasHandicap = (name: string): boolean =>
  /(^|[\s(])([+-]\d+|[+-]?\d+\.\d+)\)?$|\(\d+\)$|\b(over|under) \(?\d+\)?$/i.test(name);

/** Whether the line is shown beside the name; some names carry it. */
export const getShouldIncludeHandicap = (runner: { originalHandicap?: number; runnerName?: string }): boolean =>
  Boolean(runner.originalHandicap) && !runnerNameHasHandicap(runner.runnerName ?? '');

/** "Bears -3.5", "Over 45": a selection as a customer would name it. A line alone names nothing. */
export function withHandicap(
  runnerName: string,
  handicap?: number,
  isOverUnder = runnerNameContainsOverUnderKeyword(runnerName),
): string {
  if (!runnerName || !getShouldIncludeHandicap({ runnerName, originalHandicap: handicap })) return runnerName;
  return `${runnerName} ${formatHandicap(handicap, isOverUnder)}`;
}

/** Whether a selection is one side of a total. */
export const isOverUnder = ({ runnerName = '', handicap }: { runnerName?: string; handicap?: number }): boolean =>
  Boolean(handicap) && runnerNameContainsOverUnderKeyword(runnerName);
