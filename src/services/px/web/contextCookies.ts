const CONTEXT = 'x-px-context';
const STORED_COOKIES = 'x-px-cookies';

const entriesOf = (cookies: string | null) => (cookies ?? '').replaceAll(/\s/g, '').split(';').filter(Boolean);

/** The cookies that bot defence wants to see with each request, those of the page before the stored ones. */
export function getCookieString(): string {
  const names = (localStorage.getItem(CONTEXT) ?? '').split(',').filter(Boolean);
  const entries = [...entriesOf(document.cookie), ...entriesOf(localStorage.getItem(STORED_COOKIES))];
  return names
    .map((name) => entries.find((entry) => entry.startsWith(name)))
    .filter((entry) => entry !== undefined)
    .map((entry) => `${entry};`)
    .join('');
}

export async function getRequestHeaders(): Promise<Record<string, string>> {
  const cookies = getCookieString();
  return cookies ? { [CONTEXT]: cookies } : {};
}
