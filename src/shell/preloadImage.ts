import { Image } from 'react-native';

/** Asks the platform to keep a picture ready. Nobody waits for it; an address of the wrong form throws at once. */
export function preloadImage(address: string) {
  Image.prefetch(address).catch(() => undefined);
}

/** Each picture once. An address that can't be used is told to the developer by what it shows, and stops no other. */
export function preloadImages(addresses: readonly (string | undefined)[], kind: 'image' | 'avatar') {
  for (const address of new Set(addresses)) {
    if (!address) continue;
    try {
      preloadImage(address);
    } catch (error) {
      console.warn(`Failed to preload ${kind}:`, address, error);
    }
  }
}
