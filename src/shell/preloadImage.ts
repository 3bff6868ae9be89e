import { Image } from 'react-native';

/** Asks the platform to keep a picture ready. Nobody waits for it; an address of the wrong form throws at once. */
export function preloadImage(address: string) {
  Image.prefetch(address).catch(() => undefined);
}
