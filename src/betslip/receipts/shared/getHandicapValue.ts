interface HandicapSource {
  /** Worked out by the caller: it goes first. */
  parsedHandicap?: number;
  handicap?: number;
  name: string;
  /** A total whose line may stand in its name only. */
  overOrUnder?: boolean;
}

/** The line that is shown beside a selection. */
export function getHandicapValue({ parsedHandicap, handicap, name, overOrUnder }: HandicapSource): number | undefined {
  if (parsedHandicap || handicap) return parsedHandicap || handicap;
  // "25+ points", "Over 45.5"
  const line = overOrUnder ? /(\d+(?:\.\d+)?)(?:\+|$)/.exec(name)?.[1] : undefined;
  return line ? Number(line) : undefined;
}
