import { isRelativeURL } from './trustedAddress';

/** Pages place bets and replace the customer's details with their messages: only those of trusted pages count. */
export function isSentByTrustedPage(
  { pageUrl }: { pageUrl?: string },
  openedPage: string,
  isTrusted: (address: string) => boolean,
): boolean {
  if (pageUrl === undefined) return isTrusted(openedPage);
  // A page in a sandbox names "null" as its place, which would pass for a path of the app's own site.
  return !isRelativeURL(pageUrl) && isTrusted(pageUrl);
}
