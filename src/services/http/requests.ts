import axios, { type CancelToken, type CancelTokenSource } from 'axios';
import type { HostType } from '#/config/environment/hostTypes';
import { addParametersToUrl, type QueryParameters, RefusedPath, type RequestPath } from './addresses';
import type { Needs } from '../documents/needs';
import { readAnswer } from '../documents/readAnswer';
import { answerBody, type HttpErrorRecord, isHttpErrorRecord } from './answers';
import { askAgainOnceBack } from './askAgainOnceBack';
import type { HttpClient, OperationHandle, ServiceRequestConfig, ServiceResponse } from './httpTypes';
import { withTimeLimit } from './withTimeLimit';

/** How an answer is to be read. */
interface AnswerOptions<Body, Result> {
  /** What it must hold, or the request has failed. */
  needs: Needs<Body>;
  /**
   * What the operation makes of a refusal that its caller wants as a result. Without it such a refusal rejects, like
   * any other failure.
   */
  answerRefusal?(refusal: HttpErrorRecord): Result;
  /** Members that say something by being null. */
  keptNulls?: readonly string[];
  /** Members that are texts here, though they look like the figures of their name elsewhere. */
  keptTexts?: readonly string[];
  /** The answer's lists are about what was asked for, in the same order. */
  keepsPlaces?: boolean;
}

interface RequestOptions<Body = unknown, Result = Body>
  extends Partial<Omit<ServiceRequestConfig, 'cancelToken' | 'url' | 'method'>>, AnswerOptions<Body, Result> {
  query?: QueryParameters;
  /** The caller's own source, where one cancels several requests. */
  source?: CancelTokenSource;
  /** It changes nothing, though it is a POST: like a GET it may be sent again while it has no answer. */
  onlyAsks?: boolean;
  /** It moves money: its answer counts however long it takes. Any other request has failed after a while. */
  isNeverGivenUp?: boolean;
}

type Shape<Body, Result> = (answer: ServiceResponse<Body>) => Result;

/** The calls of one service role: path, options, and what to make of the answer (its body, unless told otherwise). */
interface RoleRequests {
  get<Body>(path: RequestPath, options: RequestOptions<Body>): OperationHandle<Body>;
  get<Body, Result>(
    path: RequestPath,
    options: RequestOptions<Body, Result>,
    shape: Shape<Body, Result>,
  ): OperationHandle<Result>;
  post<Body>(path: RequestPath, body: unknown, options: RequestOptions<Body>): OperationHandle<Body>;
  post<Body, Result>(
    path: RequestPath,
    body: unknown,
    options: RequestOptions<Body, Result>,
    shape: Shape<Body, Result>,
  ): OperationHandle<Result>;
  delete<Body>(path: RequestPath, options: RequestOptions<Body>): OperationHandle<Body>;
  delete<Body, Result>(
    path: RequestPath,
    options: RequestOptions<Body, Result>,
    shape: Shape<Body, Result>,
  ): OperationHandle<Result>;
}

/** `defaults` is what every call of the role has in common: its host and what must travel along. */
export function requestsTo(
  api: HttpClient,
  defaults: { host: HostType } & Omit<RequestOptions, 'host' | 'source' | 'query' | keyof AnswerOptions<never, never>>,
): RoleRequests {
  type Send = (address: string, config: ServiceRequestConfig) => Promise<ServiceResponse<unknown>>;

  function start(
    send: Send,
    path: RequestPath,
    options: RequestOptions,
    shape: Shape<unknown, unknown> = answerBody,
  ): OperationHandle<unknown> {
    const { query = {}, source = axios.CancelToken.source(), needs, answerRefusal, ...others } = options;
    const { keptNulls, keptTexts, keepsPlaces, ...request } = others;
    const { onlyAsks, isNeverGivenUp, ...config } = { ...defaults, ...request };

    /** A request that bot defence refused is fulfilled with the client's error record: to the caller it has failed. */
    function settle(answer: unknown) {
      if (isHttpErrorRecord(answer)) {
        if (answerRefusal) return answerRefusal(answer);
        throw answer.response ?? answer;
      }
      const response = answer as ServiceResponse;
      const data = readAnswer(response.data, config.host, needs, { keptNulls, keptTexts, keepsPlaces });
      return shape({ ...response, data });
    }
    if (path instanceof RefusedPath) return { promise: Promise.reject(path.error), cancelToken: source };
    const address = addParametersToUrl(path, query);
    const ask = (cancelToken: CancelToken) => send(address, { ...config, cancelToken }).then(settle);
    const handle = { promise: onlyAsks ? askAgainOnceBack(ask, source.token) : ask(source.token), cancelToken: source };
    return isNeverGivenUp ? handle : { ...handle, promise: withTimeLimit(handle) };
  }

  // One body for all overloads: the interface above says what each call gives.
  return {
    get: (path: RequestPath, options: RequestOptions, shape?: Shape<unknown, unknown>) =>
      start((address, config) => api.get(address, config), path, { onlyAsks: true, ...options }, shape),
    post: (path: RequestPath, body: unknown, options: RequestOptions, shape?: Shape<unknown, unknown>) =>
      start((address, config) => api.post(address, body, config), path, options, shape),
    delete: (path: RequestPath, options: RequestOptions, shape?: Shape<unknown, unknown>) =>
      start((address, config) => api.delete(address, config), path, options, shape),
  } as RoleRequests;
}

/**
 * One call that needs several requests: all under one cancel source, the results merged in the order of the requests.
 * One failure fails the whole; the other requests run on, and nobody reads their answers.
 */
export function fanOut<Part, Result>(
  start: (source: CancelTokenSource) => readonly OperationHandle<Part>[],
  merge: (parts: Part[]) => Result,
  source: CancelTokenSource = axios.CancelToken.source(),
): OperationHandle<Result> {
  const promise = Promise.all(start(source).map((handle) => handle.promise)).then(merge);
  return { promise, cancelToken: source };
}

/** The items in groups of at most `size`. */
export function inBatches<Item>(items: readonly Item[], size: number): Item[][] {
  return Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
}

/** An address holds only so much. */
const IDS_PER_ADDRESS = 70;

/** One question about many things, whose ids go into the address: as many requests as that takes. */
export const askInBatches = <Id, Part, Result>(
  ids: readonly Id[],
  ask: (ids: readonly Id[], source: CancelTokenSource) => OperationHandle<Part>,
  merge: (parts: Part[]) => Result,
): OperationHandle<Result> =>
  fanOut((source) => inBatches(ids, IDS_PER_ADDRESS).map((batch) => ask(batch, source)), merge);

/** A result that is there already, in the form of a request: for callers that have nothing to ask yet. */
export function settledRequest<Result>(result: Result): OperationHandle<Result> {
  return { promise: Promise.resolve(result), cancelToken: axios.CancelToken.source() };
}
