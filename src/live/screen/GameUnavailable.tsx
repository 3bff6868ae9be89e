import { PageFailed } from '#/navigation/emptyStates/PageFailed';
import { PageNotFound } from '#/navigation/emptyStates/PageNotFound';
import { NothingYet } from './NothingYet';

interface GameUnavailableProps {
  /** The service doesn't have the game: asking again won't help. */
  isMissing: boolean;
  /** The page around it shows the game, which is there in any case. */
  isWithinPage: boolean;
  onRetry(): void;
}

/** In place of a game's statistics. */
export function GameUnavailable({ isMissing, isWithinPage, onRetry }: GameUnavailableProps) {
  if (!isMissing) return <PageFailed onRetry={onRetry} />;
  return isWithinPage ? <NothingYet /> : <PageNotFound />;
}
