/*
 * Renders the sheet under a hand-made route and checks that a logout closes exactly that screen.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import ShareBetScreen from './ShareBetScreen';

test('the sheet that shares a bet goes with the session of its customer', async () => {
  const router = { closeScreen: vi.fn() };
  // The key comes back at the end as the argument of closeScreen, which ties the closing to this
  // route.
  const route = { key: 'share-1', name: RouteNames.SHARE_BET, params: { shareUrl: 'https://share.example/1' } };
  const { screen, store } = await renderInApp(
    <NavigationRouteContext value={route as never}>
      <ShareBetScreen />
    </NavigationRouteContext>,
    { dependencies: { router } },
  );
  await expect.element(screen.getByText('Copy link')).toBeVisible();
  // Rules out a close on opening, which would satisfy the last expectation without any logout.
  expect(router.closeScreen).not.toHaveBeenCalled();
  store.dispatch(accountActions.logout());
  await expect.poll(() => router.closeScreen.mock.calls).toEqual([['share-1']]);
});
