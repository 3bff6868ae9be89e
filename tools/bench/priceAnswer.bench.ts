import type { priceAnswerCost } from './priceAnswerCost.ts';
import { loadAppModule } from './appModules.ts';

export const name = 'Price answer';

/** The prices of 350 markets, from the text of the answers to the store. */
export async function run() {
  const module = await loadAppModule<{ priceAnswerCost: typeof priceAnswerCost }>('priceAnswerCost');
  const { baseline, parsed, stored } = module.priceAnswerCost();
  const inMs = (value: number) => `${value.toFixed(2)} ms`;
  return `parsed and merged in ${inMs(parsed)}, stored in ${inMs(stored)} (JSON.parse alone: ${inMs(baseline)})`;
}
