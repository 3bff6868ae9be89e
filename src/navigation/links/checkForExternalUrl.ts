import { parseAddress } from '#/config/urls/parseAddress';
import { requiredSetting } from '#/config/settings/settings';

/** Titles of web views that keep all their pages inside. */
const closedTitles = ['Terms of Use', 'Betting Guide'];

/** Parts of a host or path that belong outside the app: legal pages, help lines, social networks and the stores. */
export const externalFragments: readonly string[] = [
  '/terms',
  '1800gambler',
  'facebook',
  'twitter',
  `x.${requiredSetting('SOCIAL_DOMAIN')}`,
  'zendesk',
  'ncpgambling',
  '2fa',
  'icrg',
  'ncrg',
  'sportsbook-action',
  `gaming-control.${requiredSetting('USA_DOMAIN')}`,
  'sportsbook-referral',
  'sportsbook-casino-referral',
  '/teams/nba',
  '/teams/nfl',
  '/privacy',
  '/quorvel-sportsbook-privacy-policy',
  requiredSetting('APP_STORE_HOST'),
  requiredSetting('PLAY_STORE_HOST'),
  `exchange.${requiredSetting('USA_DOMAIN')}`,
];

/** Pages of the support site open in the browser, where its chat keeps running. */
const shouldOpenSupportUrlOutsideApp = (host: string) => host === requiredSetting('SUPPORT_HOST');

/** Whether an address opens outside the app. The context is what the web view that it comes from was opened with. */
export function checkForExternalUrl(url: string, context?: { title?: string }): boolean {
  if (closedTitles.includes(context?.title ?? '')) return false;
  const { host = '', pathname: path = '' } = parseAddress(url.toLowerCase()) ?? {};
  const isListed = externalFragments.some((fragment) => host.includes(fragment) || path.includes(fragment));
  return isListed || shouldOpenSupportUrlOutsideApp(host);
}
