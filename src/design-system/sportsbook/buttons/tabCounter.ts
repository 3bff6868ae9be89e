const HIGHEST_SHOWN = 99;

/** The text of a count bubble: none below 1, "99+" above 99. */
export function tabCounter(count: unknown): string | undefined {
  if (typeof count !== 'number' || !(count >= 1)) return undefined;
  return count > HIGHEST_SHOWN ? `${HIGHEST_SHOWN}+` : String(count);
}
