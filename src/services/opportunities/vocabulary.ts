/** The kinds of ready-made bets; the last two only ask for several kinds at once. */
export const BettingOpportunityType = {
  PARLAY: 'PARLAY',
  SGP: 'SGP',
  SGP_PLUS: 'SGP_PLUS',
  NEXT_TO_START: 'NEXT_TO_START',
  MULTIPLE_TYPES: 'MULTIPLE_TYPES',
} as const;
export type BettingOpportunityType = (typeof BettingOpportunityType)[keyof typeof BettingOpportunityType];

/** Put together from what customers bet on, or by an editor. */
export const BettingOpportunitySource = { ORGANIC: 'ORGANIC', MANUAL: 'MANUAL' } as const;
export type BettingOpportunitySource = (typeof BettingOpportunitySource)[keyof typeof BettingOpportunitySource];

/** A card is popular from one bet more on. */
export const IS_POPULAR_LIMIT = 500;
/** The example stake of every card, in dollars. */
export const BETTING_OPPORTUNITIES_BASE_WAGER = 10;
export const DEFAULT_NUMBER_OF_LINES_TO_CALCULATE_TO_WIN = 1;
export const POPULAR_BETTING_OPPORTUNITIES_FILTERS_VERSION = 'V1';
