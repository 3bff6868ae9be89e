import type { Choice, QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { BetFeature } from '#/services/documents/implyBets';
import type { OddsChange } from '#/store/prices/movement';

/** A bet that the pricing service offers for the selected choices. */
export type BetCombination = QuoteAnswer['betCombinations'][number] & {
  /** Always there: the map of same game parlays, which stands among the bets, has none. */
  isSGM: boolean;
  oddsChange?: OddsChange;
  appliedRewardId?: string;
  /** The customer has chosen one that it can no longer have. */
  isRewardLost?: boolean;
  /** It is on all that is selected; the others are smaller. */
  isOnAll?: boolean;
  /** The choices that it is on: the parlay of all singles lists none of its own. */
  legs?: string[];
  /** Selected choices that it would have, could they be bet on with its legs. */
  missingChoices?: string[];
};

/** As it comes from the service. */
export type QuotedBet = QuoteAnswer['betCombinations'][number];

export const BetId = {
  OBP_SINGLE: 'OBP_SINGLE',
  OBP_PARLAY: 'OBP_PARLAY',
  OBP_SAME_GAME: 'OBP_SAME_GAME',
  OBP_SAME_GAME_MULTI: 'OBP_SAME_GAME_MULTI',
} as const;
export type BetId = (typeof BetId)[keyof typeof BetId];

/** Names one bet of one betslip. */
export interface ObpBetKey {
  id: BetId;
  storeKey: string;
  /** Of a single. */
  choiceId?: string;
  /** Of a same game parlay. */
  eventId?: string;
}

export const isSameBetKey = (one: ObpBetKey, other: ObpBetKey) =>
  one.id === other.id &&
  one.storeKey === other.storeKey &&
  one.choiceId === other.choiceId &&
  one.eventId === other.eventId;

export const getNameOfBetKey = ({ id, storeKey, choiceId, eventId }: ObpBetKey) =>
  [id, storeKey, choiceId, eventId].join();

const GLOBAL_STORE_KEY = 'global';

export const getExperienceKey = (eventId: string | number) => `${eventId}-Kelvora`;
export const getEventIdOfExperience = (experienceKey = '') => experienceKey.split('-')[0] ?? '';

/** Names a betslip: the one of all games, or that of one game. */
export const getStoreKey = (experienceKey: string, isGlobalBetslipEnabled: boolean) =>
  isGlobalBetslipEnabled ? GLOBAL_STORE_KEY : experienceKey;

export const getSingleBetChoiceId = ({ choiceCombinations }: QuotedBet): string | undefined =>
  choiceCombinations[0]?.choiceId;

/** The parlay of all singles lists no choices of its own. */
export function getBetIdFromBet(bet: QuotedBet | undefined): BetId | undefined {
  if (!bet) return undefined;
  if (bet.betType === 'SINGLE') return BetId.OBP_SINGLE;
  if (bet.choiceCombinations.length === 0) return BetId.OBP_PARLAY;
  return bet.features?.includes(BetFeature.SGM_MULTIPLES) ? BetId.OBP_SAME_GAME_MULTI : BetId.OBP_SAME_GAME;
}

/** The kind of bet that choices make together, whether it can be had or not. */
export function getBetIdOfChoices(choices: readonly Choice[]): BetId | undefined {
  if (choices.length < 2) return choices.length === 1 ? BetId.OBP_SINGLE : undefined;
  const eventCount = new Set(choices.map(({ sportexEventId }) => String(sportexEventId))).size;
  if (eventCount === 1) return BetId.OBP_SAME_GAME;
  return eventCount === choices.length ? BetId.OBP_PARLAY : BetId.OBP_SAME_GAME_MULTI;
}

/** The selected choices that a bet is made of, on offer or not. */
export const listLegsOf = ({ id, choiceId, eventId }: ObpBetKey, selected: readonly Choice[]): Choice[] => {
  if (id === BetId.OBP_SINGLE) return selected.filter((choice) => choice.id === choiceId);
  return id === BetId.OBP_SAME_GAME
    ? selected.filter(({ sportexEventId }) => String(sportexEventId) === eventId)
    : [...selected];
};

/** The game of a same game parlay. A leg that has been removed since may be unknown by now. */
export function getFirstEventIdFromBetChoices(
  { choiceCombinations }: QuotedBet,
  choices: Readonly<Record<string, Choice>>,
): string | undefined {
  const [choice] = choiceCombinations.flatMap(({ choiceId }) => choices[choiceId] ?? []);
  return choice?.sportexEventId === undefined ? undefined : String(choice.sportexEventId);
}

export function getObpBetStateKey(
  bet: QuotedBet | undefined,
  storeKey: string | undefined,
  eventId?: string,
): ObpBetKey | undefined {
  const id = getBetIdFromBet(bet);
  if (!bet || !id || !storeKey) return undefined;
  if (id === BetId.OBP_SINGLE) {
    const choiceId = getSingleBetChoiceId(bet);
    return choiceId ? { id, storeKey, choiceId } : undefined;
  }
  if (id === BetId.OBP_SAME_GAME) return eventId ? { id, storeKey, eventId } : undefined;
  return { id, storeKey };
}

export function getBetStateKeyFromBetCombinationImpl(
  storeKey: string | undefined,
  bet: QuotedBet | undefined,
  { choices }: { choices: Readonly<Record<string, Choice>> },
): ObpBetKey | undefined {
  return bet && getObpBetStateKey(bet, storeKey, getFirstEventIdFromBetChoices(bet, choices));
}
