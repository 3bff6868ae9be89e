import { HostType } from '#/config/environment/hostTypes';
import type { MarketsAnswer } from '#/store/content/contentActions';
import type { HttpClient, OperationHandle, ServiceResponse } from '../http/httpTypes';
import { fanOut, requestsTo, settledRequest } from '../http/requests';
import { getReplayBatchId, type ReplayHeaders } from '../replay/replayHeaders';
import type { PollingConfig, PollingConfigResolver } from './pollingConfigResolver';
import { mergeMarketsAnswers, type PricedMarket, parseMarketsResponse, toMarketsGraphQLResponse } from './priceAnswers';
import type { MarketPriceClient } from './realtime/marketPriceOperations';

export const SMP_MARKET_PRICES_API_PATH = '/api/sports/fixedodds/readonly/v1/getMarketPrices';

/** Market ids, cut into lists that one request may carry. */
type MarketIdBatches = readonly (readonly string[])[];

interface MarketPricesOperation {
  getPollingConfig(): PollingConfig;
  /** For the former prices of boosted odds. */
  getPriceHistoryPollingConfig(): PollingConfig;
  fetchSmp(
    batches: MarketIdBatches,
    hasPriceHistory?: boolean,
    replayHeaders?: ReplayHeaders,
  ): OperationHandle<MarketsAnswer>;
  /** For whoever holds a realtime client and needs prices at once. Runs to its end, also when it is cancelled. */
  fetchGraphql(batches: MarketIdBatches, client: MarketPriceClient): OperationHandle<MarketsAnswer>;
}

function getMarketPrices(api: HttpClient, resolvePollingConfig: PollingConfigResolver): MarketPricesOperation {
  const { post } = requestsTo(api, {
    host: HostType.SMP,
    requiresApplicationKey: true,
    requiresCohort: true,
    onlyAsks: true,
  });
  const resolve = (refreshTimeInMs: number) =>
    resolvePollingConfig(HostType.SMP, 'getMarketPrices', { refreshTimeInMs, batchSize: 70 });

  return {
    getPollingConfig: () => resolve(5_000),
    getPriceHistoryPollingConfig: () => resolve(60_000),

    fetchSmp: (batches, hasPriceHistory = false, replayHeaders) =>
      fanOut(
        (source) =>
          batches.map((marketIds) =>
            post(
              SMP_MARKET_PRICES_API_PATH,
              { marketIds },
              {
                needs: [{ marketId: 'any' }],
                source,
                query: { priceHistory: hasPriceHistory ? 1 : 0 },
                metaData: { marketIds },
                ...(replayHeaders && {
                  headers: { ...replayHeaders, 'x-sbk-replay-batch-id': getReplayBatchId(marketIds.join(',')) },
                }),
              },
              (answer: ServiceResponse<PricedMarket[]>) => parseMarketsResponse(answer, hasPriceHistory),
            ),
          ),
        mergeMarketsAnswers,
      ),

    fetchGraphql(batches, client) {
      const answers = batches.map(async (ids) => {
        // Whoever holds a client has this code; most starts don't need it.
        const { getMarketPrices: query } = await import('./realtime/marketPriceOperations');
        return toMarketsGraphQLResponse(await query(client, ids), ids);
      });
      const { cancelToken } = settledRequest(undefined);
      return { promise: Promise.all(answers).then(mergeMarketsAnswers), cancelToken };
    },
  };
}

export const smpMethods = (api: HttpClient, resolvePollingConfig: PollingConfigResolver) => ({
  getMarketPrices: getMarketPrices(api, resolvePollingConfig),
});
