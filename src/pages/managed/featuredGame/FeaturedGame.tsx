import { GameMedia } from '#/event/media/GameMedia';
import { type PageOfGame, useFeaturedGame } from './useFeaturedGame';

interface FeaturedGameProps {
  eventId: number;
  page: PageOfGame;
  /** The media type that the customer has chosen last. */
  choice: string | undefined;
  /** Without it the page has a switch of its own. */
  onChoose?(mediaType: string): void;
}

/** The game above a page's markets. It knows by itself what there is to see: the page may be at another tab meanwhile. */
export function FeaturedGame({ eventId, page, ...choice }: FeaturedGameProps) {
  const { game, media } = useFeaturedGame(eventId, page);
  return <GameMedia {...game} {...choice} media={media} isAlone />;
}
