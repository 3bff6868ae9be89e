import { Linking } from 'react-native';
import type { EventPayload } from '#/analytics/analyticsTypes';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { VELMORA_ANALYTICS, VELMORA_EXTERNAL_LINK, VELMORA_VAULT } from './velmoraMessages';

async function openOutside(url: string) {
  // What follows the path may be the customer's own.
  const [page] = url.split(/[?#]/, 1);
  try {
    const isOpen = (await Linking.canOpenURL(url)) && (await openExternalUrl(url));
    if (!isOpen) console.warn(`Cannot open external URL from Velmora: ${page}`);
  } catch (error) {
    console.warn(`Unable to open external URL from Velmora: ${page}`, error);
  }
}

/** What the page says is a record, or the text of one; nothing if it is neither. */
function readPayload(payload: unknown): Partial<Record<string, unknown>> | undefined {
  try {
    const value: unknown = typeof payload === 'string' ? JSON.parse(payload) : payload;
    return typeof value === 'object' && value !== null ? { ...value } : undefined;
  } catch {
    return undefined;
  }
}

/** Does what the loyalty programme's page asks for. Whoever uses the page is at work in the app: the session stays. */
export function useVelmoraWebViewMessageHandler() {
  const { analytics, accountManager } = useDependencies();
  return (topic: unknown, method: unknown, payload: unknown) => {
    if (method !== VELMORA_VAULT) return;
    accountManager.extendSession();
    const said = readPayload(payload);
    if (!said) return;
    if (topic === VELMORA_ANALYTICS && 'event' in said && 'data' in said) {
      analytics.log(said.event as EventName, said.data as EventPayload);
    }
    if (topic === VELMORA_EXTERNAL_LINK && typeof said.url === 'string') void openOutside(said.url);
  };
}
