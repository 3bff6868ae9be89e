/** Around a score box, unless it is drawn without margins. */
export const scoreBoxMargins = { marginY: 2 } as const;

/** My bets draw the scores of the periods smaller. */
export const ScoreDetailsPeriodsStyling = { DEFAULT: 'DEFAULT', MY_BETS: 'MY_BETS' } as const;
export type ScoreDetailsPeriodsStyling = (typeof ScoreDetailsPeriodsStyling)[keyof typeof ScoreDetailsPeriodsStyling];

/** As for the periods; an entry of my bets draws its scores smaller. */
export const ScoreBoxStyling = { DEFAULT: 'DEFAULT', MY_BETS: 'MY_BETS' } as const;
export type ScoreBoxStyling = (typeof ScoreBoxStyling)[keyof typeof ScoreBoxStyling];
