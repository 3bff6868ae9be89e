import axios, { type AxiosError } from 'axios';
import type { ServiceResponse } from './httpTypes';

/** What the HTTP client knows of a failed request. It can arrive as a fulfilled value: a refusal under bot defence. */
export type HttpErrorRecord = AxiosError;

export const isHttpErrorRecord = (value: unknown): value is HttpErrorRecord => axios.isAxiosError(value);

/** Tells a server's answer from a cancellation and from a network failure. */
export function isServiceResponse(value: unknown): value is ServiceResponse {
  return typeof value === 'object' && value !== null && 'status' in value && Boolean(value.status);
}

/** The service knows of no such thing: asking again won't help. */
export const isNotFound = (error: unknown): boolean => isServiceResponse(error) && error.status === 404;

export const answerBody = <Body>({ data }: ServiceResponse<Body>): Body => data;

/** Both in seconds; absent where the service doesn't say. */
export interface ResponseAge {
  maxAge?: number;
  age?: number;
}

const toSeconds = (text: unknown) => (/^\d+$/.test(String(text)) ? Number(text) : undefined);

/** How long the answer stays fresh, and how old it was when it was sent. */
export function getResponseAgeHeaders({ headers }: Pick<ServiceResponse, 'headers'>): ResponseAge {
  // Weeks are said of files. No timer waits so long: it would ask without a pause.
  const [, maxAge] = /max-age=(\d{1,6})\b/.exec(String(headers['cache-control'])) ?? [];
  return { maxAge: toSeconds(maxAge), age: toSeconds(headers.age) };
}

/** The time on the service's clock when it answered. */
export const getServerTime = ({ headers }: Pick<ServiceResponse, 'headers'>) => headers.date as string | undefined;

export const getEtag = ({ headers }: Pick<ServiceResponse, 'headers'>): string | undefined =>
  (headers.etag as string | undefined) ?? undefined;
