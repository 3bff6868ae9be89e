import { getSportDetails } from '#/live/model/scoreRecord';
import { useStateSelector } from '#/store/useStateSelector';
import type { MyBetsScoreboard } from '../model/rows/rowTypes';

/** The scoreboard, as long as there is a score to show on it. */
export function useLiveScoreboard(scoreboard: MyBetsScoreboard | undefined): MyBetsScoreboard | undefined {
  const hasScore = useStateSelector((state) => Boolean(scoreboard && getSportDetails(state, scoreboard)));
  return hasScore ? scoreboard : undefined;
}
