import { phoneStarted } from '../browserPhone.ts';
import { places } from '../../modules/places.ts';
import { Shell } from '../../modules/shell.ts';
import { guardNetwork } from './guardNetwork.ts';
import { lendDeviceState } from './lendDeviceState.ts';

const query = new URLSearchParams(location.search);
const isGallery = query.has('gallery');
query.delete('gallery');
const place = places.find((name) => name === query.get('place'));
query.delete('place');

const shell = new Shell({
  serverOrigin: location.origin,
  launchProperties: Object.fromEntries(query),
  device: place && { place },
  // Not the longer-lived store: it would keep a log-in in the clear after the phone has gone.
  memory: sessionStorage,
});
const refusedAddresses = guardNetwork(shell.device);
lendDeviceState(shell.device);
// Android, too, starts an app anew for another text size.
shell.device.changesOf((state) => state.textScale).subscribe(() => location.reload());
window.phone = { shell, refusedAddresses };
window.parent.dispatchEvent(new Event(phoneStarted));

// Each step must find the one before it done, so none of these modules may load any earlier.
const { completeReactNative } = await import('./completeReactNative.ts');
completeReactNative(shell);
const { lendNativeViews } = await import('./nativeViews.tsx');
lendNativeViews();
// Web pages inside the app are drawn in its colours, as a native web view draws them.
shell.device.subscribe(({ appColorScheme, colorScheme }) => {
  document.documentElement.style.colorScheme = appColorScheme ?? colorScheme;
});
const { drawShellLayer } = await import('./drawShellLayer.tsx');
drawShellLayer(shell);
// Modules may ask for a text as they load.
await import('#/config/copy/QVLocalisedString');
if (isGallery) {
  const { runGallery } = await import('./runGallery.tsx');
  runGallery();
} else {
  const { runApp } = await import('./runApp.ts');
  const handOver = runApp(shell.launchProperties);
  const handOverLink = (launchUrl?: string) => handOver({ ...shell.launchProperties, launchUrl });
  shell.openedLinks.subscribe((address) => {
    handOverLink(address);
    // Taken back, or the same link could not be opened again.
    handOverLink();
  });
  // The app asks for the device's colours as it starts.
  shell.device.changesOf((state) => state.colorScheme).subscribe(() => location.reload());
}
