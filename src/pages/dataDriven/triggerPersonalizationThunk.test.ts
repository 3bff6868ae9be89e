import axios from 'axios';
import { expect, test, vi } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { DEFAULT_PERSONALIZATION_KEY } from '../model/personalizationSlice';
import { triggerPersonalizationThunk } from './triggerPersonalizationThunk';

test.each([
  ['no answer', new Promise(() => {})],
  ['an empty answer', Promise.resolve({})],
])('after %s to what a customer likes the home page is there for everybody', async (_name, promise) => {
  vi.useFakeTimers();
  let state = rootReducer(undefined, { type: 'start' });
  const fetch = () => ({ promise, cancelToken: axios.CancelToken.source() });
  const dependencies = { methods: { [HostType.GATEWAY_BASE_URL]: { getPersonalizationKeys: { fetch } } } };
  const dispatch = (action: { type: string }) => void (state = rootReducer(state, action));
  void triggerPersonalizationThunk()(dispatch as never, () => state, dependencies as never);
  expect(state.personalization.hasFetchedKeysForSession).toBe(false);
  await vi.advanceTimersByTimeAsync(5_000);
  expect(state.personalization).toMatchObject({
    hasFetchedKeysForSession: true,
    personalizationKeys: DEFAULT_PERSONALIZATION_KEY,
  });
  vi.useRealTimers();
});
