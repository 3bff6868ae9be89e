/*
 * Brings up the shared core modules in a fixed order: contracts, configuration, the shell's own
 * start, bot defence, web view plugins, responsible gaming, analytics ids and last the casino. The
 * steps share one try block, so an error that reaches it skips the remaining ones, is logged and
 * still yields a handle. That handle removes the `CorePx` listener; the other registrations stay
 * in place. The shell's start runs alongside and is not waited for.
 */
import type { Dependencies } from '#/app/dependencies';
import { Flag } from '#/config/flags/flag';
import { externalUrlBlockList, externalUrlBlockListWithPlaystore } from '#/config/urls/externalUrlBlockList';
import { CorePx, registerCorePx } from '#/services/botDefence/corePx';
import { startPageBotDefence } from '#/services/botDefence/pageBotDefence';
import { getCorePxEventListeners } from '#/services/botDefence/pxEvents';
import { CoreConfig } from '#/shell/coreModules/CoreConfig';
import { registerCoreEvents } from '#/shell/coreModules/coreEvents';
import { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { CoreWebViewPluginRegistry } from '#/shell/coreModules/CoreWebViewPluginRegistry';
import { responsibleGaming } from '#/shell/coreModules/responsibleGaming';
import { umInitializer } from '#/shell/coreModules/umInitializer';
import { Account, Keys } from '../bridge/account';
import { WebViewCookieName } from '../webViews/view/webViewCookieName';
import { AmplitudeUM } from './amplitudeUM';
import { getCoreConfig } from './getCoreConfig';
import { routeHandler } from './routeHandler';

/** Of each product, whether it is open in the region. */
export type RegionProducts = Readonly<Partial<Record<string, { isLiveRegion?: boolean }>>>;

export interface UnifiedModulesHandle {
  /** Before the next start: otherwise the events of the shell are reported twice. */
  cancel(): void;
}

/** Starts the casino's half of the modules where the region has a casino. */
export type CasinoStart = (products: RegionProducts | undefined, featureFlags: Dependencies['featureFlags']) => void;

type Container = Pick<Dependencies, 'config' | 'runtimeEnv' | 'featureFlags' | 'analytics' | 'router'>;

/** The contracts by which the core modules reach the script's side. The first to register stays. */
function registerContracts() {
  if (!CoreIoC.resolve(Keys.IAccount)) CoreIoC.register(Keys.IAccount, Account);
  registerCoreEvents();
  registerCorePx();
}

function registerWebViewPlugins(featureFlags: Container['featureFlags'], router: Container['router']) {
  // The chosen list goes both to the plugin and to the handler of blocked addresses, so the two
  // work from the same entries.
  const urlBlockList = featureFlags.get(Flag.SBK_COREWEBVIEW_PLAYSTORE_BLOCK_URL)
    ? externalUrlBlockListWithPlaystore
    : externalUrlBlockList;
  CoreWebViewPluginRegistry.add({
    id: 'sportsbook/blocklist-plugin',
    urlBlockList,
    onUrlBlocked: routeHandler(router, urlBlockList),
  });
  CoreWebViewPluginRegistry.add({
    id: 'sportsbook/cookies',
    cookies: [{ name: WebViewCookieName.CasinoSalesForceChat, value: 'true' }],
  });
}

/** Starts the modules that the shell shares with the maker's other apps. Never rejects: the sportsbook runs without. */
export async function initializeUnifiedModules(
  config: Container['config'],
  launchRegion: string,
  regionProducts: RegionProducts | undefined,
  runtimeEnv: Container['runtimeEnv'],
  featureFlags: Container['featureFlags'],
  analytics: Container['analytics'],
  router: Container['router'],
  startCasino?: CasinoStart,
): Promise<UnifiedModulesHandle> {
  // Declared outside the try block so that the handle returned after a failure can still remove a
  // listener that was added before it.
  let removeListener: (() => void) | undefined;
  try {
    registerContracts();
    // Set ahead of `startUMs`, so the configuration is in place when the modules begin to start.
    CoreConfig.setConfig(getCoreConfig({ config, launchRegion, runtimeEnv }));
    // Since this promise isn't awaited, the catch below would not see its rejection; it needs a
    // handler of its own. Where there is no initializer the whole chain is skipped.
    umInitializer()
      ?.startUMs({})
      .catch(() => console.error('The shell could not start its core modules'));
    startPageBotDefence();
    removeListener = CorePx.addEventListener(getCorePxEventListeners(analytics));
    registerWebViewPlugins(featureFlags, router);
    // This one is awaited: a rejection leads to the catch, and then neither the analytics ids nor
    // the casino follow.
    if (featureFlags.get(Flag.FERNOS_ENABLE_RG_UM)) await responsibleGaming()?.initialize();
    const { amplitudeDeviceId, amplitudeSessionId } = config.runtimeConfig;
    // The ids count as a pair; if one is missing, neither is passed on.
    if (amplitudeDeviceId && amplitudeSessionId) {
      // `allSettled` keeps a rejected id from stopping the other one or the casino's start; the
      // outcomes are not looked at.
      await Promise.allSettled([
        AmplitudeUM.setDeviceId(amplitudeDeviceId),
        AmplitudeUM.setSessionId(amplitudeSessionId),
      ]);
    }
    startCasino?.(regionProducts, featureFlags);
    return { cancel: removeListener };
  } catch (error) {
    console.error('The core modules did not start:', error instanceof Error ? error.message : '');
    // After a failure before the listener was added there is nothing to remove, and cancelling
    // does nothing.
    return { cancel: () => removeListener?.() };
  }
}
