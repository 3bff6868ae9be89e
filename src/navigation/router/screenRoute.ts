import { useRoute } from '@react-navigation/native';
import type { RouteParams } from './routerTypes';

/** The key of the screen's own route instance: two open events are two keys. */
export function useScreenRouteKey(prefix?: string): string {
  const { key } = useRoute();
  return prefix ? `${prefix}-${key}` : key;
}

/** The params of the screen's own route, whichever route is current. */
export function useScreenRouteParams<Params extends object = RouteParams>(): Params {
  return (useRoute().params ?? {}) as Params;
}
