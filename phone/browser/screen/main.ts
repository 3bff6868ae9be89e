import guide from '../../../docs/SHELL.md?raw';
import { phoneStarted } from '../browserPhone.ts';
import { places } from '../../modules/places.ts';
import { Shell } from '../../modules/shell.ts';
import { fitWindow } from './fitWindow.ts';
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
  guide,
});
const refusedAddresses = guardNetwork(shell.device);
lendDeviceState(shell.device);
/** It has bars and a keyboard of its own. */
const isRealPhone = /Android|iPhone|iPad/.test(navigator.userAgent);
// The shell sees to it: the script reckons with one size for as long as it runs.
shell.device.changesOf((state) => state.textScale).subscribe(() => location.reload());
window.phone = { shell, refusedAddresses };
window.parent.dispatchEvent(new Event(phoneStarted));

// Each step must find the one before it done, so none of these modules may load any earlier.
const { completeReactNative } = await import('./completeReactNative.ts');
completeReactNative(shell);
if (!isRealPhone) {
  const { playKeyboard } = await import('./playKeyboard.ts');
  playKeyboard(shell);
  fitWindow(shell.device);
}
const { lendNativeViews } = await import('./nativeViews.tsx');
lendNativeViews(shell);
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
  const { openWindow } = await import('./appWindow.ts');
  let appWindow = openWindow(shell.launchProperties);
  shell.openedLinks.subscribe((launchUrl) => appWindow.change({ ...shell.launchProperties, launchUrl }));
  shell.newWindows.subscribe(() => {
    appWindow.close();
    appWindow = openWindow(shell.launchProperties);
  });
}
