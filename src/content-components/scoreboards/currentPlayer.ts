import { SportDetailsType } from '#/live/model/liveVocabulary';
import type { HomeOrAway } from '#/live/model/scoreRecord';
import type { SportDetails } from '#/services/documents/live/sportDetails';

export interface CurrentPlayer {
  type: 'BATTER' | 'PITCHER';
  name: string;
}

const nameOf = (player: unknown) => {
  const name = (player as { name?: unknown } | null | undefined)?.name;
  return typeof name === 'string' && name ? name : undefined;
};

/** Who of a baseball side is on the field now: its batter, else its pitcher. */
export function getCurrentBatterOrPitcher(
  sportDetails: SportDetails | null | undefined,
  homeOrAway: HomeOrAway | undefined,
): CurrentPlayer | undefined {
  if (!homeOrAway || sportDetails?.kind !== SportDetailsType.BASEBALL) return undefined;
  const side = homeOrAway === 'HOME' ? sportDetails.home : sportDetails.away;
  const batter = nameOf(side?.batter);
  if (batter) return { type: 'BATTER', name: batter };
  const pitcher = nameOf(side?.pitcher);
  return pitcher ? { type: 'PITCHER', name: pitcher } : undefined;
}

/** Before the game it is the pitcher who is expected. */
export function getCurrentBatterOrPitcherName(
  liveDetails: SportDetails | null | undefined,
  showCurrent: boolean,
  side: HomeOrAway | undefined,
  pitcherName: string | undefined,
): CurrentPlayer | undefined {
  const current = showCurrent ? getCurrentBatterOrPitcher(liveDetails, side) : undefined;
  return current ?? (pitcherName ? { type: 'PITCHER', name: pitcherName } : undefined);
}
