import type { Dependencies } from '#/app/dependencies';
import { Account } from '../bridge/account';
import { Wallet } from '../wallets/wallet';
import {
  type CasinoStart,
  initializeUnifiedModules,
  type RegionProducts,
  type UnifiedModulesHandle,
} from './initializeUnifiedModules';
import { ModalPresenter } from './modalPresenter';

const steps = [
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
let formerStart: Promise<UnifiedModulesHandle> | undefined;

/** For each new container: the core modules leave the former one and serve this one. Nobody has to wait for them. */
export async function startUnifiedModules(
  { config, region, runtimeEnv, featureFlags, analytics, router }: Dependencies,
  regionProducts?: RegionProducts,
  startCasino?: CasinoStart,
): Promise<void> {
  areContractsStarted ??= startContracts();
  const former = formerStart;
  formerStart = (async () => {
    (await former)?.cancel();
    return initializeUnifiedModules(
      config,
      region,
      regionProducts,
      runtimeEnv,
      featureFlags,
      analytics,
      router,
      startCasino,
    );
  })();
  await formerStart;
}
