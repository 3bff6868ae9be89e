import { useEffect, useEffectEvent, useRef } from 'react';
import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';

type Properties = Readonly<Record<string, unknown>>;
type Log = (properties: Properties) => void;

export interface BoxScoreAnalytics {
  logPlayerMarketsExpanded: Log;
  logPlayerMarketsCollapsed: Log;
  logPlayerMarketsTabSelected: Log;
  logTeamSelected: Log;
}

const common = {
  module: ModuleNames.BOX_SCORE_MODAL,
  eventLabel: EventLabel.BOX_SCORE_MODAL,
  eventCategory: EventCategories.SPORTSBOOK,
};

/** The view counts once there is something to see: while one of the holds is on, nothing has been viewed. */
export function useBoxScoreAnalytics(
  eventId: number | undefined,
  competition: string | undefined,
  sport: string | undefined,
  holdA: boolean,
  holdB: boolean,
): BoxScoreAnalytics {
  const { analytics } = useDependencies();
  const event = { eventId, competition, sport };
  const logBoxScoreAnalytic = (eventName: EventName, properties: Properties) =>
    analytics.log(eventName, { ...common, ...properties });
  const logger =
    (eventName: EventName): Log =>
    (properties) =>
      logBoxScoreAnalytic(eventName, { ...properties, ...event });

  const isViewed = useRef(false);
  const logView = useEffectEvent(() => {
    if (isViewed.current) return;
    isViewed.current = true;
    logBoxScoreAnalytic(EventNames.BOX_SCORE_MODAL_VIEWED, event);
  });
  useEffect(() => {
    if (!holdA && !holdB) logView();
    return () => {
      if (!isViewed.current) return;
      analytics.log(EventNames.BOX_SCORE_MODAL_CLOSED, { ...common, eventId, competition, sport });
    };
  }, [analytics, eventId, competition, sport, holdA, holdB]);
  // Who comes back to a view that was hidden views it anew.
  useEffect(() => () => void (isViewed.current = false), []);

  return {
    logPlayerMarketsExpanded: logger(EventNames.BOX_SCORE_PLAYER_MARKETS_EXPANDED),
    logPlayerMarketsCollapsed: logger(EventNames.BOX_SCORE_PLAYER_MARKETS_COLLAPSED),
    logPlayerMarketsTabSelected: logger(EventNames.BOX_SCORE_PLAYER_MARKETS_TAB_VIEWED),
    logTeamSelected: logger(EventNames.BOX_SCORE_TEAM_SELECTED),
  };
}
