import { platformName } from '../bridge/platformName';
import type { OtherTabs } from './otherTabs';

function createOtherTabs(): OtherTabs {
  const channel = new BroadcastChannel('sportsbook');
  return {
    tell: (news) => channel.postMessage(news),
    hear(news, listener) {
      const receive = ({ data }: MessageEvent) => data === news && listener();
      channel.addEventListener('message', receive);
      return () => channel.removeEventListener('message', receive);
    },
    followStore(listener) {
      globalThis.addEventListener('storage', ({ key, newValue, storageArea }) => {
        if (key !== null && storageArea === localStorage) listener(key, newValue ?? undefined);
      });
    },
  };
}

/** The phone in the browser is an app. */
export const otherTabs: OtherTabs | undefined =
  platformName === 'web' && 'BroadcastChannel' in globalThis && 'document' in globalThis
    ? createOtherTabs()
    : undefined;
