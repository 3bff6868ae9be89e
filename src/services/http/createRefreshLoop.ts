import { networkMonitoring } from '#/shell/device/networkMonitoring';

interface RefreshLoopOptions {
  /** Asks once, after so many failures. A rejection counts as a failure and is nobody's error. */
  refresh(failuresInARow: number): Promise<unknown>;
  /** The wait after an answer; after failures, by how many came in a row. None: it asks again only when it is told to. */
  waitInMs(failuresInARow: number): number | undefined;
  /** Asks at once instead of after the first wait. */
  isImmediate?: boolean;
}

/**
 * Keeps what a screen shows fresh: the next request comes a while after the last answer. While the screen is covered
 * nothing is asked for; what came due meanwhile is asked for when the customer comes back. After failures the return of
 * the network ends the wait.
 */
export function createRefreshLoop({ refresh, waitInMs, isImmediate = false }: RefreshLoopOptions) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;
  let isRunning = false;
  let isDue = isImmediate;
  let isAsking = false;
  let hasEnded = false;

  async function ask() {
    isDue = false;
    isAsking = true;
    try {
      await refresh(failures);
      failures = 0;
    } catch {
      failures += 1;
    }
    isAsking = false;
    schedule();
  }

  function schedule() {
    clearTimeout(timer);
    const wait = waitInMs(failures);
    if (!hasEnded && wait !== undefined) timer = setTimeout(come, wait);
  }

  function come() {
    if (isAsking || hasEnded) return;
    if (isRunning) void ask();
    else isDue = true;
  }

  /** Asks now, whatever the clock says. */
  function refreshNow() {
    clearTimeout(timer);
    come();
  }
  const network = networkMonitoring.addListener(({ isConnected }) => {
    if (!isConnected || failures === 0) return;
    // A request that is still lost to the old network is the first failure of a new row.
    failures = 0;
    refreshNow();
  });

  if (!isImmediate) schedule();
  return {
    resume() {
      isRunning = true;
      if (isDue) come();
    },
    pause() {
      isRunning = false;
    },
    refreshNow,
    end() {
      hasEnded = true;
      network.remove();
      clearTimeout(timer);
    },
  };
}
export type RefreshLoop = ReturnType<typeof createRefreshLoop>;
