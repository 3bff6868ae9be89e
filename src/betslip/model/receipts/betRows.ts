import type { BetDefinition } from '#/services/betting/betDefinitions';
import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import { BetModifier } from '#/services/documents/betting';
import { betTypeToNumber } from '#/store/maths/betClassification';
import type { OddsDisplayType } from '#/store/maths/displayOdds';
import { commonRowGenerator } from './betMoney';
import { buildBetRowSingleParlayOrTeaser, getLegEdgeContext, getLegRunner, getSelectedPitcher } from './legRows';
import { findDefinition, hasSeveralLines, isStraight } from './placedBets';
import { type BetRow, type ParlayDetailRow, type RoundRobinRow, Row, type StraightDetailRow } from './receiptModel';

export function straightDetailRowGenerator(
  placeBetResult: PlaceBetResult,
  currentOddsDisplayType: OddsDisplayType | undefined,
): StraightDetailRow {
  const leg = placeBetResult.legs?.[0];
  return {
    type: Row.StraightDetail,
    runner: getLegRunner(leg),
    placeBetSelectedPitcher: getSelectedPitcher(leg),
    ...commonRowGenerator(placeBetResult, currentOddsDisplayType, Row.StraightDetail),
  };
}

/** The first modifier that tells a kind of parlay decides. */
export function betRowParlayDetailGenerator(
  placeBetResult: PlaceBetResult,
  currentOddsDisplayType: OddsDisplayType | undefined,
): ParlayDetailRow {
  const leg = placeBetResult.legs?.[0];
  const marketId = getLegRunner(leg)?.marketId;
  const describe = (kind: Row) => commonRowGenerator(placeBetResult, currentOddsDisplayType, kind);
  for (const modifier of placeBetResult.betModifiers ?? []) {
    if (modifier === BetModifier.SGM_MULTI) return { type: Row.SGPMulti, ...describe(Row.SGPMulti) };
    if (modifier === BetModifier.SGM) return { type: Row.SGP, ...describe(Row.SGP) };
    if (modifier === BetModifier.TEASER) {
      return { type: Row.Teaser, ...describe(Row.Teaser), marketId, edgeContext: getLegEdgeContext(leg) };
    }
  }
  return { type: Row.Parlay, ...describe(Row.Parlay) };
}

/** Each line has a price of its own: none is shown. */
export function roundRobinRowGenerator(
  placeBetResult: PlaceBetResult,
  betDefinition: BetDefinition | undefined,
  currentOddsDisplayType: OddsDisplayType | undefined,
): RoundRobinRow {
  return {
    ...commonRowGenerator(placeBetResult, currentOddsDisplayType),
    type: Row.RoundRobin,
    betTypeAsNumber: betTypeToNumber(betDefinition?.betType),
    numberOfLines: placeBetResult.numLines,
    oddsDetails: undefined,
  };
}

/** The rows are the legs of one bet rather than several bets. */
export function isSingleNonRoundRobinParlay(
  betDefinitions: readonly BetDefinition[],
  results: readonly PlaceBetResult[],
): boolean {
  const [definition] = betDefinitions;
  const result = definition && results.find(({ betNo }) => betNo === definition.betNo);
  return betDefinitions.length === 1 && result !== undefined && !hasSeveralLines(result);
}

export function betRowGenerator(
  results: readonly PlaceBetResult[],
  betDefinitions: readonly BetDefinition[],
  currentOddsDisplayType: OddsDisplayType | undefined,
): BetRow[] {
  const [firstResult] = results;
  if (firstResult && isSingleNonRoundRobinParlay(betDefinitions, results)) {
    return buildBetRowSingleParlayOrTeaser(firstResult, currentOddsDisplayType);
  }
  return results.map((result) => {
    if (hasSeveralLines(result)) {
      return roundRobinRowGenerator(result, findDefinition(result, betDefinitions), currentOddsDisplayType);
    }
    return isStraight(result, betDefinitions)
      ? straightDetailRowGenerator(result, currentOddsDisplayType)
      : betRowParlayDetailGenerator(result, currentOddsDisplayType);
  });
}
