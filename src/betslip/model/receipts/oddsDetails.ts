import type { PlaceBetResult } from '#/services/betting/placeBetDocument';
import type { OddsRecord } from '#/services/documents/odds';
import { getRunnerDisplayOdds, type OddsDisplayType } from '#/store/maths/displayOdds';
import { Content, type OddsDetails, Receipt, Row } from './receiptModel';

const NO_ODDS: OddsDetails = { runnerDisplayPreviousOdds: '', runnerDisplayCurrentOdds: '' };

/** Which price the receipt, or one of its rows, shows, and the price that it had before a boost. */
export function buildOddsDetails(
  placeBetResult: PlaceBetResult | undefined,
  currentOddsDisplayType: OddsDisplayType | undefined,
  kind: Receipt | Row | Content | undefined,
  isBoosted: boolean,
): OddsDetails {
  const { betPrice, legs = [], originalBetPrice } = placeBetResult ?? {};
  const show = (price: OddsRecord | undefined) =>
    getRunnerDisplayOdds(
      currentOddsDisplayType,
      price?.decimalDisplayOdds?.decimalOdds,
      price?.americanDisplayOdds?.americanOddsInt,
    ) ?? '';
  const runnerDisplayPreviousOdds = isBoosted ? show(originalBetPrice) : '';

  switch (kind) {
    case Receipt.Single:
    case Row.StraightDetail:
      return { runnerDisplayPreviousOdds, runnerDisplayCurrentOdds: show(legs[0]?.winOdds) };
    case Row.Parlay:
    case Row.SGP:
    case Row.SGPMulti:
    case Content.Parlay:
    case Content.SGMMultiples:
      return { runnerDisplayPreviousOdds, runnerDisplayCurrentOdds: show(betPrice) };
    case Row.Teaser:
    case Content.SingleTeaser:
      return { ...NO_ODDS, runnerDisplayCurrentOdds: show(betPrice) };
    default:
      return NO_ODDS;
  }
}
