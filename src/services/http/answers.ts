import axios, { type AxiosError } from 'axios';
import type { ServiceResponse } from './httpTypes';

/** What the HTTP client knows of a failed request. It can arrive as a fulfilled value: a refusal under bot defence. */
export type HttpErrorRecord = AxiosError;

export const isHttpErrorRecord = (value: unknown): value is HttpErrorRecord => axios.isAxiosError(value);

/** Tells a server's answer from a cancellation and from a network failure. */
export function isServiceResponse(value: unknown): value is ServiceResponse {
  return typeof value === 'object' && value !== null && 'status' in value && Boolean(value.status);
}

export const answerBody = <Body>({ data }: ServiceResponse<Body>): Body => data;

/** Both in seconds. */
export interface ResponseAge {
  maxAge: number;
  age: number;
}

/** How long the answer stays fresh, and how old it was when it was sent; 0 where the service doesn't say. */
export function getResponseAgeHeaders({ headers }: Pick<ServiceResponse, 'headers'>): ResponseAge {
  const maxAge = /max-age=(\d+)/.exec(String(headers['cache-control'] ?? ''))?.[1];
  return { maxAge: Number(maxAge ?? 0), age: Number(headers.age) || 0 };
}

type WithoutNulls<Value> = Value extends null
  ? undefined
  : Value extends readonly (infer Item)[]
    ? WithoutNulls<Item>[]
    : Value extends object
      ? { [Key in keyof Value]: WithoutNulls<Value[Key]> }
      : Value;

/** Services write null for "there is none"; the app knows one way to say so. Works at every depth. */
export function convertNulls<Value>(value: Value): WithoutNulls<Value> {
  return withoutNulls(value) as WithoutNulls<Value>;
}

function withoutNulls(value: unknown): unknown {
  if (value === null) return undefined;
  if (Array.isArray(value)) return value.map(withoutNulls);
  if (typeof value !== 'object') return value;
  const entries = Object.entries(value as object).filter(([, member]) => member !== null);
  return Object.fromEntries(entries.map(([key, member]) => [key, withoutNulls(member)]));
}

export const getEtag = ({ headers }: Pick<ServiceResponse, 'headers'>): string | undefined =>
  (headers.etag as string | undefined) ?? undefined;
