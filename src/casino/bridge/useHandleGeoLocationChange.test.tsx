import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { geolocationActions } from '#/account/model/geolocationSlice';
import { renderInApp } from '#/testing/renderInApp';
import type { BridgeAction } from './bridgeTypes';
import { useHandleGeoLocationChange } from './useHandleGeoLocationChange';

test('a log-in that the casino has asked for is over with the first location token, and only once', async () => {
  const told: BridgeAction[] = [];
  let expectLogin = () => {};
  function View() {
    const { setLoginFlowTriggered } = useHandleGeoLocationChange((action) => void told.push(action));
    expectLogin = setLoginFlowTriggered;
    return null;
  }
  const { store } = await renderInApp(<View />);
  const pass = (jwt: string) => store.dispatch(geolocationActions.locationPassed({ product: 'CASINO', jwt }));
  const types = () => told.map(({ type }) => type.replace('CASINO_', ''));

  expectLogin();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', sessionId: 'one', created: null }));
  await vi.waitFor(() => expect(types()).toEqual(['GEOLOCATION_TOKEN_UPDATED', 'GEOLOCATION_TOKEN_UPDATED']));
  pass('first');
  await vi.waitFor(() => expect(types().at(-1)).toBe('LOGIN_FLOW_COMPLETE'));
  expect(told.at(-1)?.payload).toMatchObject({
    geolocationData: { geoToken: 'first' },
    authToken: 'token',
    loginToken: '',
    sessionId: 'one',
    createdDate: 0,
  });
  pass('second');
  await vi.waitFor(() => expect(types().slice(3)).toEqual(['GEOLOCATION_TOKEN_UPDATED']));
});
