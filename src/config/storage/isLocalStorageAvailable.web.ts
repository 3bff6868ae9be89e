const PROBE_KEY = 'isLocalStorageAvailable';

let isAvailable: boolean | undefined;

/** Browsers refuse storage when cookies are blocked or the quota is used up. Asked once: buttons call this as they draw. */
export function isLocalStorageAvailable(logger: (message: string) => void): boolean {
  isAvailable ??= probe(logger);
  return isAvailable;
}

function probe(logger: (message: string) => void) {
  try {
    window.localStorage.setItem(PROBE_KEY, PROBE_KEY);
    window.localStorage.removeItem(PROBE_KEY);
    return true;
  } catch (error) {
    logger(`Local storage is not available: ${String(error)}`);
    return false;
  }
}
