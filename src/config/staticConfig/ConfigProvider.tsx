/*
 * Fetches the configuration of the session's region and hands it to the tree below through
 * context. The effect runs again when the region, the flag, the storage or the operation changes,
 * after its cleanup has retired the request before.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { ConfigContext } from './ConfigContext';
import { CONFIG_STORAGE_KEY } from './configStorageKey';
import type { ConfigContextValue, StaticConfig } from './staticConfigTypes';

const NOTHING_READ: ConfigContextValue = { config: {} };

/** Reads the region's static configuration. A failed request leaves what was read before. */
export function ConfigProvider({ children }: { children: ReactNode }) {
  const { methods, storage } = useDependencies();
  const region = useSelector(getSportsbookRegion);
  const isEnabled = useFeatureFlag(Flag.ZEP_ENABLE_CONFIG);
  const { getStaticConfig } = methods.CONFIG;
  const [value, setValue] = useState(NOTHING_READ);

  useEffect(() => {
    if (!isEnabled || !region) return undefined;
    const { promise, cancelToken } = getStaticConfig.fetch(region, storage.getItem(CONFIG_STORAGE_KEY));
    // Cancelling may come too late for a promise that has already resolved, so this flag keeps an
    // answer for a former region out of the state.
    let isCurrent = true;
    promise.then(
      (document) => isCurrent && setValue({ config: isFilled(document) ? { static: document } : {} }),
      () => undefined,
    );
    return () => {
      isCurrent = false;
      cancelToken.cancel();
    };
  }, [region, isEnabled, storage, getStaticConfig]);

  // Turning the flag off hides the value at once, though the state still holds it.
  return <ConfigContext value={isEnabled ? value : NOTHING_READ}>{children}</ConfigContext>;
}

/**
 * Both undefined and `{}` count as nothing written, which leaves `static` absent.
 */
const isFilled = (document: StaticConfig | undefined) => Boolean(document) && Object.keys(document ?? {}).length > 0;
