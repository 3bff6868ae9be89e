import { OddsChange } from '#/store/prices/movement';
import { getRunnerHandicapChange, getRunnerInfos } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';

/** Of these selections those whose line has moved, each with its line. */
export function listMovedLines(state: RootState, ids: readonly string[]): string[] {
  const infos = getRunnerInfos(state);
  return ids
    .filter((marketSelectionId) => getRunnerHandicapChange(infos, { marketSelectionId }) !== OddsChange.NONE)
    .map((id) => `${id} ${infos[id]?.handicap}`);
}
