import { useLayoutEffect } from 'react';
import { expect, test } from 'vitest';
import { type LaunchedDeeplink, launchDeeplinkThunk } from '#/navigation/launchLink/deeplinkSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { renderInApp } from '#/testing/renderInApp';
import { DeepLinkHandler } from './DeepLinkHandler';

const open = (route: string) =>
  launchDeeplinkThunk.fulfilled(
    { route, params: {}, raw: route, path: route } satisfies LaunchedDeeplink,
    '',
    undefined,
  );

/** Opens another link in the moment between the drawing with the first one and its effects. */
function QuickCustomer() {
  const dispatch = useStoreDispatch();
  const route = useStateSelector((state) => state.deeplink?.route);
  useLayoutEffect(() => {
    if (route === 'FIRST') dispatch(open('SECOND'));
  }, [route, dispatch]);
  return null;
}

test('a link that comes right after another one is followed', async () => {
  const { store, navigate } = await renderInApp(
    <>
      <QuickCustomer />
      <DeepLinkHandler />
    </>,
    { dependencies: { deepLinkManager: { handleLink: async () => false } } },
  );
  store.dispatch(open('FIRST'));
  await expect.poll(() => navigate.mock.lastCall).toEqual(['SECOND', {}, { toOwnTab: true }]);
  expect(store.getState().deeplink).toBeNull();
});
