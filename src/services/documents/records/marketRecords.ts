import type { ById, ContentRunner, MarketRecord } from '#/store/content/contentRecords';
import { entriesWith } from '../readAnswer';
import { toOddsRecord } from './oddsRecord';

/** A market as the content services attach it. */
export interface WireMarket extends MarketRecord {
  sgmMarket?: boolean;
}

function toRunner(runner: ContentRunner): ContentRunner {
  const previousOdds = runner.previousWinRunnerOdds?.flatMap((odds) => toOddsRecord(odds) ?? []) ?? [];
  return {
    selectionId: runner.selectionId,
    handicap: runner.handicap,
    result: runner.result,
    runnerStatus: runner.runnerStatus,
    runnerName: runner.runnerName,
    nameAbbr: runner.nameAbbr,
    logo: runner.logo,
    secondaryLogo: runner.secondaryLogo,
    playerNumber: runner.playerNumber,
    isPlayerSelection: runner.isPlayerSelection,
    ...(previousOdds.length > 0 && { previousWinRunnerOdds: previousOdds }),
    ...(runner.winRunnerOdds && { winRunnerOdds: toOddsRecord(runner.winRunnerOdds) }),
  };
}

function toMarketDetails(market: WireMarket): MarketRecord {
  return {
    marketId: market.marketId,
    eventId: market.eventId,
    marketStatus: market.marketStatus,
    competitionId: market.competitionId,
    eventTypeId: market.eventTypeId,
    marketType: market.marketType,
    marketName: market.marketName,
    marketTime: market.marketTime,
    marketLevels: market.marketLevels ?? [],
    inPlay: market.inPlay,
    runners: entriesWith(market.runners ?? [], 'selectionId').map(toRunner),
    associatedMarkets: market.associatedMarkets,
    hasSGM: market.sgmMarket ?? false,
    shouldDisplayStatsInRunner: market.shouldDisplayStatsInRunner,
    sbcLayoutData: market.sbcLayoutData,
  };
}

export const toMarketRecords = (markets: ById<WireMarket> = {}): ById<MarketRecord> =>
  mapRecords(markets, toMarketDetails);

/** Converts each record under its key. */
export function mapRecords<Wire, Result>(records: ById<Wire>, convert: (record: Wire) => Result): ById<Result> {
  const converted: Record<string, Result> = {};
  for (const [id, record] of Object.entries(records)) if (record) converted[id] = convert(record);
  return converted;
}
