const CONTEXT = 'x-px-context';
const STORED_COOKIES = 'x-px-cookies';

/** Nothing in a browser that keeps pages from storing. */
function readStored(key: string): string {
  try {
    return localStorage.getItem(key) ?? '';
  } catch {
    return '';
  }
}

const entriesOf = (cookies: string) => cookies.replaceAll(/\s/g, '').split(';').filter(Boolean);

/** The cookies that bot defence wants to see with each request, those of the page before the stored ones. */
function getCookieString(): string {
  const names = readStored(CONTEXT).split(',').filter(Boolean);
  const entries = [...entriesOf(document.cookie), ...entriesOf(readStored(STORED_COOKIES))];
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
