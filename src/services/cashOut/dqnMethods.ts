import { HostType } from '#/config/environment/hostTypes';
import { answerBody } from '../http/answers';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { fanOut, requestsTo } from '../http/requests';
import { batchMarketIds } from '../prices/marketIdBatches';
import { type EligibleBetsAnswer, readEligibleBets } from './eligibleBets';

const MARKETS_PER_REQUEST = 70;

type BetIds = readonly (number | string)[];

/** A reward token that gives a stake back. */
export interface TokenReward {
  tokenId: string;
  tokenRef: string;
  /** AVAILABLE, or NOT_LIVE while it is too early. */
  tokenStatus?: string;
  /** The most that it gives back, in dollars. */
  tokenValue?: number;
  tokenExpirationDate?: string;
}

export interface CashOutQuote {
  betId: number | string;
  quoteStatus?: string;
  quote?: number;
  stake?: number;
  cashOutToken?: string;
  betDelay?: number;
}

/** What can be cashed out, for how much, and which tokens a bet can still take. */
export function dqnMethods(api: HttpClient) {
  const { get } = requestsTo(api, { host: HostType.DQN, requiresAuth: true, requiresApplicationKey: true });
  return {
    getBetTokens: {
      fetch: (betIds: BetIds) =>
        get(
          '/api/TokenEligibility/v0.1/getBetTokens',
          { needs: { '*': {} }, query: { betIds } },
          ({ data }: ServiceResponse<Record<string, { tokenRewards?: TokenReward[] }>>) =>
            Object.fromEntries(Object.entries(data).map(([betId, bet]) => [betId, bet.tokenRewards])),
        ),
    },
    getBetQuotes: {
      fetch: (betIds: BetIds) =>
        get<Readonly<Record<string, CashOutQuote>>>('/api/v0.1/getBetQuotes', {
          needs: { '*': { betId: 'any' } },
          query: { betIds },
        }),
    },
    getEligibleBets: {
      fetch: () =>
        get(
          '/api/v0.1/getEligibleBets',
          { needs: { '*': {} }, query: { sortBy: 'START_TIME' } },
          ({ data }: ServiceResponse<EligibleBetsAnswer>) => readEligibleBets(data),
        ),
    },
    validateEligibility: {
      fetch: (marketIds: readonly string[]) =>
        fanOut(
          (source) =>
            batchMarketIds(marketIds, MARKETS_PER_REQUEST).map((batch) =>
              get(
                '/api/v0.1/validateMarketsEligibility',
                { needs: {}, source, query: { marketIds: batch } },
                answerBody<Record<string, unknown>>,
              ),
            ),
          (answers): Record<string, unknown> => Object.assign({}, ...answers),
        ),
    },
  };
}
