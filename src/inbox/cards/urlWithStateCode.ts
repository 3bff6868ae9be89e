import { formatAddress, parseAddress } from '#/config/urls/parseAddress';

/** New Jersey has the sportsbook's plain address. */
const PLAIN_STATE = 'nj';

/** The link on the sportsbook's or the account site's host of that state; any other link leads where it did. */
export function urlWithStateCode(link: string, stateCode: string): string {
  const address = parseAddress(link);
  if (!address) return link;
  const labels = address.host.split('.');
  const state = stateCode.toLowerCase();
  const sportsbook = labels.indexOf('sportsbook');
  const before = labels[sportsbook - 1];
  const lacksState = state === PLAIN_STATE ? before === 'account' : before?.length !== 2;
  if (sportsbook >= 0 && lacksState) labels.splice(sportsbook, 0, state);
  return formatAddress({ ...address, host: labels.join('.') });
}
