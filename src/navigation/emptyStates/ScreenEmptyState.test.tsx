import { expect, test, vi } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { appStateActions, ConnectionStatus } from '../model/appStateSlice';
import { MissingScreen } from '../stacks/MissingScreen';
import { PageNotFound } from './PageNotFound';
import { ScreenEmptyState } from './ScreenEmptyState';

test('a page that does not exist leads home, and crawlers learn of it', async () => {
  const { screen, navigate } = await renderInApp(<PageNotFound />);
  expect(document.head.querySelector('meta[name="render:status_code"]')?.getAttribute('content')).toBe('404');
  await screen.getByRole('button', { name: 'Go to homepage' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe(RouteNames.HOME);
});

test('a page that has no screen yet leads back: its header may be missing, too', async () => {
  const goBackWithinSite = vi.fn();
  const { screen } = await renderInApp(<MissingScreen />, { dependencies: { router: { goBackWithinSite } } });
  await screen.getByRole('button', { name: 'Go back' }).click();
  expect(goBackWithinSite).toHaveBeenCalledOnce();
});

test('without a connection nothing else shows', async () => {
  const { screen, store } = await renderInApp(<ScreenEmptyState buttonCopy="account.login" />);
  await expect.element(screen.getByText('No open events')).toBeVisible();
  expect(screen.getByRole('button').query()).toBeNull();
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.OFFLINE));
  await expect.element(screen.getByText('Youʼre offline')).toBeVisible();
  expect(screen.getByText('No open events').query()).toBeNull();
  store.dispatch(appStateActions.updateNetworkStatus(ConnectionStatus.ONLINE));
  await expect.element(screen.getByText('No open events')).toBeVisible();
});
