/**
 * The location plugin's download address as one that a browser opens. The location service words it freely; since the
 * customer installs what lies there, it is always asked for over https. Any other scheme gives the empty text.
 */
export function generateValidPluginUrl(url = ''): string {
  const address = url.trim().replace(/^(?:https?:)?\/\//i, '');
  if (!address) return '';
  const candidate = `https://${address}`;
  const scheme = /^([a-z][a-z\d+.-]*):(?!\d)/i.exec(address);
  if (scheme || !URL.canParse(candidate)) return '';
  return candidate;
}
