import { MockService } from '#/config/environment/mockService';
import type { RawExperiments } from '#/config/flags/experiments/experimentTypes';
import { Multivariant } from '#/config/flags/multivariant';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { formatStringToSafePathComponent } from '#/config/text/safePathComponent';
import { COMPETITIONS } from '../../world/data/competitions.ts';
import { leagueCodeOf } from '../live/leagues.ts';
import { service, worldState } from '../service.ts';

const leaguesOf = (sport: number) => COMPETITIONS.filter(({ eventTypeId }) => eventTypeId === sport);
const footballLeagues = leaguesOf(EventTypeId.AMERICAN_FOOTBALL);
const listIds = (leagues: typeof COMPETITIONS) => leagues.map(({ competitionId }) => competitionId);

/** Leagues whose players have a card. */
const leaguesWithPlayers = COMPETITIONS.filter(({ eventTypeId }) => eventTypeId !== EventTypeId.TENNIS).map(
  (league) => [league.name.toLowerCase(), leagueCodeOf(league) ?? league.name] as const,
);

/** The app's own defaults name the leagues of the real world. */
export const STANDING_EXPERIMENTS: RawExperiments = {
  [Multivariant.TRAVOK_NEW_EVENT_PAGE_AMERICAN_FOOTBALL_2_100.toLowerCase()]: {
    payload: { supportedCompetitions: footballLeagues.map(({ name }) => formatStringToSafePathComponent(name)) },
  },
  [Multivariant.TRAVOK_NEW_DATAVIZ_AMERICAN_FOOTBALL_1_93.toLowerCase()]: {
    payload: { supportedCompetitions: listIds(footballLeagues) },
  },
  [Multivariant.TRAVOK_NEW_DATAVIZ_BASKETBALL.toLowerCase()]: {
    payload: { supportedCompetitions: listIds(leaguesOf(EventTypeId.BASKETBALL)) },
  },
  // College football's scores come with those of all live games.
  [Multivariant.VORN_DAL_SCORE.toLowerCase()]: {
    payload: { supportedCompetitions: ['NFL', 'NBA', 'NCAAB', 'MLB', 'NHL'] },
  },
  [Multivariant.PLAYER_HEADSHOT_LINKING.toLowerCase()]: {
    payload: { supportedCompetitions: Object.fromEntries(leaguesWithPlayers) },
  },
  [Multivariant.TOSCO_BRINDY_STAR_PLAYER_CAROUSEL.toLowerCase()]: {
    payload: {
      supportedCompetitions: Object.fromEntries(
        leaguesWithPlayers.map(([name]) => [formatStringToSafePathComponent(name).toUpperCase(), true]),
      ),
    },
  },
};

/**
 * Nobody takes part in any other experiment, so the app shows what its own defaults say, until the control address
 * `/stand-in/experiments` names some.
 */
export const experimentsOf = worldState((): { current: RawExperiments } => ({ current: STANDING_EXPERIMENTS }));

export const experimentsService = service(MockService.EXPERIMENTS, {
  'GET /flags/shared': ({ world }) => experimentsOf(world).current,
  'GET /flags': ({ world }) => experimentsOf(world).current,
});
