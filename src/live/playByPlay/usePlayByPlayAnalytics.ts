import { useEffect, useEffectEvent, useRef } from 'react';
import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { PlayByPlayDocument } from '#/services/documents/live/playByPlay';

interface PlayByPlayEvent {
  eventId: number;
  competition: string | undefined;
  sport: string | undefined;
}

export function logPlayByPlayAnalytics(
  analytics: Dependencies['analytics'],
  eventName: EventName,
  eventLabel: string,
  event: PlayByPlayEvent,
) {
  analytics.log(eventName, {
    eventCategory: EventCategories.SPORTSBOOK,
    eventLabel,
    module: ModuleNames.PLAY_BY_PLAY_MODAL,
    eventName,
    ...event,
  });
}

/** The view counts once there is something to see: while one of the holds is on, nothing has been viewed. */
export function usePlayByPlayAnalytics(
  document: PlayByPlayDocument | undefined,
  holdA: boolean,
  holdB: boolean,
  eventId: number,
  sport: string | undefined,
) {
  const { analytics } = useDependencies();
  const competition = document?.comp;
  const isViewed = useRef(false);
  const logView = useEffectEvent(() => {
    if (isViewed.current) return;
    isViewed.current = true;
    const event = { eventId, competition, sport };
    logPlayByPlayAnalytics(analytics, EventNames.PLAY_BY_PLAY_MODAL_VIEWED, EventLabel.PLAY_BY_PLAY_MODAL, event);
  });
  useEffect(() => {
    if (!holdA && !holdB) logView();
    return () => {
      if (!isViewed.current) return;
      const event = { eventId, competition, sport };
      logPlayByPlayAnalytics(analytics, EventNames.PLAY_BY_PLAY_MODAL_CLOSED, EventLabel.PLAY_BY_PLAY_MODAL, event);
    };
  }, [analytics, eventId, competition, sport, holdA, holdB]);
  // Who comes back to a view that was hidden views it anew.
  useEffect(() => () => void (isViewed.current = false), []);
}
