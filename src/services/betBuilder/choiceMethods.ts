import axios, { type CancelTokenSource } from 'axios';
import { HostType } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import type { Needs } from '../documents/needs';
import { parseOdds } from '../documents/records/oddsRecord';
import type { HttpClient, OperationHandle, ServiceResponse } from '../http/httpTypes';
import { requestsTo } from '../http/requests';
import { withTimeLimit } from '../http/withTimeLimit';
import type { ChoiceBetAnswer, ChoiceBetRequest, ChoiceBetResult } from './choiceBets';
import {
  type Choice,
  ChoiceFailureCode,
  mapChoicesToChoiceCombinations,
  type QuoteAnswer,
  type WireQuote,
} from './choiceDocuments';
import { QIB_MAX_RETRY_COUNT, QIB_RETRY_INTERVAL } from './quoteLimits';
import { retry } from './retry';

/** Turns options of the bet builder's cards into choices that can be priced. */
export function ctsMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, {
    host: HostType.CTS,
    requiresRegion: true,
    withCredentials: false,
    onlyAsks: true,
  });
  const toHost = () => ({ host: QVFeatureFlags.get(Flag.ZEP_USE_OBP_MOCKS) ? HostType.OBP_MOCKS : HostType.CTS });
  type Entry = { response: Choice };
  return {
    /** One choice for each template, where there is one. */
    createChoicesFromOptions: (options: readonly unknown[]) =>
      post(
        '/choices/batch',
        options,
        { needs: [], ...toHost(), keepsPlaces: true },
        ({ data }: ServiceResponse<(Partial<Entry> | undefined)[]>) => {
          if (data.length < options.length) throw new Error('The answer says nothing of some of the options.');
          return data.map((entry) => entry?.response);
        },
      ),
    getChoicesStatus: (choiceIds: readonly string[]) =>
      get(
        `/choices/status?${choiceIds.map((id) => `choice_ids=${encodeURIComponent(id)}`).join('&')}`,
        { needs: { choices: [{ response: { id: 'any' } }] }, ...toHost() },
        ({ data }: ServiceResponse<{ choices: Entry[] }>) => data.choices.map(({ response }) => response),
      ),
  };
}

export interface CombinationQuoteRequest {
  choices: { choiceId: string; hwm?: number; eventId?: string }[];
}

/** The pricer may lag behind the page: such an answer is asked for again. */
function quote(ask: (source: CancelTokenSource) => OperationHandle<QuoteAnswer>): OperationHandle<QuoteAnswer> {
  const source = axios.CancelToken.source();
  const isBehind = ({ choiceFailures }: QuoteAnswer) =>
    choiceFailures.some(({ failureCode }) => failureCode === ChoiceFailureCode.PRICER_HWM_GREATER_THAN_LATEST);
  const promise = retry(() => ask(source).promise, {
    maxRetries: QIB_MAX_RETRY_COUNT,
    delayBetweenRetriesInMs: QIB_RETRY_INTERVAL,
    shouldRetryAgainOnResponse: isBehind,
    cancelToken: source.token,
  });
  // All tries together.
  return { promise: withTimeLimit({ promise, cancelToken: source }), cancelToken: source };
}

/** Prices choices, alone and together. */
export function qibMethods(api: HttpClient) {
  const { get, post } = requestsTo(api, {
    host: HostType.QIB,
    onlyAsks: true,
    requiresRegion: true,
    requiresApplicationKey: true,
    withCredentials: false,
  });
  const wireQuote: Needs<WireQuote> = {
    betCombinations: [{ 'choiceCombinations?': [{}], 'choices?': [], 'features?': [] }],
    choiceFailures: [{ failedChoice: 'any', failureCode: 'any' }],
  };
  const toQuote = ({ data }: ServiceResponse<WireQuote>) => mapChoicesToChoiceCombinations(data);
  return {
    getQuoteForChoices: ({
      highWaterMark,
      choices = [],
      rampId,
    }: {
      highWaterMark?: number;
      choices?: readonly string[];
      rampId?: string;
    }) =>
      quote((source) =>
        get(
          '/api/sports/fixedodds/transactional/v1/quoteChoices',
          { needs: wireQuote, source, query: { hwm: highWaterMark, choices, eventId: rampId } },
          toQuote,
        ),
      ),
    getCombinationQuoteForChoices: (request: CombinationQuoteRequest, usesPricePolicy = false) =>
      quote((source) =>
        post(
          '/api/sports/fixedodds/transactional/v1/combineChoices',
          request,
          {
            needs: wireQuote,
            source,
            host: usesPricePolicy ? HostType.QIB_BS : HostType.QIB,
            requiresAuth: true,
            query: { pricePolicy: usesPricePolicy ? 'BS' : undefined },
          },
          toQuote,
        ),
      ),
  };
}

const toPlacedBet = (bet: ChoiceBetResult): ChoiceBetResult => ({
  ...bet,
  betPrice: parseOdds(bet.betPrice),
  originalBetPrice: parseOdds(bet.originalBetPrice),
});

/** Places a bet made of choices. */
export function qpbMethods(api: HttpClient) {
  const { post } = requestsTo(api, {
    host: HostType.QPB,
    isNeverGivenUp: true,
    requiresAuth: true,
    requiresApplicationKey: true,
    requiresGeoComply: true,
  });
  return {
    placeObpBet: (request: ChoiceBetRequest) =>
      post(
        '/api/sports/fixedodds/transactional/v1/placeChoiceBet',
        request,
        { needs: { 'result?': [{ 'choices?': [{ id: 'any' }] }] } },
        ({ data }: ServiceResponse<ChoiceBetAnswer>) => ({ ...data, result: data.result?.map(toPlacedBet) }),
      ),
  };
}
