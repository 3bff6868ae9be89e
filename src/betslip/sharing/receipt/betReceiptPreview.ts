import { type BetRow, type ListReceipt, Receipt, type ReceiptScreen, Row } from '#/betslip/model/receipts/receiptModel';
import {
  type BetPreview,
  type BetPreviewLeg,
  BetTypeLabel,
  getSelectionNameWithHandicap,
  mapContentToBetTypeLabel,
  SourceModule,
} from '#/betslip/sharing/betPreview';
import { formatAbsoluteDatesAbbreviated } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerDisplayOdds } from '#/store/maths/displayOdds';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';

const extractRunnerFromBetRow = (row: BetRow) =>
  row.type === Row.StraightSimple || row.type === Row.StraightDetail ? row.runner : undefined;

function buildLeg(state: RootState, row: BetRow, price: string | undefined): BetPreviewLeg[] {
  const runner = extractRunnerFromBetRow(row);
  const { markets, events } = state.cache.cmsContent;
  const market = runner && markets[runner.marketId];
  if (!market) return [];
  const { marketId, selectionId, handicap } = runner;
  const event = events[market.eventId ?? 0];
  const details = market.runners?.find((candidate) => candidate.selectionId === selectionId);
  const start = event?.openDate ?? market.marketTime;
  return [
    {
      marketId,
      selectionId,
      eventId: String(market.eventId ?? ''),
      eventDescription: event?.name,
      selectionName: getSelectionNameWithHandicap(details?.runnerName, handicap, market.marketName),
      logoUrl: details?.logo,
      secondaryLogoUrl: details?.secondaryLogo,
      marketName: market.marketName,
      startTime: start ? formatAbsoluteDatesAbbreviated(start, getSportsbookRegion(state)) : '',
      price,
    },
  ];
}

/** The legs of a parlay have no price of their own on the receipt: they get the one of now. */
function getCurrentPrice(state: RootState, row: BetRow): string | undefined {
  const runner = extractRunnerFromBetRow(row);
  const odds = runner && state.cache.runnerInfos[getRunnerId(runner)];
  return getRunnerDisplayOdds(
    getCurrentDisplayOddsType(state),
    odds?.decimalDisplayOdds?.decimalOdds,
    odds?.americanDisplayOdds?.americanOddsInt,
  );
}

function describeList(state: RootState, { content, betRows, oddsDetails }: ListReceipt) {
  return {
    betType: mapContentToBetTypeLabel(content),
    combinedOdds: oddsDetails.runnerDisplayCurrentOdds,
    legs: betRows.flatMap((row) => buildLeg(state, row, getCurrentPrice(state, row))),
  };
}

/** What a picture of the placed bet shows; nothing for bets without one. */
export function buildBetReceiptPreview(state: RootState, receipt: ReceiptScreen): BetPreview | undefined {
  const { betId } = receipt;
  const sourceModule = SourceModule.BET_RECEIPT;
  if (receipt.type === Receipt.Single) {
    const odds = receipt.betRow.oddsDetails.runnerDisplayCurrentOdds;
    const legs = buildLeg(state, receipt.betRow, odds);
    return legs.length > 0
      ? { betId, betType: BetTypeLabel.STRAIGHT, combinedOdds: odds, legs, sourceModule }
      : undefined;
  }
  const { betType, combinedOdds, legs } = describeList(state, receipt);
  return betType && legs.length > 0 ? { betId, betType, combinedOdds, legs, sourceModule } : undefined;
}
