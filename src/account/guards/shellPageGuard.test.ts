import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createAppStore } from '#/app/store/createAppStore';
import { RouteNames } from '#/config/routes/routeNames';
import { createTestStorage } from '#/config/storage/testStorage';
import type { InnerRouter, RouterState } from '#/navigation/router/routerTypes';
import { accountActions } from '../model/accountSlice';
import { joinGuard } from './shellPageGuard';

test('a link to join shows a customer its promotion, also if it is only found out later who is there', async () => {
  const store = createAppStore({ storage: createTestStorage() } as unknown as Dependencies, 'NJ', 'US', {}, null);
  const navigate = vi.fn();
  let page: string = RouteNames.HOME;
  const idForCurrentRoute = () => page;
  const listeners = new Set<() => void>();
  const subscribe = (listener: () => void) => (listeners.add(listener), () => listeners.delete(listener));
  const router = { navigate, subscribe } as unknown as InnerRouter;
  function goTo(name: string) {
    page = name;
    for (const listener of listeners) listener();
  }
  const guard = joinGuard?.(router, { store, router: { router, idForCurrentRoute } } as unknown as Dependencies);
  const params = { promoCode: 'WELCOME' };
  const join = () => guard?.({ name: RouteNames.JOIN, params } as unknown as RouterState, undefined, () => undefined);

  expect(join()).toBe(false);
  // They look elsewhere, come back and follow the link once more.
  goTo(RouteNames.LIVE);
  goTo(RouteNames.HOME);
  expect(join()).toBe(false);
  store.dispatch(accountActions.setLoggedOut({ isCustomerAwaited: true }));
  await Promise.resolve();
  expect(navigate).not.toHaveBeenCalled();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await expect.poll(() => navigate.mock.calls).toEqual([[RouteNames.JOIN, params]]);
  expect(join()).toBe(false);
  expect(navigate).toHaveBeenLastCalledWith(RouteNames.PROMOTIONS, params);
  store.dispatch(accountActions.logout());
  expect(join()).toBe(true);
});
