import type { Dependencies } from '#/app/dependencies';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { Account } from '../bridge/account';
import { Wallet } from '../wallets/wallet';
import { eventsManager } from './coreEvents/eventsManager';
import {
  type CasinoStart,
  initializeUnifiedModules,
  type RegionProducts,
  type UnifiedModulesHandle,
} from './initializeUnifiedModules';
import { ModalPresenter } from './modalPresenter/modalPresenter';

const steps = [
  () => Account.initialize(),
  () => ModalPresenter.initialize(),
  () => Wallet.initialize(),
  () => Wallet.registerDeepLinks(),
  () => Account.registerDeepLinks(),
];

/** What may happen only once in the life of the process. One module that doesn't start keeps none from starting. */
async function startContracts() {
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      console.error(error instanceof Error ? error.message : 'A core module did not start');
    }
  }
}

let areContractsStarted: Promise<void> | undefined;
let former: { container: Dependencies; start: Promise<UnifiedModulesHandle> } | undefined;

/** Otherwise a session that ends would end for the former container too, with a second dialog and a second report. */
function leave({ accountManager, geolocationManager, store }: Dependencies) {
  accountManager.pauseSession();
  geolocationManager.endSession(getCurrentProduct(store.getState()));
}

async function startModules(
  { config, region, runtimeEnv, featureFlags, analytics, router, store }: Dependencies,
  regionProducts?: RegionProducts,
  startCasino?: CasinoStart,
): Promise<UnifiedModulesHandle> {
  const modules = await initializeUnifiedModules(
    config,
    region,
    regionProducts,
    runtimeEnv,
    featureFlags,
    analytics,
    router,
    startCasino,
  );
  const events = await eventsManager(featureFlags, analytics, store);
  events.subscribe();
  return {
    cancel() {
      modules.cancel();
      events.cancel();
    },
  };
}

/** For each new container: the core modules leave the former one and serve this one. Nobody has to wait for them. */
export async function startUnifiedModules(
  container: Dependencies,
  regionProducts?: RegionProducts,
  startCasino?: CasinoStart,
): Promise<void> {
  areContractsStarted ??= startContracts();
  if (former) leave(former.container);
  const start = Promise.resolve(former?.start).then((modules) => {
    modules?.cancel();
    // Apart from this function: what it gives back would keep all that can be seen from here, the former app with it.
    return startModules(container, regionProducts, startCasino);
  });
  former = { container, start };
  await start;
}
