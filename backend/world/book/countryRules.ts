import { COMPETITIONS } from '../data/competitions.ts';

const collegeCompetitions = new Set(
  COMPETITIONS.filter(({ name }) => name.includes('College')).map(({ competitionId }) => competitionId),
);

/** In Canada nobody may bet on college games, though everybody sees their prices. */
export const isBlockedIn = (country: string | undefined, competitionId: number | undefined) =>
  country === 'CA' && competitionId !== undefined && collegeCompetitions.has(competitionId);
