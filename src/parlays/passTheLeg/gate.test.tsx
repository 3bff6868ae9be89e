import { NavigationRouteContext } from '@react-navigation/native';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import type { FlagValues } from '#/config/flags/flagTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { EnvironmentFlag, HostType } from '#/config/environment/hostTypes';
import { RouteNames } from '#/config/routes/routeNames';
import { settledRequest } from '#/services/http/requests';
import { renderInApp } from '#/testing/renderInApp';
import { useGetSharedBetSummaryFromRouteParams } from './groupBuild/useGetSharedBetSummaryFromRouteParams';
import { PassTheLegGateKeeping } from './PassTheLegGateKeeping';
import PassTheLegHoldingScreen from './sharing/PassTheLegHoldingScreen';

const start = rootReducer(undefined, { type: 'start' });
const stateOf = (loginStatus: RootState['account']['loginStatus'], country: RootState['session']['country']) => ({
  account: { ...start.account, loginStatus },
  session: { ...start.session, country },
});

test.each([
  ['Pass the Leg isn’t available right now', 'LOGGED_OUT', 'CA', false, undefined],
  ['Pass the Leg isn’t available in Canada', 'LOGGED_OUT', 'CA', true, undefined],
  ['Log in to build bets with friends', 'LOGGED_OUT', 'US', true, undefined],
  ['loading', 'LOGGING_IN', 'US', true, undefined],
  ['loading', 'LOGGED_IN', 'US', true, { betLoading: true }],
  ['We couldn’t find this group build', 'LOGGED_IN', 'US', true, { betLoading: false, betExists: false }],
  ['legs', 'LOGGED_IN', 'US', true, { betLoading: false, betExists: true }],
  ['legs', 'LOGGED_IN', 'US', true, undefined],
] as const)('%s', async (text, loginStatus, country, PLIM_PASS_THE_LEG, status) => {
  const featureFlags = createTestFlags({ PLIM_PASS_THE_LEG } as FlagValues);
  const { screen } = await renderInApp(
    <PassTheLegGateKeeping Loading={<p>loading</p>} sharedBetExistsStatus={status}>
      <p>legs</p>
    </PassTheLegGateKeeping>,
    { state: stateOf(loginStatus, country), dependencies: { featureFlags } },
  );
  await expect.element(screen.getByText(text)).toBeVisible();
});

const Status = () => <p>exists: {String(useGetSharedBetSummaryFromRouteParams().betExists)}</p>;

test.each([
  ['its summary', { id: '12' }, true],
  ['nothing', '', false],
])('a link leads to a group build of which the service knows %s', async (_what, summary, exists) => {
  const route = { key: 'build', name: RouteNames.PASS_THE_LEG, params: { collabBetSlipId: '12' } };
  const methods = { [HostType.SBS]: { getSharedBetSummary: { fetch: () => settledRequest(summary) } } };
  const { screen } = await renderInApp(
    <NavigationRouteContext value={route as never}>
      <Status />
    </NavigationRouteContext>,
    { state: stateOf('LOGGED_IN', 'US'), dependencies: { featureFlags: createTestFlags(), methods } },
  );
  await expect.element(screen.getByText(`exists: ${exists}`)).toBeVisible();
});

test.each([
  ['https%3A%2F%2Fapp.quorvel.example%2Fg%3Fid%3D1', 'https://app.quorvel.example/g?id=1'],
  ['https%3A%2F%2Fevil.example', undefined],
  ['javascript:alert(1)', undefined],
  ['%E0%A4%A', undefined],
  [undefined, undefined],
])('the page before the app leads to "%s" only where that is the maker’s', async (deepLinkUrl, href) => {
  const featureFlags = createTestFlags({ PLIM_PASS_THE_LEG_HOLDING: true } as FlagValues);
  const route = { key: 'holding', name: RouteNames.PASS_THE_LEG_HOLDING, params: { deepLinkUrl } };
  const { screen, navigate } = await renderInApp(
    <NavigationRouteContext value={route as never}>
      <PassTheLegHoldingScreen />
    </NavigationRouteContext>,
    { dependencies: { featureFlags, runtimeEnv: { target: EnvironmentFlag.PROD } } },
  );
  if (!href) return expect.poll(() => navigate.mock.lastCall?.[0]).toBe(RouteNames.HOME);
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await screen.getByRole('link').click();
  expect(openURL).toHaveBeenCalledWith(href);
  expect(navigate).not.toHaveBeenCalled();
});
