/*
 * Builds the loggers of the box score, each bound to its event name, and reports through
 * useLogGameView when the screen is viewed or closed. Callers pass just what is particular to a
 * press; the rest is merged in here.
 */
import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { type GameView, useLogGameView } from '../screen/useLogGameView';

type Log = (properties: Readonly<Record<string, unknown>>) => void;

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

const changes = { viewed: EventNames.BOX_SCORE_MODAL_VIEWED, closed: EventNames.BOX_SCORE_MODAL_CLOSED };

/**
 * Only the viewed and closed events depend on isHeldBack; the loggers returned here send whenever
 * they are called.
 */
export function useBoxScoreAnalytics(view: GameView, isHeldBack: boolean): BoxScoreAnalytics {
  const { analytics } = useDependencies();
  useLogGameView(view, isHeldBack, (change, viewed) => analytics.log(changes[change], { ...common, ...viewed }));

  // Later spreads win: a field of the view replaces one of the same name from the caller, and both
  // replace the common ones.
  const logger =
    (eventName: EventName): Log =>
    (properties) =>
      analytics.log(eventName, { ...common, ...properties, ...view });
  return {
    logPlayerMarketsExpanded: logger(EventNames.BOX_SCORE_PLAYER_MARKETS_EXPANDED),
    logPlayerMarketsCollapsed: logger(EventNames.BOX_SCORE_PLAYER_MARKETS_COLLAPSED),
    logPlayerMarketsTabSelected: logger(EventNames.BOX_SCORE_PLAYER_MARKETS_TAB_VIEWED),
    logTeamSelected: logger(EventNames.BOX_SCORE_TEAM_SELECTED),
  };
}
