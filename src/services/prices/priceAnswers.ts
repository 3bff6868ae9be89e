import type { ById, ContentRunner, MarketRecord } from '#/store/content/contentRecords';
import type { MarketsAnswer } from '#/store/content/contentActions';
import { MarketStatus } from '../documents/betting';
import { readAnswer } from '../documents/readAnswer';
import { toOddsRecord } from '../documents/records/oddsRecord';
import type { OddsRecord } from '../documents/odds';
import type { ServiceResponse } from '../http/httpTypes';

// Three ways in which prices arrive, one form in which the store takes them. A price answer holds what moves and
// nothing else: names and logos stay with the content.

interface PricedRunner {
  selectionId: number;
  handicap?: number;
  runnerStatus?: ContentRunner['runnerStatus'];
  winRunnerOdds?: OddsRecord;
  previousWinRunnerOdds?: OddsRecord[];
}

export interface PricedMarket {
  marketId: string;
  marketStatus?: MarketStatus;
  inPlay?: boolean;
  runners?: PricedRunner[];
}

/** A market as the realtime service sends it. */
export interface MarketPriceRecord {
  id?: string;
  marketId: string;
  inplay?: boolean;
  marketStatus?: MarketStatus;
  runnerDetails?: PricedRunner[];
  /** Only where it was asked for. */
  updatedAt?: string;
}

function toRunner(runner: PricedRunner, hasHistory: boolean): ContentRunner {
  const { selectionId, handicap, runnerStatus, winRunnerOdds, previousWinRunnerOdds } = runner;
  const previousOdds = hasHistory ? previousWinRunnerOdds?.flatMap((odds) => toOddsRecord(odds) ?? []) : undefined;
  return {
    selectionId,
    handicap,
    runnerStatus,
    winRunnerOdds: toOddsRecord(winRunnerOdds),
    ...(previousOdds?.length && { previousWinRunnerOdds: previousOdds }),
  };
}

const toMarket = ({ marketId, marketStatus, inPlay, runners }: PricedMarket, hasHistory: boolean): MarketRecord => ({
  marketId,
  marketStatus,
  inPlay,
  // An empty list tells of none of them, as none does: the market speaks for all.
  runners: runners?.length ? runners.map((runner) => toRunner(runner, hasHistory)) : undefined,
});

const suspend = (marketId: string) => [marketId, { marketId, marketStatus: MarketStatus.SUSPENDED }] as const;

/**
 * A market that was asked for and isn't in the answer has closed, and nobody asks for it again before a newer document
 * offers it. Where the service knows none of several, either all have ended or it is at a loss itself: they can't be bet
 * on until it knows them.
 */
function toAnswer(markets: readonly PricedMarket[], askedIds: readonly string[], hasHistory: boolean): MarketsAnswer {
  if (markets.length === 0 && askedIds.length > 1) {
    return { markets: Object.fromEntries(askedIds.map(suspend)), marketsIdsToRemove: [] };
  }
  const open: Record<string, MarketRecord> = {};
  for (const market of markets) {
    if (market.marketStatus !== MarketStatus.CLOSED) open[market.marketId] = toMarket(market, hasHistory);
  }
  return { markets: open, marketsIdsToRemove: askedIds.filter((id) => !open[id]) };
}

export const parseMarketsResponse = (
  { data, config }: Pick<ServiceResponse<PricedMarket[]>, 'data' | 'config'>,
  hasHistory: boolean,
): MarketsAnswer => toAnswer(data, (config.metaData?.marketIds as string[] | undefined) ?? [], hasHistory);

const toPricedMarket = ({ marketId, inplay, marketStatus, runnerDetails }: MarketPriceRecord): PricedMarket => ({
  marketId,
  marketStatus,
  inPlay: inplay,
  runners: runnerDetails,
});

export const toMarketsGraphQLResponse = (
  records: readonly MarketPriceRecord[],
  askedIds: readonly string[],
): MarketsAnswer => toAnswer(records.map(toPricedMarket), askedIds, false);

/** One pushed market. Of one that the app doesn't hold, merging takes nothing over. */
export function toMarketSubscriptionResponse(update: unknown): MarketsAnswer {
  // A null would overwrite what the store knows, or show as a price of 0.
  const record = readAnswer<MarketPriceRecord>(update, 'The realtime price service', { marketId: 'any' });
  return toAnswer([toPricedMarket(record)], [record.marketId], false);
}

/** A market in several answers keeps its earliest record. */
export function mergeMarketsAnswers(answers: readonly MarketsAnswer[]): MarketsAnswer {
  const markets: ById<MarketRecord> = Object.assign({}, ...[...answers].reverse().map((answer) => answer.markets));
  return { markets, marketsIdsToRemove: [...answers].reverse().flatMap((answer) => answer.marketsIdsToRemove) };
}
