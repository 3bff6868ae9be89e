/** Not every browser tells when it is idle. */
export const runWhenIdle: (work: () => void) => void = globalThis.requestIdleCallback ?? setTimeout;
