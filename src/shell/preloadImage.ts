import { Image } from 'react-native';

/** Asks the platform to keep a picture ready; an address of the wrong form throws at once. */
const preloadImage = (address: string) => Image.prefetch(address).catch(() => undefined);

/**
 * Each picture once. An address that can't be used is told to the developer by what it shows, and stops no other. Few
 * wait for the pictures: the promise resolves when each is there or has failed.
 */
export async function preloadImages(addresses: readonly (string | undefined)[], kind: 'image' | 'avatar') {
  const pictures: Promise<unknown>[] = [];
  for (const address of new Set(addresses)) {
    if (!address) continue;
    try {
      pictures.push(preloadImage(address));
    } catch (error) {
      console.warn(`Failed to preload ${kind}:`, address, error);
    }
  }
  await Promise.all(pictures);
}
