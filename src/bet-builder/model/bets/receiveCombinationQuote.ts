import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { OddsChange } from '#/store/prices/movement';
import { requoteEntryValue } from '../entries/entryValue';
import type { ObpState } from '../obpState';
import {
  type BetCombination,
  BetId,
  getBetIdFromBet,
  getBetStateKeyFromBetCombinationImpl,
  getSingleBetChoiceId,
  type QuotedBet,
} from './betIds';
import { type CombinationMap, getBetTypesFromCombinationMap, getOfBet, listBets, withValueOfBet } from './byBet';

type Quote = Pick<QuoteAnswer, 'betCombinations'> & Partial<Pick<QuoteAnswer, 'choiceFailures'>>;

const isSingle = (bet: QuotedBet) => getBetIdFromBet(bet) === BetId.OBP_SINGLE;

function getChoiceIds({ betCombinations, choiceFailures = [] }: Quote): string[] {
  const ofSingles = betCombinations.filter(isSingle).flatMap((bet) => getSingleBetChoiceId(bet) ?? []);
  return [...ofSingles, ...choiceFailures.map(({ failedChoice }) => failedChoice)];
}

const betIdPriority = [BetId.OBP_SAME_GAME_MULTI, BetId.OBP_SAME_GAME, BetId.OBP_PARLAY, BetId.OBP_SINGLE];

function getMainBetId(bets: readonly QuotedBet[]): BetId | undefined {
  const ids = new Set(bets.map(getBetIdFromBet));
  return betIdPriority.find((id) => ids.has(id));
}

/** With another kind of main bet all amounts go: what was typed for the former one is not meant for it. */
function clearEntryValuesWhenMainBetCombinationChanges(
  entries: ObpState['entryValues'][string],
  former: Quote,
  next: Quote,
): ObpState['entryValues'][string] {
  const formerMainId = getMainBetId(former.betCombinations);
  const nextMainId = getMainBetId(next.betCombinations);
  if (formerMainId && nextMainId && formerMainId !== nextMainId) return {};

  const formerIds = getChoiceIds(former);
  const nextIds = getChoiceIds(next);
  if (formerIds.length <= nextIds.length) return entries;
  const gone = new Set(formerIds.filter((id) => !nextIds.includes(id)));
  return Object.fromEntries(Object.entries(entries).filter(([key]) => !gone.has(key)));
}

/** The same legs: only then a moved price is news. */
function checkIsSameBet(
  bet: QuotedBet,
  former: BetCombination,
  quotedBets: readonly QuotedBet[],
  formerMap: CombinationMap,
  choices: ObpState['choices'],
): boolean {
  const getLegs = (one: QuotedBet, singles: readonly QuotedBet[]) =>
    (getBetIdFromBet(one) === BetId.OBP_PARLAY ? singles : [one])
      .flatMap(({ choiceCombinations }) => choiceCombinations.map(({ choiceId }) => choiceId))
      .filter((choiceId) => choiceId in choices)
      .sort()
      .join();
  const formerSingles = Object.values(getBetTypesFromCombinationMap(formerMap).singles);
  return getLegs(bet, quotedBets.filter(isSingle)) === getLegs(former, formerSingles);
}

function getOddsChange(bet: QuotedBet, former: BetCombination): OddsChange | undefined {
  const odds = getTrueDecimalOddsOf(bet.winAvgOdds);
  const formerOdds = getTrueDecimalOddsOf(former.winAvgOdds);
  if (!odds || !formerOdds || odds === formerOdds) return former.oddsChange;
  return odds > formerOdds ? OddsChange.INCREASE : OddsChange.DECREASE;
}

/** What an answer of the pricing service makes of the betslip in use. */
export function receiveCombinationQuote(obp: ObpState, quote: Quote): Partial<ObpState> {
  const { storeKey, choices } = obp;
  if (!storeKey) return {};
  const { betCombinations, choiceFailures = [] } = quote;
  const formerMap = obp.betCombinations[storeKey] ?? {};
  const former = { betCombinations: listBets(formerMap), choiceFailures: obp.choiceFailures[storeKey] };
  const selected = obp.selectedChoices[storeKey] ?? [];

  let combinations: CombinationMap = {};
  let entries = clearEntryValuesWhenMainBetCombinationChanges(obp.entryValues[storeKey] ?? {}, former, quote);
  const prices = { ...obp.prices };
  for (const quoted of betCombinations) {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, quoted, obp);
    if (!betKey) continue;
    const predecessor = getOfBet(formerMap, betKey);
    const isSameBet = predecessor && checkIsSameBet(quoted, predecessor, betCombinations, formerMap, choices);
    const bet: BetCombination = {
      ...quoted,
      isSGM: quoted.isSGM ?? false,
      choiceCombinations: [...quoted.choiceCombinations].sort(
        (one, other) => selected.indexOf(one.choiceId) - selected.indexOf(other.choiceId),
      ),
      oddsChange: isSameBet ? getOddsChange(quoted, predecessor) : undefined,
      appliedRewardId: predecessor?.appliedRewardId,
    };
    combinations = withValueOfBet(combinations, betKey, bet);
    if (betKey.choiceId) prices[betKey.choiceId] = { winAvgOdds: bet.winAvgOdds };
    const entry = getOfBet(entries, betKey);
    if (entry) entries = withValueOfBet(entries, betKey, requoteEntryValue(entry, bet));
  }

  const { [storeKey]: _formerFailures, ...failuresElsewhere } = obp.choiceFailures;
  return {
    betCombinations: { ...obp.betCombinations, [storeKey]: combinations },
    entryValues: { ...obp.entryValues, [storeKey]: entries },
    choiceFailures:
      choiceFailures.length > 0 ? { ...failuresElsewhere, [storeKey]: choiceFailures } : failuresElsewhere,
    prices,
  };
}
