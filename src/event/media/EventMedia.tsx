import { useState } from 'react';
import { useEventScreenContext } from '../screen/EventScreenContext';
import { EventHeaderMedia, type EventHeaderMediaProps } from './EventHeaderMedia';
import { GameMedia, screensOfMedia } from './GameMedia';
import { useEventMedia } from './useEventMedia';
import { useNewEventHeader } from './useNewEventHeader';

function EarlierMedia(game: Omit<EventHeaderMediaProps, 'hasStats'>) {
  const [choice, setChoice] = useState<string>();
  const { media } = useEventMedia(game);
  // Where the page has pills, these lead to the statistics.
  const hasPills = useEventScreenContext().selectedPill !== '';
  const offered = hasPills ? media.filter(({ mediaType }) => !screensOfMedia[mediaType]) : media;
  return <GameMedia {...game} media={offered} choice={choice} onChoose={setChoice} />;
}

/** What a live event can be followed with, at the head of a page. */
export function EventMedia({ hasStats, onWatch, ...game }: EventHeaderMediaProps) {
  const { isNewEventHeader } = useNewEventHeader(game.competitionId);
  return isNewEventHeader ? (
    <EventHeaderMedia {...game} hasStats={hasStats} onWatch={onWatch} />
  ) : (
    <EarlierMedia {...game} />
  );
}
