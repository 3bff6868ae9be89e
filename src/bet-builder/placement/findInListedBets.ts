import { isOfWager, partsOf, readListedBet } from '#/betslip/placement/findInListedBets';
import {
  type ChoiceBetAnswer,
  type ChoiceBetDefinition,
  ChoiceBetRespCode,
  type ChoiceBetResult,
} from '#/services/betBuilder/choiceBets';
import type { Choice } from '#/services/betBuilder/choiceDocuments';
import { BetModifier } from '#/services/documents/betting';
import type { MyBetDetails } from '#/services/documents/myBetRecords';
import { getParlayLegEventName, getParlayLegRunnerName, isAnswer } from '#/my-bets/model/betNames';
import { myBetsIsOverUnder } from '#/my-bets/model/myBetsVocabulary';

const toKey = (eventIds: readonly unknown[]) => eventIds.map(String).sort().join();

/** "Over 44"; an answer says nothing without its question: "Bears to Score First Yes". */
const listNames = ({ legs }: MyBetDetails) =>
  legs.flatMap(({ legType, parts }) =>
    parts.map((part) => {
      const isOverUnder = myBetsIsOverUnder(legType);
      const name = getParlayLegRunnerName(part, isOverUnder);
      return isAnswer(name) ? getParlayLegEventName(part, isOverUnder) : name;
    }),
  );

const listWords = (text: string) =>
  text
    .toLowerCase()
    .split(/[\s:,()]+/)
    .filter(Boolean);

/** Choices are called by their question alone where the answer is yes. */
function isNameOf(choice: Choice, name: string) {
  const words = listWords(choice.description ?? '');
  return listWords(name).every((word) => words.includes(word) || (word === 'yes' && !words.includes('no')));
}

const hasNamesOf = (choices: readonly Choice[], bet: MyBetDetails) =>
  listNames(bet).every((name) => choices.some((choice) => isNameOf(choice, name)));

/** To the cent, with a reward or without. Some bets have no price in the list. */
function hasPriceOf({ winExpectedOdds }: ChoiceBetDefinition, { betPrice, originalBetPrice }: MyBetDetails) {
  const seen = winExpectedOdds?.trueOdds?.decimalOdds?.decimalOdds;
  if (seen === undefined || betPrice === undefined) return true;
  return [betPrice, originalBetPrice ?? betPrice].some((price) => Math.abs(price - seen) < 0.01);
}

/** What the customer has by the service's own word, whatever they wanted. */
const readChoices = ({ legs }: MyBetDetails): Choice[] =>
  legs.flatMap(({ legType, parts }) =>
    parts.map((part) => ({
      id: `listed-${part.marketId}-${part.selectionId}`,
      description: getParlayLegEventName(part, myBetsIsOverUnder(legType)),
      sportexEventId: String(part.eventId),
      game: { name: part.eventDescription, startTime: part.startTime },
    })),
  );

function toResult(definition: ChoiceBetDefinition, bet: MyBetDetails, gameCount: number): ChoiceBetResult {
  const { edgeContexts } = definition.choices[0] ?? {};
  return {
    ...readListedBet(bet),
    betNo: definition.betNo,
    choices: readChoices(bet),
    betModifiers: bet.isSGP ? [gameCount > 1 ? BetModifier.SGM_MULTI : BetModifier.SGM] : [],
    edgeContexts,
    betPlacedTime: bet.placedDate,
  };
}

/**
 * What the placement service would have answered, told by the list of the customer's bets. That list doesn't know
 * choices, and has words of its own for them. Since the press, a bet of the same wager on as many selections of the same
 * games is taken for the one that was sent, if it has its names or its price: others come from another device. Nothing
 * unless all bets of the request are there: the service takes all or none.
 */
export function findInListedBets(
  betDefinitions: readonly ChoiceBetDefinition[],
  choices: readonly Choice[],
  listedBets: readonly MyBetDetails[],
): ChoiceBetAnswer | undefined {
  const known = new Map(choices.map((choice) => [choice.id, choice]));
  const left = [...listedBets];
  const result: ChoiceBetResult[] = [];
  for (const definition of betDefinitions) {
    const wanted = definition.choices.flatMap(({ choiceId }) => known.get(choiceId) ?? []);
    const games = wanted.map(({ sportexEventId }) => sportexEventId);
    const similar = left.filter(
      (listed) =>
        isOfWager(definition.stakePerLine, listed) &&
        toKey(partsOf(listed).map(({ eventId }) => eventId)) === toKey(games),
    );
    const named = similar.filter((listed) => hasNamesOf(wanted, listed));
    // Of two bets of one press on the same player, the name of one may be a part of the other's.
    const [bet = similar.find((listed) => hasPriceOf(definition, listed))] = named.sort(
      (one, other) => listNames(other).join().length - listNames(one).join().length,
    );
    if (!bet) return undefined;
    left.splice(left.indexOf(bet), 1);
    result.push(toResult(definition, bet, new Set(games).size));
  }
  return { respCode: ChoiceBetRespCode.SUCCESS, result };
}
