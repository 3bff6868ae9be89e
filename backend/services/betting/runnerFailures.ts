import { RunnerFailureCode } from '#/services/documents/betting';
import type { SelectionFailure } from '../../world/book/oddsMaker.ts';

/** How pricing and placement name what is wrong with a selection. */
export const runnerFailures: Record<SelectionFailure, RunnerFailureCode> = {
  MARKET_NOT_FOUND: RunnerFailureCode.MARKET_NOT_FOUND,
  MARKET_SUSPENDED: RunnerFailureCode.MARKET_SUSPENDED,
  RUNNER_SUSPENDED: RunnerFailureCode.RUNNER_SUSPENDED,
  COUNTRY: RunnerFailureCode.SELECTION_BLOCKED_FOR_USER_COUNTRY,
  PRICE: RunnerFailureCode.REQUESTED_PRICE_NOT_AVAILABLE,
  HANDICAP: RunnerFailureCode.REQUESTED_HANDICAP_NOT_AVAILABLE,
  TEASER: RunnerFailureCode.TEASER_PRICE_NOT_AVAILABLE,
};
