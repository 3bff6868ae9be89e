import { useEffect, useEffectEvent, useRef } from 'react';

/** As analytics know it. */
export interface GameView {
  eventId: number;
  competition: string | undefined;
  sport: string | undefined;
}

/**
 * Tells when the customer begins to look at a game's statistics, and when they end. A view counts once there is something
 * to see: while it is held back, nothing has been viewed.
 */
export function useLogGameView(
  { eventId, competition, sport }: GameView,
  isHeldBack: boolean,
  log: (change: 'viewed' | 'closed', view: GameView) => void,
) {
  const isViewed = useRef(false);
  const tell = useEffectEvent(log);
  useEffect(() => {
    // What is closed is what was viewed, whatever the game is called by then.
    const view = { eventId, competition, sport };
    if (!isHeldBack && !isViewed.current) {
      isViewed.current = true;
      tell('viewed', view);
    }
    return () => {
      if (isViewed.current) tell('closed', view);
    };
  }, [eventId, competition, sport, isHeldBack]);
  // Who comes back to a view that was hidden views it anew.
  useEffect(() => () => void (isViewed.current = false), []);
}
