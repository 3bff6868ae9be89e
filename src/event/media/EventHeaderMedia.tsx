import { useEffect, useEffectEvent } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { MediaTypes } from '#/live/model/liveVocabulary';
import { NewPillBar } from '#/event/media/NewPillBar';
import { KeptViews } from '#/navigation/frame/KeptViews';
import { logHeaderMedia } from '../analytics/logHeaderMedia';
import { LiveMedia, PillsOptions } from '../model/eventPageOptions';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { LiveMedium, TRACKER, VIDEO } from './LiveMedium';
import { useEventMedia } from './useEventMedia';
import { listMediaPills } from './listMediaPills';
import { useSelectedMedia } from './useSelectedMedia';

const contentTypes: Readonly<Record<LiveMedia, string>> = {
  [LiveMedia.STREAM]: VIDEO,
  [LiveMedia.TRACKER]: TRACKER,
  [LiveMedia.STATS]: 'mstats',
  [LiveMedia.EXTERNAL_STATS]: 'mstats',
};

export interface EventHeaderMediaProps {
  eventId: number;
  eventTypeId: number;
  competitionId: number | undefined;
  /** What the customer watches needs its room. */
  onWatch?(isWatching: boolean): void;
}

/** Stream, tracker and statistics of a live event, each one press away. */
export function EventHeaderMedia({ eventId, eventTypeId, competitionId, onWatch }: EventHeaderMediaProps) {
  const { analytics, store } = useDependencies();
  const { data, selectedPill, handlePillSelected } = useEventScreenContext();
  const { media, eventStatus, hasOwnTracker } = useEventMedia({ eventId, eventTypeId, competitionId });
  const offered = media.map(({ mediaType }) => mediaType);
  // Our own tracker draws the score: it needs no word from whoever lists the media.
  const currentEventMediaTypes = hasOwnTracker && offered.length > 0 ? [...offered, MediaTypes.VISUALIZATION] : offered;
  const { selectedMedia, setSelectedMedia } = useSelectedMedia({ competitionId, currentEventMediaTypes });
  const pills = listMediaPills({ currentEventMediaTypes, eventTypeId, eventStatus });
  // They open below, where the page of a game has its odds. Other pages have no such place.
  const hasRoomForStats = selectedPill !== '';
  const isStatsOpen = selectedPill === PillsOptions.STATS;

  const isWatching = selectedMedia !== undefined && media.length > 0;
  const tellIsWatching = useEffectEvent((watching: boolean) => onWatch?.(watching));
  useEffect(() => {
    tellIsWatching(isWatching);
    return () => tellIsWatching(false);
  }, [isWatching]);

  function toggle(medium: LiveMedia) {
    const isOpened = medium === LiveMedia.STATS ? !isStatsOpen : medium !== selectedMedia;
    // The statistics take the place of the odds: what the customer watches goes on above them.
    if (medium === LiveMedia.STATS) handlePillSelected(isOpened ? PillsOptions.STATS : PillsOptions.ODDS);
    else setSelectedMedia(isOpened ? medium : undefined);
    const league = data?.eventInfo?.comp;
    logHeaderMedia(analytics, { medium, isOpened, eventId, league, state: store.getState() });
  }
  return (
    <>
      <NewPillBar
        pills={hasRoomForStats ? pills : pills.filter(({ id }) => id !== LiveMedia.STATS)}
        selectedMedia={selectedMedia}
        isStatsOpen={isStatsOpen}
        onPillPressCallback={toggle}
      />
      {isWatching && (
        <Column backgroundColor="primaryAccent" testID="live-media-container">
          <KeptViews
            selectedId={selectedMedia}
            draw={(medium) => (
              <LiveMedium
                eventId={eventId}
                eventTypeId={eventTypeId}
                competitionId={competitionId}
                contentType={contentTypes[medium]}
                isTracker={medium === LiveMedia.TRACKER}
                isUnderPills
              />
            )}
          />
        </Column>
      )}
    </>
  );
}
