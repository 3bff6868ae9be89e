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
  let page = {} as RouterState;
  const router = { navigate, getState: () => page } as unknown as InnerRouter;
  const guard = joinGuard?.(router, { store, router: { router } } as unknown as Dependencies);
  const params = { promoCode: 'WELCOME' };
  const join = () => guard?.({ name: RouteNames.JOIN, params } as unknown as RouterState, undefined, () => undefined);

  expect(join()).toBe(false);
  // They look elsewhere and follow the link once more.
  page = {} as RouterState;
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
