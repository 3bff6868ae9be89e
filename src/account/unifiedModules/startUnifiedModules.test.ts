/*
 * Runs the start code against partial containers and fake native modules, then looks at its
 * effects in shared places: the core IoC, the plugin registry and the spies. Both tests share the
 * module state of startUnifiedModules, so the second begins with the first one's last container as
 * the former. The registry has to hold just the newest blocklist plugin for the second test's
 * lookup to reach the right router.
 */
import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { createTestFlags } from '#/config/flags/testFlags';
import { externalUrlBlockListWithPlaystore } from '#/config/urls/externalUrlBlockList';
import { CorePx } from '#/services/botDefence/corePx';
import { type CoreConfig, Keys } from '#/shell/coreModules/CoreConfig';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { CoreWebViewPluginRegistry } from '#/shell/coreModules/CoreWebViewPluginRegistry';
import { startUnifiedModules } from './startUnifiedModules';

// A page's own; here is none.
vi.mock('#/services/botDefence/pageBotDefence', () => ({ pageBotDefence: undefined, startPageBotDefence: () => {} }));

/**
 * Fills in only a part of Dependencies, hence the cast through unknown. Each call makes fresh
 * spies, so calls on the former container can be told from calls on the new one.
 */
function createContainer(region: string, ids = {}) {
  return {
    region,
    config: { runtimeConfig: ids, version: { appVersion: '2.0', buildVersion: '1' } },
    runtimeEnv: { target: 'PROD' },
    featureFlags: createTestFlags({ SBK_COREWEBVIEW_PLAYSTORE_BLOCK_URL: true, FERNOS_ENABLE_RG_UM: true }),
    analytics: { log: vi.fn() },
    router: {
      goBackWithinSite: vi.fn(),
      // Null means that the app has no route, which sends a blocked address to the external
      // opener.
      internalNavigationForUrl: () => null,
      router: { navigate: vi.fn(), getState: () => undefined },
    },
    store: { getState: () => ({ appState: { currentProduct: 'SB' } }) },
    accountManager: { pauseSession: vi.fn() },
    geolocationManager: { endSession: vi.fn() },
  } as unknown as Dependencies;
}

test('a new region takes the core modules over from the former one; a module that fails holds up no other', async () => {
  const setDeviceId = vi.fn(async () => undefined);
  // Two of these native calls reject on purpose; the expectations below hold only if the start
  // carries on past them.
  Object.assign(NativeModules, {
    UMInitializer: { startUMs: vi.fn(async () => Promise.reject(new Error('no'))) },
    ResponsibleGaming: { initialize: async () => Promise.reject(new Error('no')) },
    AmplitudeUMModule: { setDeviceId, setSessionId: async () => undefined },
  });
  const removers: (() => void)[] = [];
  // Hands out a separate remover for each subscription, collected in order, so their calls show
  // which start's listener was taken off.
  vi.spyOn(CorePx, 'addEventListener').mockImplementation(() => {
    const remove = vi.fn();
    removers.push(remove);
    return remove;
  });

  const first = createContainer('NJ', { amplitudeDeviceId: 'device' });
  await startUnifiedModules(first);
  // The first container has a device id but no session id, and nothing is sent; the second has
  // both.
  expect(setDeviceId).not.toHaveBeenCalled();
  const startCasino = vi.fn();
  const products = { CASINO: { isLiveRegion: true } };
  const second = createContainer('PA', { amplitudeDeviceId: 'device', amplitudeSessionId: 'session' });
  await startUnifiedModules(second, products, startCasino);

  expect(setDeviceId).toHaveBeenCalledExactlyOnceWith('device');
  expect(startCasino).toHaveBeenCalledExactlyOnceWith(products, second.featureFlags);
  // One listener for each start: the former's was removed once, the current one's not at all.
  expect(removers.map((remove) => vi.mocked(remove).mock.calls.length)).toEqual([1, 0]);
  expect(first.accountManager.pauseSession).toHaveBeenCalledOnce();
  expect(second.accountManager.pauseSession).not.toHaveBeenCalled();
  const shared = CoreIoC.resolve<typeof CoreConfig>(Keys.ICoreConfig);
  // The product code SB and the region PA come out as sportsbook and pa in the shared
  // configuration.
  expect(await shared?.config()).toMatchObject({ appDomain: { product: 'sportsbook', region: 'pa' } });
  // Two starts, yet a single plugin under this id.
  const blocklists = CoreWebViewPluginRegistry.getAll().filter(({ id }) => id === 'sportsbook/blocklist-plugin');
  expect(blocklists).toEqual([expect.objectContaining({ urlBlockList: externalUrlBlockListWithPlaystore })]);
});

test('an address that a core page may not load closes the app’s modal or opens outside the page', async () => {
  const container = createContainer('NJ');
  await startUnifiedModules(container);
  const plugin = CoreWebViewPluginRegistry.getAll().find(({ id }) => id === 'sportsbook/blocklist-plugin');
  const onUrlBlocked = plugin?.onUrlBlocked as (view: unknown, url: string) => void;
  onUrlBlocked(undefined, 'quorvel-webview://close');
  expect(container.router.goBackWithinSite).toHaveBeenCalledOnce();
  // Replacing the method after the start works because the handler looks it up on the router
  // object for each address.
  container.router.internalNavigationForUrl = () => ({ name: 'TERMS', params: { id: 1 }, path: '' });
  onUrlBlocked(undefined, 'https://quorvel.example/terms');
  // This address would get the same route, so the single navigate call shows that it isn't on the
  // block list.
  onUrlBlocked(undefined, 'https://quorvel.example/deposit');
  expect(container.router.router.navigate).toHaveBeenCalledExactlyOnceWith('TERMS', { id: 1 });
});
