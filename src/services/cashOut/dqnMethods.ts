/*
 * Offers the cash-out calls on top of one preconfigured get. Lists of bets or markets are asked
 * about in batches, whose records are merged into one; eligible bets take a single request. Token
 * answers are rebuilt from the ids that were asked for, so a bet the service leaves out still gets
 * a key, with undefined as its value.
 */
import { HostType } from '#/config/environment/hostTypes';
import { answerBody } from '../http/answers';
import type { HttpClient, ServiceResponse } from '../http/httpTypes';
import { askInBatches, requestsTo } from '../http/requests';
import { type EligibleBetsAnswer, readEligibleBets } from './eligibleBets';

/**
 * Numbers and strings may be mixed; as keys of the resulting records they all become strings.
 */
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

/**
 * The answer for one bet, found under its id in the record of getBetQuotes. Fields other than
 * betId may be missing, so readers must cope with a quote that has no amount or status.
 */
export interface CashOutQuote {
  betId: number | string;
  quoteStatus?: string;
  quote?: number;
  stake?: number;
  cashOutToken?: string;
  betDelay?: number;
}

/**
 * If two parts share a key, the later part wins, even when its value is undefined. No parts give
 * an empty record.
 */
const mergeRecords = <Value>(parts: Readonly<Record<string, Value>>[]): Record<string, Value> =>
  Object.assign({}, ...parts);

/** What can be cashed out, for how much, and which tokens a bet can still take. */
export function dqnMethods(api: HttpClient) {
  // Host, sign-in and application key are set once here and hold for each call below.
  const { get } = requestsTo(api, { host: HostType.DQN, requiresAuth: true, requiresApplicationKey: true });
  return {
    getBetTokens: {
      /** By the id of each bet. */
      fetch: (betIds: BetIds) =>
        askInBatches(
          betIds,
          (batch, source) =>
            get(
              '/api/TokenEligibility/v0.1/getBetTokens',
              { needs: { '*': {} }, source, query: { betIds: batch } },
              ({ data }: ServiceResponse<Record<string, { tokenRewards?: TokenReward[] }>>) =>
                Object.fromEntries(batch.map((betId) => [betId, data[betId]?.tokenRewards])),
            ),
          mergeRecords,
        ),
    },
    getBetQuotes: {
      // Ids are passed on as given, repeated ones included, unlike the market ids further down.
      fetch: (betIds: BetIds) =>
        askInBatches(
          betIds,
          (batch, source) =>
            get<Readonly<Record<string, CashOutQuote>>>('/api/v0.1/getBetQuotes', {
              needs: { '*': { betId: 'any' } },
              source,
              query: { betIds: batch },
            }),
          mergeRecords,
        ),
    },
    getEligibleBets: {
      // Takes no ids, so there is nothing to split or merge.
      fetch: () =>
        get(
          '/api/v0.1/getEligibleBets',
          { needs: { '*': {} }, query: { sortBy: 'START_TIME' } },
          ({ data }: ServiceResponse<EligibleBetsAnswer>) => readEligibleBets(data),
        ),
    },
    validateEligibility: {
      // Several bets can name the same market, so repeats are dropped before batching: "1", "2",
      // "1" asks about two markets, in the order of their first appearance.
      fetch: (marketIds: readonly string[]) =>
        askInBatches(
          [...new Set(marketIds)],
          (batch, source) =>
            get(
              '/api/v0.1/validateMarketsEligibility',
              { needs: {}, source, query: { marketIds: batch } },
              answerBody<Record<string, unknown>>,
            ),
          mergeRecords,
        ),
    },
  };
}
