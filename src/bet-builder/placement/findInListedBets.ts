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

const toKey = (eventIds: readonly unknown[]) => eventIds.map(String).sort().join();

function toResult(definition: ChoiceBetDefinition, bet: MyBetDetails, gameCount: number): ChoiceBetResult {
  const { edgeContexts } = definition.choices[0] ?? {};
  return {
    ...readListedBet(bet),
    betNo: definition.betNo,
    choices: definition.choices.map(({ choiceId }) => ({ id: choiceId })),
    betModifiers: bet.isSGP ? [gameCount > 1 ? BetModifier.SGM_MULTI : BetModifier.SGM] : [],
    edgeContexts,
    betPlacedTime: bet.placedDate,
  };
}

/**
 * What the placement service would have answered, told by the list of the customer's bets. That list doesn't know
 * choices: since the press, a bet of the same wager on as many selections of the same games is taken for the one that was
 * sent. Nothing unless all bets of the request are there: the service takes all or none.
 */
export function findInListedBets(
  betDefinitions: readonly ChoiceBetDefinition[],
  choices: readonly Choice[],
  listedBets: readonly MyBetDetails[],
): ChoiceBetAnswer | undefined {
  const eventIds = new Map(choices.map(({ id, sportexEventId }) => [id, sportexEventId]));
  const left = [...listedBets];
  const result: ChoiceBetResult[] = [];
  for (const definition of betDefinitions) {
    const games = definition.choices.map(({ choiceId }) => eventIds.get(choiceId));
    const bet = left.find(
      (listed) =>
        isOfWager(definition.stakePerLine, listed) &&
        toKey(partsOf(listed).map(({ eventId }) => eventId)) === toKey(games),
    );
    if (!bet) return undefined;
    left.splice(left.indexOf(bet), 1);
    result.push(toResult(definition, bet, new Set(games).size));
  }
  return { respCode: ChoiceBetRespCode.SUCCESS, result };
}
