import { networkMonitoring } from '#/shell/device/networkMonitoring';

export const pause = (delayInMs: number) =>
  new Promise<undefined>((resolve) => setTimeout(() => resolve(undefined), delayInMs));

/** The return of the network ends the wait. */
export async function untilOnlineOr(end: Promise<unknown>) {
  let network: { remove(): void } | undefined;
  const isOnline = new Promise<void>((resolve) => {
    network = networkMonitoring.addListener(({ isConnected }) => isConnected && resolve());
  });
  await Promise.race([end, isOnline]);
  network?.remove();
}

/** For what has failed. */
export const pauseUntilOnline = (longestInMs: number) => untilOnlineOr(pause(longestInMs));
