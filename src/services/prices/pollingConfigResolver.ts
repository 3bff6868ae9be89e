import { isLoggedOut } from '#/config/session/sessionSelectors';
import { CONFIG_STORAGE_KEY } from '#/config/staticConfig/configStorageKey';
import { Flag } from '#/config/flags/flag';
import type { FeatureFlags } from '#/config/flags/flagTypes';
import type { AppStorage } from '#/config/storage/storageTypes';
import type { HostType } from '#/config/environment/hostTypes';
import type { AppStore } from '#/store/storeTypes';
import type { PollingConfigOperation } from '../configuration/configurationMethods';

export interface PollingConfig {
  refreshTimeInMs: number;
  /** Of the items in one request. */
  batchSize: number;
}

export type PollingConfigResolver = (role: HostType, method: string, defaults: PollingConfig) => PollingConfig;

interface MethodSettings {
  refreshTimeInMs?: { loggedOut?: number };
}
/** By role and method. The file knows more environments, of which this one holds for all. */
type ParsedPollingConfig = Map<string, Map<string, MethodSettings | undefined>>;

/** A role or a method that the file leaves empty never gets here: the callers' own intervals hold for it. */
function parsePollingConfig(document: unknown): ParsedPollingConfig {
  const roles = Object.entries((document ?? {}) as Record<string, Record<string, { prod?: MethodSettings }>>);
  return new Map(
    roles.map(([role, methods]) => [
      role,
      new Map(Object.entries(methods).map(([method, environments]) => [method, environments.prod])),
    ]),
  );
}

/** There is one timer, of the newest resolver: a former container would live on with its own. */
let reloadTimer: ReturnType<typeof setTimeout> | undefined;
let newestLoad: (() => Promise<void>) | undefined;

/** The caller's own interval holds, unless the remote file gives logged-out customers another one. */
export function getPollingConfigResolver(
  operation: PollingConfigOperation,
  getStore: () => Pick<AppStore, 'getState'> | undefined,
  storage: AppStorage,
  featureFlags: Pick<FeatureFlags, 'get'>,
  configName: string,
): PollingConfigResolver {
  let config: ParsedPollingConfig = new Map();

  async function load() {
    try {
      const request = operation.fetch(configName, storage.getItem(CONFIG_STORAGE_KEY));
      config = parsePollingConfig(await request.promise);
    } catch {
      config = new Map();
    }
    if (newestLoad === load && featureFlags.get(Flag.FERNOS_REFETCH_POLLING_CONFIG_SERVICE)) {
      reloadTimer = setTimeout(() => void load(), operation.getPollingConfig().refreshTimeInMs);
    }
  }
  clearTimeout(reloadTimer);
  newestLoad = load;
  void load();

  return (role, method, { refreshTimeInMs, batchSize }) => {
    const state = getStore()?.getState();
    const { loggedOut = 0 } = config.get(role)?.get(method)?.refreshTimeInMs ?? {};
    // Seconds written for milliseconds would have each visitor ask without a pause.
    const isFileMeant = state && isLoggedOut(state) && loggedOut >= 1_000;
    return { refreshTimeInMs: isFileMeant ? loggedOut : refreshTimeInMs, batchSize };
  };
}
