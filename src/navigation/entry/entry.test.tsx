import '#/shell/testAndroidShell';
import { expect, test, vi } from 'vitest';
import { EnvironmentFlag } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { renderInApp } from '#/testing/renderInApp';
import { appStateActions } from '../model/appStateSlice';
import { JoinNowBanner } from './JoinNowBanner';
import { LoginButton } from './LoginButton';

test('the banner leads to log-in and registration, and says so to analytics', async () => {
  const { screen, navigate, log } = await renderInApp(<JoinNowBanner />);
  await screen.getByRole('link', { name: 'Log in' }).click();
  await screen.getByRole('link', { name: 'Join Quorvel Sportsbook' }).click();
  expect(navigate.mock.calls.map(([route]) => route)).toEqual([RouteNames.LOGIN, RouteNames.JOIN]);
  expect(
    log.mock.calls.map(([, { eventCategory, eventLabel, module }]) => [eventCategory, eventLabel, module]),
  ).toEqual([
    ['navigation', RouteNames.LOGIN, 'header'],
    ['navigation', RouteNames.JOIN, 'header'],
  ]);
});

test('the banner goes with the alert banners, and never comes to a device that someone has logged in on', async () => {
  const { screen, store } = await renderInApp(<JoinNowBanner />);
  await expect.element(screen.getByText('Join now')).toBeVisible();
  store.dispatch(appStateActions.setUIConfig({ hideTabBar: false, hideAlertBanner: true }));
  await expect.element(screen.getByText('Join now')).not.toBeInTheDocument();

  const known = await renderInApp(<JoinNowBanner />, { stored: { registeredUser: 'true' } });
  expect(known.screen.container.textContent).toBe('');
});

test('on the mock server the log-in needs no page', async () => {
  const accountManager = { getSession: vi.fn(async () => undefined) };
  const { screen, navigate } = await renderInApp(<LoginButton text="Log in" />, {
    dependencies: { accountManager, runtimeEnv: { target: EnvironmentFlag.LOCAL_MOCKS } },
  });
  await screen.getByRole('button', { name: 'Mock Log in' }).click();
  expect(accountManager.getSession).toHaveBeenCalledExactlyOnceWith('Normal');
  expect(navigate).not.toHaveBeenCalled();
});
