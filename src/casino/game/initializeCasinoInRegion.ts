import type { Dependencies } from '#/app/dependencies';
import type { CasinoStart } from '#/account/unifiedModules/initializeUnifiedModules';
import { Flag } from '#/config/flags/flag';
import { guardedModule } from '#/shell/bridge/guardedModule';

let isInitialised = false;

/** Prepares the launcher of games that the shell shares with the maker's other apps, once in the life of the process. */
export function initCasinoNativeUM(featureFlags: Dependencies['featureFlags']) {
  if (isInitialised || !featureFlags.get(Flag.USE_CASINO_GAME_UM_LAUNCHER_ANDROID)) return;
  isInitialised = true;
  guardedModule<{ initialize(): Promise<void> }>('CasinoGameUM')?.initialize();
}

/** At the app's start, so that the first game needn't wait. On a new device the region's casino isn't known by then. */
export const initializeCasinoInRegion: CasinoStart = (products, featureFlags) => {
  if (products?.CASINO?.isLiveRegion) initCasinoNativeUM(featureFlags);
};
