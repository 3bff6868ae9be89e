import type { loggedEventCost } from './loggedEventCost.ts';
import { loadAppModule } from './appModules.ts';

export const name = 'Logged event';

/** What one event costs its caller, with all vendors listening; the aim is under 0.1 ms. */
export async function run() {
  const module = await loadAppModule<{ loggedEventCost: typeof loggedEventCost }>('loggedEventCost');
  const { costInMs, baselineInMs } = module.loggedEventCost();
  return `${costInMs.toFixed(4)} ms for the caller (copying its parameters alone: ${baselineInMs.toFixed(4)} ms)`;
}
