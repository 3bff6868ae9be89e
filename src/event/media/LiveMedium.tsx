import { BvpMedia } from './player/BvpMedia';
import { useTracker } from './tracker/findTracker';
import { TrackerMedia } from './tracker/TrackerMedia';

/** What the services call a tracker, and a video. */
export const TRACKER = 'viz';
export const VIDEO = 'vid';

export interface GameShown {
  eventId: number;
  eventTypeId: number | undefined;
  competitionId: number | undefined;
  /** The page around it asks for no scores. */
  isAlone?: boolean;
}

interface LiveMediumProps extends GameShown {
  /** Its place is kept until it is known. */
  contentType: string | undefined;
  /** Where our own tracker serves the game, it takes the place of the page. */
  isTracker?: boolean;
  /** The pills above it open and close it. */
  isUnderPills?: boolean;
}

/** What a customer follows a game with: our own tracker where it serves the game, else the video service's page. */
export function LiveMedium({
  contentType,
  isTracker = false,
  competitionId,
  isAlone = false,
  isUnderPills = false,
  ...game
}: LiveMediumProps) {
  const tracker = useTracker({ competitionId, eventTypeId: game.eventTypeId });
  return tracker && isTracker ? (
    <TrackerMedia eventId={game.eventId} tracker={tracker} isAlone={isAlone} isUnderPills={isUnderPills} />
  ) : (
    <BvpMedia {...game} contentType={contentType} />
  );
}
