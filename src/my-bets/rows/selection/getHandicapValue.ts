interface BackedLine {
  handicap?: number;
  parsedHandicap?: number;
  runnerName: string;
  overOrUnder?: string;
}

/** The line that a selection is on. Some totals have theirs only in their names: "Over 45.5", "25+ Points". */
export function getHandicapValue({ handicap, parsedHandicap, runnerName, overOrUnder }: BackedLine) {
  const [lineOfName] = (overOrUnder && /\d+(\.\d+)?(?=\+)|\d+(\.\d+)?$/.exec(runnerName)) || [];
  return parsedHandicap || handicap || (lineOfName ? Number(lineOfName) : undefined);
}
