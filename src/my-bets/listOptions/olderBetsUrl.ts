/** The page of the account site with a region's earlier bets. New Jersey's lies on the site itself. */
export function makeOlderBetsUrl(accountSite: string, region: string): string {
  const [scheme = '', host = ''] = accountSite.split('//');
  const baseHost = host.replace('account.', '').replace(/^[^.]{2}\./, '');
  const regionHost = region.toLowerCase() === 'nj' ? baseHost : `${region}.${baseHost}`;
  return `${scheme}//${regionHost}/bet-history-page`;
}
