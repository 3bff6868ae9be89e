import { safeDecodeURIComponent } from '#/config/urls/safeDecode';

/** A value ends at its second "=", as links have been written for. */
export function getUrlParams(query: string): Record<string, string> {
  const params: Record<string, string> = {};
  for (const pair of query.split('&')) {
    const [key = '', value] = pair.split('=');
    if (key) params[key] = safeDecodeURIComponent(value);
  }
  return params;
}

export function getQueryParamsFromUrl(url: string): Record<string, string> {
  const query = url.split('?')[1];
  return query ? getUrlParams(query) : {};
}
