import { networkMonitoring } from '#/shell/device/networkMonitoring';

export const pause = (delayInMs: number) =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), delayInMs));

/** For what has failed: the return of the network ends the wait. */
export async function pauseUntilOnline(longestInMs: number) {
  let network: { remove(): void } | undefined;
  const isOnline = new Promise<void>((resolve) => {
    network = networkMonitoring.addListener(({ isConnected }) => isConnected && resolve());
  });
  await Promise.race([pause(longestInMs), isOnline]);
  network?.remove();
}
