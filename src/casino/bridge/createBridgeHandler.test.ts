import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { createBridgeHandler } from './createBridgeHandler';

test('a casino view gets each action as it is; the developers’ log keeps the credentials to itself', async () => {
  const log = vi.spyOn(console, 'info').mockReturnValue();
  const dispatchToNative = vi.fn();
  Object.assign(NativeModules, { SomeView: { dispatchToNative } });
  const tell = createBridgeHandler('SomeView');
  const action = {
    type: 'LAUNCH',
    payload: { authToken: 'secret', userId: 'ann', geolocationData: { geoToken: 'secret' } },
  };

  createTestFlags();
  tell(action);
  expect(log).not.toHaveBeenCalled();
  createTestFlags({ ENABLE_CASINO_BRIDGE_LOGGING: true });
  tell(action);
  expect(dispatchToNative.mock.calls).toEqual([[action], [action]]);
  const line = String(log.mock.lastCall);
  expect(line).toMatch(/^Bridge Call to SomeView with payload:\n[^]*"userId": "ann"/);
  expect(line).not.toContain('secret');

  createTestFlags();
  dispatchToNative.mockRejectedValue({ code: 'GONE' });
  tell(action);
  await vi.waitFor(() => expect(log).toHaveBeenCalledTimes(2));
  expect(log).toHaveBeenLastCalledWith({
    message: 'Error from NativeModules.SomeView',
    action: 'LAUNCH',
    error: '{"code":"GONE"}',
  });
  expect(() => createBridgeHandler('Missing')(action)).not.toThrow();
});
