import { runWhenIdle } from './runWhenIdle';

/** The page that the app opens on has the device and the network to itself at first. */
const FIRST_PAGE_TIME_IN_MS = 1000;

/** Loads code that the customer is likely to need next, a part at a time. The answer stops it. */
export function preloadLater(parts: readonly { preload?(): Promise<unknown> }[]): () => void {
  const waiting = [...parts];
  let isWanted = true;

  const preloadNext = () =>
    runWhenIdle(() => {
      const part = waiting.shift();
      if (!isWanted || !part) return;
      // What fails now is loaded, and its failure shown, when it is drawn.
      Promise.resolve(part.preload?.()).then(preloadNext, preloadNext);
    });
  const timer = setTimeout(preloadNext, FIRST_PAGE_TIME_IN_MS);
  return () => {
    isWanted = false;
    clearTimeout(timer);
  };
}
