/** Adds parameters to an address that may have a query already; a key that stands there keeps its value. */
export function appendQuery(address: string, params: Readonly<Record<string, unknown>>): string {
  const [, beforeQuery = '', query = '', hash = ''] = /^([^?#]*)(?:\?([^#]*))?(#.*)?$/s.exec(address) ?? [];
  const present = new Set(query.split('&').map((pair) => pair.split('=')[0]));
  const added = Object.entries(params)
    .filter(([key, value]) => value !== undefined && value !== null && !present.has(encodeURIComponent(key)))
    .map(([key, value]) => `${encodeURIComponent(key)}=${encodeURIComponent(String(value))}`);
  const pairs = [query, ...added].filter(Boolean).join('&');
  return beforeQuery + (pairs && `?${pairs}`) + hash;
}
