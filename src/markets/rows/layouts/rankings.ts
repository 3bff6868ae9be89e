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
  /** Pictures on one side only look like a fault. */
  hideIfAnyEmpty?: boolean;
  shouldDisplayLogos?: boolean;
  shouldDisplayRankings?: boolean;
  rankings?: Rankings;
  competitionId?: number | string;
  shouldUseCompetitionId?: boolean;
}

/** What stands before the name of each runner. */
export function generateLogoAndRankingValues({
  runners,
  hideIfAnyEmpty = false,
  shouldDisplayLogos = true,
  shouldDisplayRankings = true,
  rankings,
  competitionId,
  shouldUseCompetitionId,
}: LogoRequest) {
  if (!runners?.length) return undefined;
  const isAnyEmpty = runners.some(({ logo }) => !logo);
  const hasLogos = shouldDisplayLogos && !(hideIfAnyEmpty && isAnyEmpty);
  return runners.map(({ selectionId, logo, secondaryLogo, playerNumber, nameAbbr }) => ({
    ...(hasLogos && { logo, secondaryLogo, playerNumber, nameAbbr }),
    ranking: shouldDisplayRankings
      ? getRankingBySelectionId(selectionId, rankings, shouldUseCompetitionId, competitionId)
      : undefined,
  }));
}
