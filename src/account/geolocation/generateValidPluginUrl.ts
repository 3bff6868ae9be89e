import { formatAddress, parseAddress } from '#/config/urls/parseAddress';

/** "host:8080/path" names a port, not a scheme. */
const schemePattern = /^[a-z][a-z\d+.-]*:(?!\d)/i;

/**
 * The location plugin's download address as one that a browser opens. The location service words it freely; since the
 * customer installs what lies there, it is always asked for over https. Any other scheme gives the empty text.
 */
export function generateValidPluginUrl(url = ''): string {
  const text = url.trim();
  const address = parseAddress(schemePattern.test(text) ? text : `https://${text}`);
  if (!address?.host || !['https:', 'http:'].includes(address.protocol)) return '';
  return formatAddress({ ...address, protocol: 'https:' });
}
