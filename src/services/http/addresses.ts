export type QueryValue = string | number | boolean | readonly (string | number)[] | null | undefined;
export type QueryParameters = Readonly<Record<string, QueryValue>>;

/** A path that nothing may be sent to; the request frame turns it into a rejection. */
export class RefusedPath {
  constructor(readonly error: Error) {}
}

export type RequestPath = string | RefusedPath;

/** One segment of a path from a value that came from outside: it can't reach another resource than the one named. */
function pathSegment(value: string | number): RequestPath {
  const text = String(value);
  if (text === '' || text === '.' || text === '..') {
    return new RefusedPath(new Error(`"${text}" can't be part of a service's path.`));
  }
  return encodeURIComponent(text);
}

function encodeAll(values: readonly (string | number)[], write: (segments: string[]) => string): RequestPath {
  const segments = values.map(pathSegment);
  const refused = segments.find((segment) => segment instanceof RefusedPath);
  return refused ?? write(segments as string[]);
}

/** path`/sbs/saved-bets/${betId}`: each inserted value becomes one encoded segment. */
export const path = (texts: TemplateStringsArray, ...values: readonly (string | number)[]): RequestPath =>
  encodeAll(values, (segments) => String.raw({ raw: texts }, ...segments));

/** pathOf('pulse', 'cards', region, ...scope): the same for a path whose length depends on what is known. */
export const pathOf = (...values: readonly (string | number)[]): RequestPath =>
  encodeAll(values, (segments) => `/${segments.join('/')}`);

/** Encoded, but with "," and "/" as they stand: lists and time zones look the way the services log them. */
export function encodeQueryValue(value: string | number | boolean): string {
  return encodeURIComponent(value).replaceAll('%2C', ',').replaceAll('%2F', '/');
}

function toQueryPair([key, value]: readonly [string, QueryValue]): string[] {
  if (value == null || (Array.isArray(value) && value.length === 0)) return [];
  const text = Array.isArray(value)
    ? value.map((item: string | number) => encodeURIComponent(item)).join(',')
    : encodeQueryValue(value as string | number | boolean);
  return [`${encodeURIComponent(key)}=${text}`];
}

/** Unset values and empty lists are left out; false and 0 are sent; a list goes as one value, joined by ",". */
export function addParametersToUrl(address: string, parameters: QueryParameters): string {
  const query = Object.entries(parameters).flatMap(toQueryPair).join('&');
  if (!query) return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}
