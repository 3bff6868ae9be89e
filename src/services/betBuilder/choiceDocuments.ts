import type { BetCombination as ImpliedBet, WalletOnWire } from '../documents/implyBets';
import { parseOdds } from '../documents/records/oddsRecord';

/** Why a choice has no price. */
export const ChoiceFailureCode = {
  EMPTY_CHOICE: 'EMPTY_CHOICE',
  DUPLICATED_CHOICE: 'DUPLICATED_CHOICE',
  TRANSLATOR_OTHER_FAILURES: 'TRANSLATOR_OTHER_FAILURES',
  CHOICE_CLOSED: 'CHOICE_CLOSED',
  CHOICE_NOT_FOUND: 'CHOICE_NOT_FOUND',
  CHOICE_SUSPENDED: 'CHOICE_SUSPENDED',
  PROBABILITY_NOT_FOUND: 'PROBABILITY_NOT_FOUND',
  INVALID_COMBINABLE_CHOICE: 'INVALID_COMBINABLE_CHOICE',
  PRICER_REQUEST_FAILED: 'PRICER_REQUEST_FAILED',
  /** The pricer lags behind what the app has seen: ask again. */
  PRICER_HWM_GREATER_THAN_LATEST: 'PRICER_HWM_GREATER_THAN_LATEST',
  TRANSLATOR_REQUEST_FAILED: 'TRANSLATOR_REQUEST_FAILED',
  PRICE_OUTSIDE_VALID_RANGE: 'PRICE_OUTSIDE_VALID_RANGE',
  SERVER_ERROR: 'SERVER_ERROR',
} as const;
export type ChoiceFailureCode = (typeof ChoiceFailureCode)[keyof typeof ChoiceFailureCode];

export interface Choice {
  id: string;
  status?: string;
  sportexEventId?: string;
  rampEventId?: string;
  description?: string;
  /** For a receipt that may come when the bet builder has forgotten the game. */
  game?: { name?: string; /** ISO 8601. */ startTime?: string };
  /** Of the earlier kind of cards: what the choice was made for. */
  selectedOptions?: { lines?: { value: number; min?: number; max?: number; increment?: number } };
  [field: string]: unknown;
}

type BetCombination = Omit<ImpliedBet, 'legCombinations'> & {
  /** Empty for the parlay of all single choices. The choices of one same game parlay have a `legGroup` in common. */
  choiceCombinations: { choiceId: string; legGroup?: string }[];
};

export interface QuoteAnswer {
  betCombinations: BetCombination[];
  choiceFailures: { failedChoice: string; failureCode: ChoiceFailureCode }[];
  wallets?: WalletOnWire[];
  maxPayout?: number;
  hasBonusMoney?: boolean;
  limits?: unknown;
  respCode?: string;
}

type WireCombination = Omit<BetCombination, 'choiceCombinations'> & {
  choiceCombinations?: BetCombination['choiceCombinations'];
  choices?: string[];
};
export type WireQuote = Omit<QuoteAnswer, 'betCombinations'> & { betCombinations: WireCombination[] };

/** The service lists a combination's choices in one of two ways; the app knows one. */
export const mapChoicesToChoiceCombinations = (quote: WireQuote): QuoteAnswer => ({
  ...quote,
  betCombinations: quote.betCombinations.map(({ choices = [], choiceCombinations, ...combination }) => ({
    ...combination,
    winAvgOdds: parseOdds(combination.winAvgOdds),
    edgeOffers: combination.edgeOffers?.map((offer) => ({ ...offer, edgePrice: parseOdds(offer.edgePrice) })),
    choiceCombinations: choiceCombinations ?? choices.map((choiceId) => ({ choiceId })),
  })),
});
