import { named } from './named';

/** Of a bet, as the cash-out service sees it. */
export const BetStatus = named('ACTIVE', 'SUSPENDED', 'CANCELLED', 'PENDING', 'WAITING');
export type BetStatus = keyof typeof BetStatus;

/** Only an available quote can be taken. */
export const QuoteStatus = named(
  'AVAILABLE',
  'UNAVAILABLE',
  'BET_CLOSED',
  'NOT_ELIGIBLE',
  'SUSPENDED',
  'QUOTE_TOO_LOW',
  'LEG_RESULT_PENDING',
);
export type QuoteStatus = keyof typeof QuoteStatus;

/** How a cash out ended. */
export const CashoutBetStatus = named(
  'SUCCESS',
  'QUOTE_UNAVAILABLE',
  'BET_CLOSED',
  'NOT_ELIGIBLE',
  'INVALID_QUOTE',
  'DUPLICATE_CASHOUT',
  'MARKET_SUSPENDED',
  'INVALID_BET_DELAY',
  'RUNNER_PRICE_CHANGED',
  'RUNNER_HANDICAP_CHANGED',
  'INVALID_RUNNER',
  'LEG_STATUS_CHANGED',
  'ACCESS_DENIED',
  'GENERAL_FAILURE',
);
export type CashoutBetStatus = keyof typeof CashoutBetStatus;
