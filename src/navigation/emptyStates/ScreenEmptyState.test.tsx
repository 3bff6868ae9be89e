import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { appStateActions, ConnectionStatus } from '../model/appStateSlice';
import { MissingScreen } from '../stacks/MissingScreen';
import { ScreenEmptyState } from './ScreenEmptyState';

test('a page that does not exist leads home, and crawlers learn of it', async () => {
  const { screen, navigate } = await renderInApp(<MissingScreen />);
  expect(document.head.querySelector('meta[name="render:status_code"]')?.getAttribute('content')).toBe('404');
  await screen.getByRole('button', { name: 'Go to homepage' }).click();
  expect(navigate.mock.calls[0]?.[0]).toBe(RouteNames.HOME);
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
