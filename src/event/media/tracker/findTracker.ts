import { Multivariant } from '#/config/flags/multivariant';
import type { ValueOf } from '#/config/flags/flagTypes';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { FeaturesConfig } from '#/tracker/model/response';
import { BasketCompetition, type Competition, FootballCompetition, Sport } from '#/tracker/model/vocabulary';

/** What our own tracker draws of a game. */
export interface Tracker {
  sport: Sport;
  comp: Competition;
  /** Without it all that there is. */
  featuresConfig?: FeaturesConfig;
}

interface Game {
  eventTypeId: number | undefined;
  competitionId: number | undefined;
}

/** The content service has an id for each season and stage of a league. */
const seasons: Readonly<Record<Competition, readonly number[]>> = {
  [FootballCompetition.NFL]: [12282733, 11379418, 11212658, 11432305, 512770],
  [FootballCompetition.NCAA]: [12529073, 12547847, 12276761, 12623176, 12519209, 12499358, 12496130],
  [BasketCompetition.NBA]: [10547864, 11530660, 11384181, 11369949, 512045],
  [BasketCompetition.WNBA]: [11295025, 11439504, 511533, 505654],
  [BasketCompetition.NCAAB]: [10861937, 12683758, 12683760, 12274457, 531669],
};
const competitions = new Map(
  (Object.keys(seasons) as Competition[]).flatMap((comp) => seasons[comp].map((id) => [id, comp] as const)),
);

interface Experiments {
  football: ValueOf<'TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93'>;
  basketball: ValueOf<'TRAVOK_NEW_DATAVIZ_BASKETBALL'>;
  configs: ValueOf<'TRAVOK_NEW_DATAVIZ_CONFIGS_2_107'>;
}

/** Our own tracker knows two sports, and serves those of their competitions that the experiments name. */
export function findTracker(
  { eventTypeId, competitionId }: Game,
  { football, basketball, configs }: Experiments,
): Tracker | undefined {
  const [sport, usualCompetition, experiment] =
    eventTypeId === EventTypeId.AMERICAN_FOOTBALL
      ? ([Sport.FOOTBALL, FootballCompetition.NFL, football] as const)
      : ([Sport.BASKET, BasketCompetition.NBA, eventTypeId === EventTypeId.BASKETBALL && basketball] as const);
  if (!competitionId || !experiment || !experiment.supportedCompetitions?.includes(competitionId)) return undefined;
  const { datavizConfigs } = configs || {};
  const found = datavizConfigs?.find(({ competitionIds }) => competitionIds.includes(competitionId));
  return { sport, comp: competitions.get(competitionId) ?? usualCompetition, featuresConfig: found?.config };
}

export const useTracker = (game: Game) =>
  findTracker(game, {
    football: useFeatureFlag(Multivariant.TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93),
    basketball: useFeatureFlag(Multivariant.TRAVOK_NEW_DATAVIZ_BASKETBALL),
    configs: useFeatureFlag(Multivariant.TRAVOK_NEW_DATAVIZ_CONFIGS_2_107),
  });
