export const pause = (delayInMs: number) =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), delayInMs));
