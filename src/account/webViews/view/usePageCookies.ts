import { useEffect, useState } from 'react';
import { parseAddress } from '#/config/urls/parseAddress';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useNativeCookies } from './useNativeCookies';

/**
 * Puts the app's cookies where the device's web views find them, for the host of a trusted page and no other. False
 * until it is done for the first time.
 */
export function usePageCookies(address: string, isTrusted: boolean): boolean {
  const { cookies } = useDependencies();
  const { allCookies } = useNativeCookies();
  const [isReady, setReady] = useState(false);

  useEffect(() => {
    const { protocol, host, hostname } = parseAddress(address) ?? {};
    if (isTrusted && hostname) {
      for (const [name, value] of Object.entries(allCookies)) {
        if (value !== undefined) cookies.set(`${protocol}//${host}`, name, value, hostname, '/');
      }
    }
    // The page must not load before: it reads the cookies when it does.
    // oxlint-disable-next-line react/set-state-in-effect
    setReady(true);
  }, [cookies, allCookies, address, isTrusted]);

  return isReady;
}
