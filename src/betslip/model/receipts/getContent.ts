import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { BetModifier, BetType } from '#/services/documents/betting';
import { hasSeveralLines } from './placedBets';
import { Content } from './receiptModel';

function singleParlayContentType({ betModifiers = [] }: PlaceBetResult): Content {
  const modifier = betModifiers.find((entry) => entry === BetModifier.SGM || entry === BetModifier.SGM_MULTI);
  if (!modifier) return Content.Parlay;
  return modifier === BetModifier.SGM ? Content.SGP : Content.SGMMultiples;
}

/** What a list receipt holds. A lone straight bet would pass for a parlay: it has a receipt of its own. */
export function getContent(betDefinitions: readonly BetDefinition[], results: readonly PlaceBetResult[]): Content {
  const [firstResult] = results;
  if (results.length === 1 && firstResult?.betModifiers?.includes(BetModifier.TEASER)) return Content.SingleTeaser;
  if (betDefinitions.length === 1) {
    if (results.some(hasSeveralLines)) return Content.RoundRobin;
    if (firstResult?.numLines === 1) return singleParlayContentType(firstResult);
  }
  return betDefinitions.some(({ betType }) => betType !== BetType.SINGLE) ? Content.Mixed : Content.Straights;
}
