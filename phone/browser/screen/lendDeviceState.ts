import { type Device, isActive } from '../../modules/device.ts';

const darkSchemeQuery = /prefers-color-scheme:\s*dark/;

/**
 * The library reads whether the app is on screen, and the device's colour scheme, from the page, web views whether there
 * is a network. Here all belong to the phone. To be called before the library loads.
 */
export function lendDeviceState(device: Device) {
  const isVisible = () => isActive(device.value);
  Object.defineProperties(document, {
    hidden: { get: () => !isVisible() },
    visibilityState: { get: () => (isVisible() ? 'visible' : 'hidden') },
  });
  Object.defineProperty(navigator, 'onLine', { get: () => device.value.isConnected });
  device.changesOf(isVisible).subscribe(() => document.dispatchEvent(new Event('visibilitychange')));

  const matchMedia = window.matchMedia.bind(window);
  window.matchMedia = (media) => {
    if (!darkSchemeQuery.test(media)) return matchMedia(media);
    const query = matchMedia('not all');
    const isDark = () => device.value.colorScheme === 'dark';
    Object.defineProperty(query, 'matches', { get: isDark });
    device
      .changesOf(isDark)
      .subscribe((matches) => query.dispatchEvent(new MediaQueryListEvent('change', { media, matches })));
    return query;
  };
}
