import { platformName } from '../bridge/platformName';
import type { OtherTabs } from './otherTabs';

function createOtherTabs(channel: BroadcastChannel): OtherTabs {
  return {
    tell: (news) => channel.postMessage(news),
    hear(news, listener) {
      const receive = ({ data }: MessageEvent) => data === news && listener();
      channel.addEventListener('message', receive);
      return () => channel.removeEventListener('message', receive);
    },
    followStore(known, listener) {
      globalThis.addEventListener('storage', ({ key, newValue, storageArea }) => {
        if (key !== null && storageArea === localStorage) listener(key, newValue ?? undefined);
      });
      // A page that waits behind another site for its customer to come “back” hears nothing: a bet that they have placed
      // meanwhile would lie on its betslip still.
      globalThis.addEventListener('pageshow', ({ persisted }) => {
        if (!persisted) return;
        for (const key of new Set([...known.keys(), ...Object.keys(localStorage)])) {
          const value = localStorage.getItem(key);
          if (value !== (known.get(key) ?? null)) listener(key, value ?? undefined);
        }
      });
    },
  };
}

/** An old browser has none, and one that lets the site store nothing may refuse it. */
function openChannel() {
  try {
    return new BroadcastChannel('sportsbook');
  } catch {
    return undefined;
  }
}

/** The phone in the browser is an app. */
const channel = platformName === 'web' && 'document' in globalThis ? openChannel() : undefined;
export const otherTabs: OtherTabs | undefined = channel && createOtherTabs(channel);
