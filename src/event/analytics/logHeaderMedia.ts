import { ModuleNames } from '#/analytics';
import type { Analytics } from '#/analytics/analyticsTypes';
import { type EventName, EventNames } from '#/analytics/catalogue/eventNames';
import { getCompetitionName, getSportName } from '#/store/content/contentNames';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import type { RootState } from '#/store/storeTypes';
import { LiveMedia } from '../model/eventPageOptions';

const statsEvents = { opened: EventNames.LIVE_STATS_OPENED, closed: EventNames.LIVE_STATS_CLOSED };
const events: Readonly<Record<LiveMedia, { opened: EventName; closed: EventName }>> = {
  [LiveMedia.STREAM]: { opened: EventNames.LIVE_STREAM_OPENED, closed: EventNames.LIVE_STREAM_CLOSED },
  [LiveMedia.TRACKER]: { opened: EventNames.TRACK_LIVE_OPENED, closed: EventNames.TRACK_LIVE_CLOSED },
  [LiveMedia.STATS]: statsEvents,
  [LiveMedia.EXTERNAL_STATS]: statsEvents,
};

interface MediumToggled {
  medium: LiveMedia;
  isOpened: boolean;
  eventId: number;
  /** The league's code, such as "NFL". */
  league: string | undefined;
  state: RootState;
}

/** What customers follow a live event with. */
export function logHeaderMedia(
  analytics: Pick<Analytics, 'log'>,
  { medium, isOpened, eventId, league, state }: MediumToggled,
) {
  const names = events[medium];
  const areStatsClosed = names === statsEvents && !isOpened;
  analytics.log(isOpened ? names.opened : names.closed, () => {
    const event = getEventCMSContent(state, { eventId });
    return {
      sport: getSportName(state, event?.eventTypeId),
      competition: league ?? getCompetitionName(state, event?.competitionId),
      eventId,
      eventName: event?.name,
      module: areStatsClosed ? ModuleNames.LIVE_STATS_MODAL : ModuleNames.LIVE_PAGE_HEADER,
    };
  });
}
