import type { BrowserContext, Route } from 'playwright';
import { DEFAULT_ENVIRONMENT_HOSTS } from '#/config/environment/environmentHosts';
import { MockService } from '#/config/environment/mockService';
import { PRIMARY_WEB_HOST } from '#/config/urls/primaryWebHost';
import { requiredSetting } from '#/config/settings/settings';
import type { BackendRole } from '../../backend/roles.ts';

const hostOf = (address: string) => new URL(address).host;

/** Under which names customers in New Jersey find the services. */
function listServices(): Map<string, BackendRole> {
  const roles = Object.entries(DEFAULT_ENVIRONMENT_HOSTS.US.PROD).map(
    ([role, template]) =>
      [hostOf(template.replace('{STATE}', 'nj').replace('{PRODUCT}', 'sportsbook')), role as BackendRole] as const,
  );
  return new Map([
    ...roles,
    [hostOf(requiredSetting('EXPERIMENTS_HOST')), MockService.EXPERIMENTS],
    [`regions.${requiredSetting('USA_DOMAIN')}`, MockService.REGION_SERVICE],
  ]);
}

/**
 * The stand-in back-end answers under the names that the site and its services have for customers. No request leaves this
 * machine; those to any other name fail, and stand in the list.
 */
export async function playOwnHosts(context: BrowserContext, backend: string): Promise<string[]> {
  const services = listServices();
  const strangers: string[] = [];

  async function answer(route: Route) {
    const request = route.request();
    const { host, pathname, search } = new URL(request.url());
    const role = services.get(host);
    if (host !== PRIMARY_WEB_HOST && !role) {
      strangers.push(host);
      return route.abort();
    }
    // The account's pages have an entrance of their own to the back-end.
    const place = role && !pathname.startsWith('/stand-in/') ? `/${role}/state-nj` : '';
    const { host: _host, origin = '*', ...headers } = await request.allHeaders();
    const response = await fetch(backend + place + pathname + search, {
      method: request.method(),
      headers,
      body: request.postData(),
    });
    const { 'content-encoding': _unpacked, ...answered } = Object.fromEntries(response.headers);
    return route.fulfill({
      status: response.status,
      headers: {
        ...answered,
        'access-control-allow-origin': origin,
        'access-control-allow-credentials': 'true',
        'access-control-expose-headers': '*',
      },
      body: Buffer.from(await response.arrayBuffer()),
    });
  }

  await context.route(/^https:/, answer);
  // Prices are asked for where none are pushed.
  await context.routeWebSocket(/^wss:/, (socket) => socket.close());
  return strangers;
}
