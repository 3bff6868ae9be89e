/*
 * Turns navigation changes into a sequence of monitored views with at most one open at a time.
 * `trackViews` reports the present screen at once, compares again at every state change, and
 * closes the open view when its returned function is called.
 */
import type { RealUserMonitoring } from '#/shell/vendors/realUserMonitoring';

interface ContainerRoute {
  key: string;
  name: string;
  params?: object;
}

/** What monitoring needs of the navigation container. */
export interface NavigationContainer {
  getCurrentRoute(): ContainerRoute | undefined;
  addListener(event: 'state', listener: () => void): () => void;
}

type ViewMonitoring = Pick<RealUserMonitoring, 'startView' | 'stopView'>;

/**
 * A route 'Event' with the tab 'stats' becomes 'Event - stats'.
 */
export function getViewName({ name, params }: ContainerRoute): string {
  const tab = (params as { tab?: string } | undefined)?.tab;
  return tab ? `${name} - ${tab}` : name;
}

/** Tells monitoring which screen is shown, from now on. Returns the function that ends it. */
export function trackViews(container: NavigationContainer, monitoring: ViewMonitoring): () => void {
  let shown: { key: string; name: string } | undefined;

  const update = () => {
    const route = container.getCurrentRoute();
    const name = route && getViewName(route);
    // The name is compared as well as the key, because a change of tab can keep the route's key.
    if (route?.key === shown?.key && name === shown?.name) return;
    if (shown) monitoring.stopView(shown.key);
    shown = route && name ? { key: route.key, name } : undefined;
    if (shown) monitoring.startView(shown.key, shown.name, {});
  };

  update();
  const stopListening = container.addListener('state', update);
  return () => {
    stopListening();
    if (shown) monitoring.stopView(shown.key);
  };
}
