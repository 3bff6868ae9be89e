/** A team as the live-data service describes it. */
export interface LiveTeam {
  name?: string;
  shortName?: string;
  abbrName?: string;
  logo?: string;
  logoSvg?: string;
  /** "#rrggbb" */
  color?: string;
  /** How text shows on that colour: "light" or "dark". */
  text?: string;
}

/** Which of the two teams stands on a side of the screen. */
export type TeamKey = 'homeTeam' | 'awayTeam';
