import { type CSSProperties, useSyncExternalStore } from 'react';
import { Device, findScreenOrientation } from '../../modules/device.ts';
import type { BrowserPhone } from '../browserPhone.ts';
import { useValue } from '../useValue.ts';

/** In points: the screen of 390 by 844, within a frame of 12 on each side. */
const frameSizes = { portrait: { width: 414, height: 868 }, landscape: { width: 868, height: 414 } };
const panelWidth = 320;
const margin = 16;
const deviceBeforeStart = new Device();

interface HandsetProps {
  phone: BrowserPhone | undefined;
  screenAddress: string;
}

/** The phone's body around the page that plays its screen. */
export function Handset({ phone, screenAddress }: HandsetProps) {
  const device = useValue(phone?.shell.device ?? deviceBeforeStart);
  const orientation = findScreenOrientation(device);
  const { width, height } = frameSizes[orientation];
  const scale = useWindowValue(() =>
    Math.min(1, (innerHeight - margin) / height, (innerWidth - panelWidth - 3 * margin) / width),
  );
  return (
    <div className="place" style={{ '--width': width, '--height': height, '--scale': scale } as CSSProperties}>
      <div className="handset">
        <StatusBar isDark={(device.appColorScheme ?? device.colorScheme) === 'dark'} isConnected={device.isConnected} />
        <iframe
          title="Phone"
          src={screenAddress}
          allow="clipboard-read; clipboard-write; autoplay; fullscreen"
          // No new windows and no other page in place of this one: both would lead out of the machine.
          sandbox="allow-scripts allow-same-origin allow-forms allow-modals"
        />
      </div>
    </div>
  );
}

function useWindowValue(read: () => number) {
  return useSyncExternalStore((onChange) => {
    window.addEventListener('resize', onChange);
    return () => window.removeEventListener('resize', onChange);
  }, read);
}

const clock = new Intl.DateTimeFormat('en-US', { hour: 'numeric', minute: '2-digit' });

function StatusBar({ isDark, isConnected }: { isDark: boolean; isConnected: boolean }) {
  const time = useSyncExternalStore(everyMinute, () => clock.format(new Date()).replace(/ [AP]M/, ''));
  return (
    <div className={isDark ? 'status-bar dark' : 'status-bar'} aria-hidden>
      <span>{time}</span>
      <svg viewBox="0 0 46 14" width="46" height="14" fill="currentColor">
        {isConnected ? (
          <path d="M0 11h3v3H0zM4.5 8h3v6h-3zM9 4.500h3V14H9zM13.500 1h3v13h-3z" />
        ) : (
          <path d="M1 2.400 2.400 1 8 6.600 13.600 1 15 2.400 9.400 8l5.600 5.600-1.400 1.400L8 9.400 2.400 15 1 13.600 6.600 8z" />
        )}
        <path d="M22 3.500A2 2 0 0 1 24 1.500h17a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H24a2 2 0 0 1-2-2zm1.500 0v8c0 .3.200.500.500.500h17c.3 0 .500-.2.500-.5v-8c0-.3-.2-.5-.5-.5H24c-.3 0-.5.2-.5.5zM25 4.500h12v6H25zM44 5.500h1.500v4H44z" />
      </svg>
    </div>
  );
}

function everyMinute(onChange: () => void) {
  const timer = setInterval(onChange, 10_000);
  return () => clearInterval(timer);
}
