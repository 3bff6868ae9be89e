import { HostType } from '#/config/environment/hostTypes';
import { Refusal } from '../refusal.ts';
import { clockText } from '../world/eventTexts.ts';
import type { SportEvent, World } from '../world/worldTypes.ts';
import { liveData, service } from './service.ts';
import { toHeaderScore } from './wire/headerScores.ts';
import { toScoreDetails } from './wire/scores.ts';

/** The leagues for which the client has scoreboards and statistics of their own. */
const leagueCodes: Readonly<Partial<Record<number, string>>> = {
  12101: 'NFL',
  12102: 'NCAAF',
  12201: 'NBA',
  12202: 'NCAAB',
  12301: 'MLB',
  12401: 'NHL',
};

const statuses = { upcoming: 'notstarted', live: 'inprogress', finished: 'finished' } as const;

function findEvent(world: World, eventId: string): SportEvent {
  const event = world.events.get(Number(eventId));
  if (!event) throw new Refusal(404, 'There is no such event.');
  return event;
}

/** Redrawn whenever it differs in more than its time: so it follows clock and play. */
function toVisualisation(world: World, event: SportEvent) {
  const { plays, phase } = event;
  return {
    timestamp: world.clock.now(),
    gameState: { type: statuses[phase], description: clockText(event) },
    play: { key: String(plays.length), description: plays.at(-1)?.description ?? '' },
  };
}

/** How far players have come in the markets on their totals. */
function toPlayerProps(world: World, { marketIds, statistics }: SportEvent) {
  const entries = marketIds.flatMap((marketId) => {
    const market = world.markets.get(marketId);
    const quantity = market?.runners[0]?.claim?.quantity;
    if (market?.winners !== 'one' || quantity?.of !== 'player') return [];
    const current = statistics[quantity.playerId]?.[quantity.statistic] ?? 0;
    return [[marketId, { type: 'MARKET', current }] as const];
  });
  return Object.fromEntries(entries);
}

export const qvxApiService = service(HostType.QVX_API, {
  'GET /v1/live/event/:eventId/score/:region': ({ world, params }) => {
    const event = findEvent(world, params.eventId);
    return liveData({
      ...toScoreDetails(event),
      dataViz: toVisualisation(world, event),
      playerProps: toPlayerProps(world, event),
    });
  },

  'GET /v1/live/event/:eventId/status/:region': ({ world, params }) => {
    const { phase, competitionId } = findEvent(world, params.eventId);
    return liveData({
      status: statuses[phase],
      comp: leagueCodes[competitionId],
      isScoreAvailable: phase !== 'upcoming',
      isBoxScoreAvailable: false,
      isPbpAvailable: false,
      isQuickBetsAvailable: false,
    });
  },

  'GET /v1/event-page/:eventId/score': ({ world, params }) => liveData(toHeaderScore(findEvent(world, params.eventId))),
});
