import { MockService } from '#/config/environment/mockServer';
import type { RawExperiments } from '#/config/flags/experiments/experimentTypes';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { World } from '../world/worldTypes.ts';
import { leagueCodeOf } from './live/leagues.ts';
import { service, worldState } from './service.ts';

/**
 * Nobody takes part in any experiment, so the app shows what its own defaults say, until the control address
 * `/stand-in/experiments` names some.
 */
export const experimentsOf = worldState((): { current: RawExperiments } => ({ current: {} }));

/** The app's own defaults name real leagues: here the players belong to others. */
function listLeaguesWithPlayers({ competitions }: World): RawExperiments {
  const leagues = [...competitions.values()].filter(({ eventTypeId }) => eventTypeId !== EventTypeId.TENNIS);
  const codes = leagues.map((league) => [league.name.toLowerCase(), leagueCodeOf(league) ?? league.name]);
  return { player_headshot_linking: { payload: { supportedCompetitions: Object.fromEntries(codes) } } };
}

const answerExperiments = ({ world }: { world: World }) => ({
  ...listLeaguesWithPlayers(world),
  ...experimentsOf(world).current,
});

export const experimentsService = service(MockService.EXPERIMENTS, {
  'GET /flags/shared': answerExperiments,
  'GET /flags': answerExperiments,
});
