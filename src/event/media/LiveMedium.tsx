import { LiveMedia } from '../model/eventPageOptions';
import { BvpMedia } from './BvpMedia';
import { useTracker } from './tracker/findTracker';
import { TrackerMedia } from './tracker/TrackerMedia';

interface LiveMediumProps {
  eventId: number;
  eventTypeId: number | undefined;
  competitionId: number | undefined;
  /** Its place is kept until it is known. */
  medium: LiveMedia | undefined;
  /** The page around it asks for no scores. */
  isAlone?: boolean;
}

/** What a customer follows a game with: our own tracker where it serves the game, else the video service's page. */
export function LiveMedium({ eventId, eventTypeId, competitionId, medium, isAlone = false }: LiveMediumProps) {
  const tracker = useTracker({ eventTypeId, competitionId });
  return tracker && medium === LiveMedia.TRACKER ? (
    <TrackerMedia eventId={eventId} tracker={tracker} isAlone={isAlone} />
  ) : (
    <BvpMedia eventId={eventId} medium={medium} />
  );
}
