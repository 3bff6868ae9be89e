import { useState } from 'react';
import { withStatistics } from '#/live/model/mediaTypes';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { isLongTailSport } from '../screen/isNewEventPage';
import { EventHeaderMedia, type EventHeaderMediaProps } from './EventHeaderMedia';
import { GameMedia, screensOfMedia } from './GameMedia';
import { useEventMedia } from './useEventMedia';
import { useNewEventHeader } from './useNewEventHeader';

function EarlierMedia(game: EventHeaderMediaProps) {
  const [choice, setChoice] = useState<string>();
  const { media, eventStatus } = useEventMedia(game);
  // Where the page has pills, these lead to the statistics.
  const hasPills = useEventScreenContext().data?.layoutConfig !== undefined;
  const offered = hasPills
    ? media.filter(({ mediaType }) => !screensOfMedia[mediaType])
    : withStatistics(media, eventStatus);
  return (
    <GameMedia
      {...game}
      media={offered}
      choice={choice}
      onChoose={setChoice}
      hasToggle={hasPills && !isLongTailSport(game.eventTypeId)}
    />
  );
}

/** What a live event can be followed with, at the head of a page. */
export function EventMedia({ onWatch, ...game }: EventHeaderMediaProps) {
  const { isNewEventHeader } = useNewEventHeader(game.competitionId);
  return isNewEventHeader ? <EventHeaderMedia {...game} onWatch={onWatch} /> : <EarlierMedia {...game} />;
}
