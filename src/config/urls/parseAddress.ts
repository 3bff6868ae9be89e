/** The parts of a complete address, named as the browser's own `URL` names them. The path stands as it was written. */
export interface ParsedAddress {
  /** In lower case, with its colon: "https:". */
  protocol: string;
  /** With the port, unless it is the scheme's own. */
  host: string;
  hostname: string;
  pathname: string;
  search: string;
  hash: string;
}

/** In these a backslash is a slash, and the slashes before the host may be any or none. */
const defaultPorts: Readonly<Record<string, string>> = { 'https:': '443', 'http:': '80', 'wss:': '443', 'ws:': '80' };

const BLANK = 32;
/** Browsers overlook control characters and outer blanks; whoever judges an address has to do so, too. */
function clean(text: string): string {
  let end = text.length;
  // A pattern would begin anew at each of many blanks, and take seconds.
  while (end > 0 && text.charCodeAt(end - 1) <= BLANK) end -= 1;
  // oxlint-disable-next-line no-control-regex
  return text.slice(0, end).replace(/^[\0- ]+|[\t\n\r]/g, '');
}
const schemePattern = /^[a-z][a-z\d+.-]*:/i;

/** True for a path of the app's own site. "//other.example/x" names another host. */
export function isOwnPath(text: string): boolean {
  const address = clean(text);
  return !schemePattern.test(address) && !/^[/\\]{2}/.test(address);
}

/** An own path as it can follow a host: "@other.example" or ".other.example" would make another host of it. */
export const toPathBehindHost = (ownPath: string) => clean(ownPath).replace(/^(?=[^/\\?#])/, '/');

function parseHost(protocol: string, authority: string): Pick<ParsedAddress, 'host' | 'hostname'> | undefined {
  const [, hostname = '', port = ''] = /^(\[[\da-f:.]+\]|[\w.-]+)(?::(\d*))?$/.exec(authority.toLowerCase()) ?? [];
  if (!hostname || Number(port) > 65_535) return undefined;
  const hasOwnPort = port !== '' && port !== defaultPorts[protocol];
  return { hostname, host: hasOwnPort ? `${hostname}:${port}` : hostname };
}

/**
 * Finds the host that a browser would go to. The Android engine's `URL` can't be asked: it takes a foreign host for an
 * own one. Undefined for a relative text, and for a host that isn't spelt in plain letters, digits, dots and hyphens.
 */
export function parseAddress(text: string): ParsedAddress | undefined {
  const address = clean(text);
  const protocol = schemePattern.exec(address)?.[0].toLowerCase();
  if (!protocol) return undefined;

  const isWebAddress = protocol in defaultPorts;
  const [, beforeQuery = '', search = '', hash = ''] =
    /^([^?#]*)(\?[^#]*)?(#.*)?$/s.exec(address.slice(protocol.length)) ?? [];
  const place = isWebAddress ? `//${beforeQuery.replaceAll('\\', '/').replace(/^\/+/, '')}` : beforeQuery;
  const rest = { protocol, search: search === '?' ? '' : search, hash: hash === '#' ? '' : hash };
  if (!place.startsWith('//')) return { ...rest, host: '', hostname: '', pathname: place };

  const [, authority = '', path = ''] = /^\/\/([^/]*)(.*)$/s.exec(place) ?? [];
  const host = parseHost(protocol, authority.slice(authority.lastIndexOf('@') + 1));
  return host && { ...rest, ...host, pathname: path || (isWebAddress ? '/' : '') };
}

export function formatAddress({ protocol, host, pathname, search, hash }: ParsedAddress): string {
  return `${protocol}${host && '//'}${host}${pathname}${search}${hash}`;
}
