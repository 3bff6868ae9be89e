import { Competition } from '#/live/playByPlay/data/vocabulary';

type CompetitionCode = string | undefined;

export const isCollegeGame = (competition: CompetitionCode) =>
  competition === Competition.NCAAB || competition === Competition.NCAAF;

/** Their teams have helmets for badges, which look at each other. */
export const hasHelmets = (competition: CompetitionCode) => competition === Competition.NCAAF;
