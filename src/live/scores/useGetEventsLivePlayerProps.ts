import { useStateSelector } from '#/store/useStateSelector';
import { getPlayerProps, getPlayerSelections } from '../model/liveRecordSelectors';

interface OfEvent {
  eventId?: number;
  liveStatsEnabled?: boolean;
}

/** What an event's player markets say of their players now, by market id: for views of this room and those above it. */
export const useGetEventsLivePlayerPropsStats = ({ eventId, liveStatsEnabled = true }: OfEvent) =>
  useStateSelector((state) => (eventId && liveStatsEnabled ? getPlayerProps(state, { eventId }) : undefined));

export const useGetEventsLivePlayerSelections = ({ eventId, liveStatsEnabled = true }: OfEvent) =>
  useStateSelector((state) => (eventId && liveStatsEnabled ? getPlayerSelections(state, { eventId }) : undefined));
