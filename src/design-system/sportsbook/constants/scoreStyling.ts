/** Around a score box, unless it is drawn without margins. */
export const scoreBoxMargins = { marginY: 2 } as const;

/** My bets draw a game's scores, and those of its periods, smaller. */
export const ScoreStyling = { DEFAULT: 'DEFAULT', MY_BETS: 'MY_BETS' } as const;
export type ScoreStyling = (typeof ScoreStyling)[keyof typeof ScoreStyling];
