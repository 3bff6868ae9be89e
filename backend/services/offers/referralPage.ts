import { HostType } from '#/config/environment/hostTypes';
import { requiredSetting } from '#/config/settings/settings';
import { customerBookOf, service, type ServiceCall } from '../service.ts';
import { createWebPage, escapeHtml } from '../wire/webPage.ts';

function showLink({ world, headers }: ServiceCall) {
  const [, token] = /(?:^|; )session=([^;]*)/.exec(headers.cookie ?? '') ?? [];
  const customer = customerBookOf(world).findSession(token)?.customer;
  if (!customer) return createWebPage('Refer a friend', '<p>Log in to see your link.</p>', '');
  const link = `https://sportsbook.${requiredSetting('USA_DOMAIN')}/join?referral=${customer.customerId}`;
  return createWebPage(
    'Bring a friend',
    `<p>Send them your link. When they have placed their first bet, you both get a $10 bonus bet.</p>
    <input readonly aria-label="Your link" value="${escapeHtml(link)}">
    <button>Copy link</button>`,
    `document.querySelector('button').addEventListener('click', ({ target }) => {
      document.querySelector('input').select();
      document.execCommand('copy');
      target.textContent = 'Copied';
    });`,
  );
}

/** The page that makes customers' links for their friends. */
export const referralService = service(HostType.RAF, { 'GET ': showLink });
