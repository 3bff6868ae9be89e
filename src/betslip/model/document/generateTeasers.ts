import type { SiteData } from '#/config/staticConfig/siteDataTypes';
import { isTeaser } from '#/rewards/model/edges';
import { getCombinedRunners } from '../bets/runners';
import type { TeaserData } from '../bets/teaserGroups';
import type { GeneratedDocument } from './generateDocument';

/** One teaser for each competition: the service groups them by its id. */
export function generateTeasers(
  { betCombinations, betFailures }: GeneratedDocument,
  teaserCompetitions: SiteData['teaserCompetitions'],
): Record<number, TeaserData> {
  const teasers = betCombinations.filter(isTeaser).flatMap((betCombination): [number, TeaserData][] => {
    const competitionId = betCombination.combinationGroup;
    if (!competitionId || !Number.isInteger(Number(competitionId))) return [];
    const data: TeaserData = {
      competitionId,
      betCombination,
      runnerFailures: betFailures.filter(({ combinationGroups }) => combinationGroups?.includes(competitionId)),
      eligibleRunners: getCombinedRunners(betCombination),
      teaserCompetition: teaserCompetitions[competitionId],
    };
    return [[Number(competitionId), data]];
  });
  return Object.fromEntries(teasers);
}
