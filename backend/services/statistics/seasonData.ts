import type { SeasonData } from '#/services/documents/couponStats';
import type { Outright, World } from '../../world/worldTypes.ts';
import { listEvents } from '../content/worldLists.ts';
import { findMainMarkets } from '../content/displays.ts';
import { leagueCodeOf } from '../live/leagues.ts';
import { findOpenMarkets } from '../wire/markets.ts';

const rankedTeams = 25;

/** The likelier to win the season, the higher. */
function rankTeams(world: World, { marketIds }: Outright): Map<number | undefined, number> {
  const winner = findOpenMarkets(world, marketIds).find(({ marketType }) => marketType === 'OUTRIGHT_WINNER');
  const ranked = (winner?.runners ?? []).toSorted((a, b) => b.probability - a.probability).slice(0, rankedTeams);
  return new Map(ranked.map(({ teamId }, index) => [teamId, index + 1]));
}

/** The teams of a competition by their selections in the markets that list them. */
function rankSelections(world: World, outright: Outright): Record<string, number> {
  const ranks = rankTeams(world, outright);
  const events = listEvents(world, ({ competitionId }) => competitionId === outright.competitionId);
  const entries = events.flatMap((event) =>
    findMainMarkets(world, event).flatMap(({ runners }) =>
      runners.flatMap(({ selectionId, side }) => {
        const rank = side === 'home' || side === 'away' ? ranks.get(event[side].teamId) : undefined;
        return rank === undefined ? [] : [[selectionId, rank] as const];
      }),
    ),
  );
  return Object.fromEntries(entries);
}

/** College teams are ranked. Some pages look a selection up under its competition, others directly. */
export function createSeasonData(world: World): SeasonData {
  const ranked = [...world.outrights.values()].filter((outright) => leagueCodeOf(outright)?.startsWith('NCAA'));
  const byCompetition = ranked.map((outright) => [outright.competitionId, rankSelections(world, outright)] as const);
  const bySelection = byCompetition.flatMap(([, ranks]) => Object.entries(ranks));
  return { rankings: Object.fromEntries<number | Record<string, number>>([...bySelection, ...byCompetition]) };
}
