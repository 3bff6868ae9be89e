import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { triggerPersonalizationThunk } from './triggerPersonalizationThunk';

test('the home page doesn’t wait for ever to learn what a customer likes', async () => {
  vi.useFakeTimers();
  let state = rootReducer(undefined, { type: 'start' });
  const fetch = () => ({ promise: new Promise(() => {}), cancelToken: axios.CancelToken.source() });
  const dependencies = { methods: { [HostType.GATEWAY_BASE_URL]: { getPersonalizationKeys: { fetch } } } };
  const dispatch = (action: { type: string }) => void (state = rootReducer(state, action));
  void triggerPersonalizationThunk()(dispatch as never, () => state, dependencies as never);
  expect(state.personalization.hasFetchedKeysForSession).toBe(false);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(state.personalization.hasFetchedKeysForSession).toBe(true);
  vi.useRealTimers();
});
