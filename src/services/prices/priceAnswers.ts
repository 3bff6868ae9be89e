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

const suspendAll = (marketIds: readonly string[]): MarketsAnswer['markets'] =>
  Object.fromEntries(marketIds.map((marketId) => [marketId, { marketId, marketStatus: MarketStatus.SUSPENDED }]));

function toAnswer(markets: readonly PricedMarket[], hasHistory: boolean): MarketsAnswer {
  const isClosed = ({ marketStatus }: PricedMarket) => marketStatus === MarketStatus.CLOSED;
  const open = markets.filter((market) => !isClosed(market));
  return {
    markets: Object.fromEntries(open.map((market) => [market.marketId, toMarket(market, hasHistory)])),
    marketsIdsToRemove: markets.filter(isClosed).map(({ marketId }) => marketId),
  };
}

/**
 * A market that two answers in a row leave out has closed, and nobody asks for it again before a newer document offers it.
 * Until the second one it can't be bet on: an answer may lack what is open. Where the service knows none of several, either
 * all have ended or it is at a loss itself: they can't be bet on until it knows them.
 */
function toWholeAnswer(
  markets: readonly PricedMarket[],
  askedIds: readonly string[],
  hasHistory: boolean,
  missingIds: Set<string>,
): MarketsAnswer {
  if (markets.length === 0 && askedIds.length > 1) {
    return { markets: suspendAll(askedIds), marketsIdsToRemove: [] };
  }
  const answer = toAnswer(markets, hasHistory);
  const answeredIds = new Set(markets.map(({ marketId }) => marketId));
  const absentIds = askedIds.filter((id) => !answeredIds.has(id));
  const closedIds = absentIds.filter((id) => missingIds.has(id));
  const suspendedIds = absentIds.filter((id) => !missingIds.has(id));
  for (const id of askedIds) missingIds.delete(id);
  for (const id of suspendedIds) missingIds.add(id);
  return {
    markets: { ...answer.markets, ...suspendAll(suspendedIds) },
    marketsIdsToRemove: [...answer.marketsIdsToRemove, ...closedIds],
  };
}

/** `missingIds` are those that the last answer has left out: each answer brings them up to date. */
export const parseMarketsResponse = (
  { data, config }: Pick<ServiceResponse<PricedMarket[]>, 'data' | 'config'>,
  hasHistory: boolean,
  missingIds: Set<string>,
): MarketsAnswer =>
  toWholeAnswer(data, (config.metaData?.marketIds as string[] | undefined) ?? [], hasHistory, missingIds);

const toPricedMarket = ({ marketId, inplay, marketStatus, runnerDetails }: MarketPriceRecord): PricedMarket => ({
  marketId,
  marketStatus,
  inPlay: inplay,
  runners: runnerDetails,
});

export const toMarketsGraphQLResponse = (
  records: readonly MarketPriceRecord[],
  askedIds: readonly string[],
  missingIds: Set<string>,
): MarketsAnswer => toWholeAnswer(records.map(toPricedMarket), askedIds, false, missingIds);

/** One pushed market. Of one that the app doesn't hold, merging takes nothing over. */
export function toMarketSubscriptionResponse(update: unknown): MarketsAnswer {
  // A null would overwrite what the store knows, or show as a price of 0.
  const record = readAnswer<MarketPriceRecord>(update, 'The realtime price service', { marketId: 'any' });
  return toAnswer([toPricedMarket(record)], false);
}

/** A market in several answers keeps its earliest record. */
export function mergeMarketsAnswers(answers: readonly MarketsAnswer[]): MarketsAnswer {
  const markets: ById<MarketRecord> = Object.assign({}, ...[...answers].reverse().map((answer) => answer.markets));
  return { markets, marketsIdsToRemove: [...answers].reverse().flatMap((answer) => answer.marketsIdsToRemove) };
}
