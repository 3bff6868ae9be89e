import { configureStore } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { deeplinkReducer } from '#/navigation/launchLink/deeplinkSlice';
import { useOpenedLinks } from './useOpenedLinks';

const none = {};
const link = 'https://sportsbook.quorvel.example/live';

function createContainer(region: string) {
  const extra = { router: { internalNavigationForUrl: () => null } };
  const store = configureStore({
    reducer: { deeplink: deeplinkReducer },
    middleware: (getDefault) => getDefault({ thunk: { extraArgument: extra } }),
  });
  return { region, store } as unknown as Dependencies;
}

test('a link that comes while the app has no region, or is about to lose it, is followed in the next one', async () => {
  const { rerender } = await renderHook(
    ({ launch = none, dependencies }: { launch?: { launchUrl?: string }; dependencies?: Dependencies } = {}) =>
      useOpenedLinks(launch, dependencies),
  );
  await rerender({ launch: { launchUrl: link } });
  await rerender({});
  for (const dependencies of [createContainer('NJ'), createContainer('AZ')]) {
    await rerender({ dependencies });
    await expect.poll(() => dependencies.store.getState().deeplink?.raw).toBe(link);
    await rerender({});
  }
});

test('the link that started the app can be opened again', async () => {
  const dependencies = createContainer('NJ');
  const start = { launchUrl: link };
  const { rerender } = await renderHook(({ launch }: { launch: typeof start } = { launch: start }) =>
    useOpenedLinks(launch, dependencies),
  );
  expect(dependencies.store.getState().deeplink).toBeNull();
  await rerender({ launch: { launchUrl: link } });
  await expect.poll(() => dependencies.store.getState().deeplink?.raw).toBe(link);
});
