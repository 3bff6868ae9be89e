/** A web page may bring a header of its own. */
export default function hasHideNativeHeadersFlag(url: string): boolean {
  return url.toLowerCase().includes('qvhidenativeheaders=true');
}
