/*
 * Loads the static configuration for the customer's region and offers it through ConfigContext.
 * The region is the key of the request: useRequestFor calls start for it, and onSuccess replaces
 * the whole context value, so documents of two regions are never merged. A missing document is
 * turned into a success with nothing in it, while other errors go on as failures.
 */
import { type ReactNode, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { ConfigContext } from '#/config/staticConfig/ConfigContext';
import { CONFIG_STORAGE_KEY } from '#/config/staticConfig/configStorageKey';
import type { ConfigContextValue, StaticConfig } from '#/config/staticConfig/staticConfigTypes';
import { isNotFound } from '#/services/http/answers';
import { useRequestFor } from '#/services/http/hooks/useRequestFor';
import { useStateSelector } from '#/store/useStateSelector';

const NOTHING_READ: ConfigContextValue = { config: {} };

/**
 * Reads the region's static configuration, which also words the fees that the customer pays: asked for until it comes.
 * What was read before stays meanwhile.
 */
export function ConfigProvider({ children }: { children: ReactNode }) {
  const { methods, storage } = useDependencies();
  const region = useStateSelector(getSportsbookRegion) ?? '';
  const isEnabled = useFeatureFlag(Flag.ZEP_ENABLE_CONFIG);
  const [value, setValue] = useState(NOTHING_READ);

  useRequestFor(isEnabled ? region : undefined, {
    start() {
      // The spread keeps the cancel token of the original request; only the promise is swapped for
      // one in which a 404 resolves to undefined.
      const request = methods.CONFIG.getStaticConfig.fetch(region, storage.getItem(CONFIG_STORAGE_KEY));
      return { ...request, promise: request.promise.catch(readMissingDocument) };
    },
    onSuccess: (document) => setValue({ config: isFilled(document) ? { static: document } : {} }),
  });

  // Switching the flag off hides a document that was read earlier, though the state still holds
  // it.
  return <ConfigContext value={isEnabled ? value : NOTHING_READ}>{children}</ConfigContext>;
}

/** Operations may have written nothing for a region. */
function readMissingDocument(error: unknown): undefined {
  // Returning without a value makes a 404 count as an answer, which ends the asking; rethrowing
  // keeps other errors open to a retry.
  if (!isNotFound(error)) throw error;
}

const isFilled = (document: StaticConfig | undefined) => Boolean(document) && Object.keys(document ?? {}).length > 0;
