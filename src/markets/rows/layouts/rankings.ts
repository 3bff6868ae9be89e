import type { RootState } from '#/store/storeTypes';
import type { RunnerEntry } from '../../model/layout/layoutRecords';

/** By selection id or, for some sports, by competition id first. */
export type Rankings = RootState['cache']['seasonData']['rankings'];

export const selectTeamRankings = (state: RootState): Rankings => state.cache.seasonData.rankings;

export function getRankingBySelectionId(
  selectionId: number | string | undefined,
  rankings: Rankings | undefined,
  isOfCompetition = false,
  competitionId?: number | string,
): number | string | undefined {
  if (!selectionId || !rankings) return undefined;
  const table = isOfCompetition ? (competitionId ? rankings[competitionId] : undefined) : rankings;
  const ranking = (table as Rankings | undefined)?.[selectionId];
  return typeof ranking === 'number' || typeof ranking === 'string' ? ranking : undefined;
}

interface LogoRequest {
  runners: readonly RunnerEntry[] | undefined;
  shouldDisplayRankings?: boolean;
  rankings?: Rankings;
}

/** What stands before the name of each runner. */
export function generateLogoAndRankingValues({ runners, shouldDisplayRankings = true, rankings }: LogoRequest) {
  if (!runners?.length) return undefined;
  return runners.map(({ selectionId, logo, secondaryLogo, playerNumber, nameAbbr }) => ({
    logo,
    secondaryLogo,
    playerNumber,
    nameAbbr,
    ranking: shouldDisplayRankings ? getRankingBySelectionId(selectionId, rankings) : undefined,
  }));
}
