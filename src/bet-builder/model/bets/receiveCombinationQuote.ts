/*
 * Turns one pricing answer into the part of the betslip state that it changes: the combinations
 * and failures of the current store key, and the prices of choices. Each quoted bet is looked up
 * in the former combinations before the new map replaces them, which lets a price movement be
 * worked out against its predecessor. The new map starts empty, so a bet that the answer leaves
 * out is gone afterwards. The given state is read, and the changes come back as new objects.
 */
import type { QuoteAnswer } from '#/services/betBuilder/choiceDocuments';
import { getTrueDecimalOddsOf } from '#/services/documents/odds';
import { calcOddsChange, type OddsChange } from '#/store/prices/movement';
import type { ObpState } from '../obpState';
import {
  type BetCombination,
  BetId,
  getBetIdFromBet,
  getBetStateKeyFromBetCombinationImpl,
  listLegsOf,
  type QuotedBet,
} from './betIds';
import { type CombinationMap, getBetTypesFromCombinationMap, getOfBet, withValueOfBet } from './byBet';

type Quote = Pick<QuoteAnswer, 'betCombinations'> & Partial<Pick<QuoteAnswer, 'choiceFailures'>>;

const isSingle = (bet: QuotedBet) => getBetIdFromBet(bet) === BetId.OBP_SINGLE;

/** The parlay of all singles lists no legs of its own. */
export const getLegs = (bet: QuotedBet, singles: readonly QuotedBet[]): string[] =>
  (getBetIdFromBet(bet) === BetId.OBP_PARLAY ? singles : [bet]).flatMap(({ choiceCombinations }) =>
    choiceCombinations.map(({ choiceId }) => choiceId),
  );

/** The same legs: only then a moved price is news. */
function checkIsSameBet(
  bet: QuotedBet,
  former: BetCombination,
  quotedBets: readonly QuotedBet[],
  formerMap: CombinationMap,
): boolean {
  // Sorting makes the order of legs irrelevant: "b","a" and "a","b" both become "a,b". The sort
  // works in place, but on the fresh array from getLegs, so no state is touched.
  const nameLegs = (one: QuotedBet, singles: readonly QuotedBet[]) => getLegs(one, singles).sort().join();
  // A parlay is compared through the singles of its own time. With former singles a and b and
  // quoted singles a, b and c, "a,b" differs from "a,b,c", and the parlay starts without a
  // movement.
  const formerSingles = Object.values(getBetTypesFromCombinationMap(formerMap).singles);
  return nameLegs(bet, quotedBets.filter(isSingle)) === nameLegs(former, formerSingles);
}

function getOddsChange(bet: QuotedBet, former: BetCombination): OddsChange | undefined {
  const odds = getTrueDecimalOddsOf(bet.winAvgOdds);
  const formerOdds = getTrueDecimalOddsOf(former.winAvgOdds);
  // With odds missing or zero on either side there is nothing to compare, so the last known
  // movement stays.
  if (!odds || !formerOdds) return former.oddsChange;
  return calcOddsChange({
    prevOdds: { decimalOdds: formerOdds },
    nextOdds: { decimalOdds: odds },
    lastMovement: former.oddsChange,
  });
}

/** What an answer of the pricing service makes of the betslip in use. */
export function receiveCombinationQuote(obp: ObpState, quote: Quote): Partial<ObpState> {
  const { storeKey, choices } = obp;
  if (!storeKey) return {};
  const { betCombinations, choiceFailures = [] } = quote;
  const formerMap = obp.betCombinations[storeKey] ?? {};
  const selected = obp.selectedChoices[storeKey] ?? [];
  const selectedChoices = selected.flatMap((id) => choices[id] ?? []);
  const singles = betCombinations.filter(isSingle);

  let combinations: CombinationMap = {};
  // A copy, so that choices which this answer does not price keep their former prices.
  const prices = { ...obp.prices };
  for (const quoted of betCombinations) {
    const betKey = getBetStateKeyFromBetCombinationImpl(storeKey, quoted, obp);
    // A "single" on several choices is no bet that the betslip has a place for.
    if (!betKey || (isSingle(quoted) && quoted.choiceCombinations.length > 1)) continue;
    const predecessor = getOfBet(formerMap, betKey);
    const isSameBet = predecessor && checkIsSameBet(quoted, predecessor, betCombinations, formerMap);
    const legs = getLegs(quoted, singles);
    // Legs follow the order of selection. With a, b and c selected and legs a and b, isOnAll is
    // false; c is listed as missing only if listLegsOf counts it for this key.
    const bet: BetCombination = {
      ...quoted,
      isSGM: quoted.isSGM ?? false,
      choiceCombinations: [...quoted.choiceCombinations].sort(
        (one, other) => selected.indexOf(one.choiceId) - selected.indexOf(other.choiceId),
      ),
      oddsChange: isSameBet ? getOddsChange(quoted, predecessor) : undefined,
      legs,
      isOnAll: selected.every((id) => legs.includes(id)),
      missingChoices: listLegsOf(betKey, selectedChoices).flatMap(({ id }) => (legs.includes(id) ? [] : id)),
    };
    combinations = withValueOfBet(combinations, betKey, bet);
    if (betKey.choiceId) prices[betKey.choiceId] = { winAvgOdds: bet.winAvgOdds };
  }

  // The old failures are taken out first, so an answer without failures leaves no entry for this
  // store key, while other keys keep theirs.
  const { [storeKey]: _formerFailures, ...failuresElsewhere } = obp.choiceFailures;
  return {
    betCombinations: { ...obp.betCombinations, [storeKey]: combinations },
    choiceFailures:
      choiceFailures.length > 0 ? { ...failuresElsewhere, [storeKey]: choiceFailures } : failuresElsewhere,
    prices,
  };
}
