import { networkMonitoring } from '#/shell/device/networkMonitoring';
import { pause } from './pause';

const SHORTEST_PAUSE_IN_MS = 1_000;
const USUAL_PAUSE_IN_MS = 8_000;
const LONGEST_PAUSE_IN_MS = 30_000;

/**
 * For what the customer can't do without: asks again after each failure, less and less often, and at once when the
 * network is back. Nothing when nobody needs the answer any longer. What may take hours can allow for longer pauses.
 */
export async function askUntilAnswered<Answer>(
  ask: () => Promise<Answer>,
  isNeeded: () => boolean,
  getLongestPause?: () => number,
): Promise<Answer | undefined> {
  const startedAt = performance.now();
  // What has been down for minutes is rarely back in seconds, and all who wait for it ask.
  const getUsualPause = () => Math.min((performance.now() - startedAt) / 4, LONGEST_PAUSE_IN_MS);
  let tellNetworkIsBack = () => {};
  const network = networkMonitoring.addListener(({ isConnected }) => {
    if (isConnected) tellNetworkIsBack();
  });
  try {
    const lengthen = (delayInMs: number) =>
      Math.min(2 * delayInMs, Math.max(USUAL_PAUSE_IN_MS, (getLongestPause ?? getUsualPause)()));
    for (let delayInMs = SHORTEST_PAUSE_IN_MS; isNeeded(); delayInMs = lengthen(delayInMs)) {
      // Listened for from here on: a network that comes back during a lost request calls for the next one, too.
      const isNetworkBack = new Promise<void>((resolve) => (tellNetworkIsBack = resolve));
      try {
        return await ask();
      } catch {
        if (isNeeded()) await Promise.race([pause(delayInMs), isNetworkBack]);
      }
    }
    return undefined;
  } finally {
    network.remove();
  }
}
