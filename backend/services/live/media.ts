import type { VideoStreamDetails } from '#/services/documents/live/scores';
import type { MediaTypeEntry } from '#/services/documents/live/liveStatsDocument';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { availabilityOf } from './leagues.ts';

/** College and junior games are played without a camera. */
export const isFilmed = ({ competitionId }: Pick<SportEvent, 'competitionId'>) => competitionId % 100 === 1;

/** What can be watched beside the score. Of the two trackers the client shows its own, if it draws the game. */
export function listMedia(event: SportEvent): MediaTypeEntry[] {
  const { isScoreAvailable, isBoxScoreAvailable, isPbpAvailable } = availabilityOf(event);
  const media = [
    { isAvailable: event.phase === 'live' && isFilmed(event), mediaType: 'LIVE_VIDEO', code: 'vid' },
    { isAvailable: isScoreAvailable, mediaType: 'INHOUSE_VISUALIZATION', code: 'viz' },
    { isAvailable: isScoreAvailable, mediaType: 'VISUALIZATION', code: 'viz' },
    { isAvailable: isPbpAvailable, mediaType: 'PLAY_BY_PLAY', code: 'playByPlay' },
    { isAvailable: isBoxScoreAvailable, mediaType: 'BOX_SCORE', code: 'boxScore' },
  ];
  return media
    .filter(({ isAvailable }) => isAvailable)
    .map(({ mediaType, code }, index) => ({ mediaType, vizType: code, contentType: code, priority: index + 1 }));
}

/** The league has sold every third game to somebody else there: in New York and in all of Canada. */
const blockedFor = (eventId: number) => (eventId % 3 === 0 ? ['NY', 'CA', 'ON'] : []);

/** On the web (1) and in the app (2). */
export function listStreams(world: World, eventIds: readonly number[]): VideoStreamDetails[] {
  const live = eventIds.filter((eventId) => world.events.get(eventId)?.phase === 'live');
  return live.flatMap((eventId) =>
    [1, 2].map((channelTypeId) => ({ eventId, channelTypeId, blockedCountries: blockedFor(eventId) })),
  );
}
