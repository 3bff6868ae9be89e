/*
 * Turns the open bets of the game data into carousel slides, or shows a single notice when the
 * list is missing or empty.
 */
import { useGameDataContext } from '../data/GameDataProvider';
import { Carousel } from './Carousel';
import { EmptySlide } from './EmptySlide';

/** The customer's open bets on the game. */
export function BetTracking() {
  const { bets = [] } = useGameDataContext();
  if (bets.length === 0) {
    return <EmptySlide title="No bets to track" description="Make a bet and track it live here." />;
  }
  // The bet's id becomes the slide's key, so it must be unique.
  const slides = bets.map(({ betId, name, payout }) => ({
    id: betId,
    content: <EmptySlide title={name} description={payout && `Pays ${payout}`} />,
  }));
  return <Carousel slides={slides} />;
}
