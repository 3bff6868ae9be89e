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

interface ChoiceOfBet {
  choiceId: string;
  /** The choices of one same game parlay have it in common. */
  legGroup?: string;
}

type BetCombination = Omit<ImpliedBet, 'legCombinations'> & {
  /** Empty for the parlay of all single choices. */
  choiceCombinations: ChoiceOfBet[];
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
  choiceCombinations?: Partial<ChoiceOfBet>[];
  choices?: string[];
};
export type WireQuote = Omit<QuoteAnswer, 'betCombinations'> & { betCombinations: WireCombination[] };

const isNamed = (choice: Partial<ChoiceOfBet>): choice is ChoiceOfBet => choice.choiceId !== undefined;

/** The service lists a combination's choices in one of two ways; the app knows one. */
function toCombinations({ choices = [], choiceCombinations, ...combination }: WireCombination): BetCombination[] {
  const listed = choiceCombinations ?? choices.map((choiceId) => ({ choiceId }));
  // With those alone that have a name it would pass for another bet.
  if (!listed.every(isNamed)) return [];
  const winAvgOdds = parseOdds(combination.winAvgOdds);
  const edgeOffers = combination.edgeOffers?.map((offer) => ({ ...offer, edgePrice: parseOdds(offer.edgePrice) }));
  return [{ ...combination, winAvgOdds, edgeOffers, choiceCombinations: listed }];
}

export const mapChoicesToChoiceCombinations = (quote: WireQuote): QuoteAnswer => ({
  ...quote,
  betCombinations: quote.betCombinations.flatMap(toCombinations),
});
