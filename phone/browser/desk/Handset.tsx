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
