import { HostType } from '#/config/environment/hostTypes';
import { readCookies } from '../../account/accountPages.ts';
import { customerBookOf, service, type ServiceCall } from '../../service.ts';
import { createPlayerPage } from './playerPage.ts';

/** Leagues sell their pictures for those who bet on them, with money of their own. */
function findRefusal({ world, headers }: ServiceCall) {
  const customer = customerBookOf(world).findSession(readCookies(headers.cookie).session)?.customer;
  if (!customer) return { action: 'error.not_logged_in', errorText: 'Log in to watch the stream' };
  const { deposit, winnings } = customer.wallets;
  if (deposit + winnings > 0) return undefined;
  return { action: 'error.api.insufficient_funding', errorText: 'Add money to your account to watch the stream' };
}

/** Pages that the client shows inside its own. */
export const playerService = service(HostType.BVP, {
  'GET /GetPlayer.do': (call) =>
    createPlayerPage(call.world, call.query, call.query.contentType === 'vid' ? findRefusal(call) : undefined),
});
