/*
 * Logs the changes of the view that useLogGameView reports and hands back a function for other
 * events, both through one inner function so that they share category, module and view fields.
 */
import { EventCategories, EventLabel, EventNames, ModuleNames } from '#/analytics';
import type { EventName } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { type GameView, useLogGameView } from '../screen/useLogGameView';

const changes = { viewed: EventNames.PLAY_BY_PLAY_MODAL_VIEWED, closed: EventNames.PLAY_BY_PLAY_MODAL_CLOSED };

/** Tells of the view; what it gives tells of a section or, without a label, of the whole. */
export function usePlayByPlayAnalytics(currentView: GameView, isHeldBack: boolean) {
  const { analytics } = useDependencies();
  // The view is spread last, so a field of its own would win over one of the same name above it.
  function log(eventName: EventName, eventLabel: string, view: GameView) {
    analytics.log(eventName, {
      eventCategory: EventCategories.SPORTSBOOK,
      eventLabel,
      module: ModuleNames.PLAY_BY_PLAY_MODAL,
      eventName,
      ...view,
    });
  }
  useLogGameView(currentView, isHeldBack, (change, view) => log(changes[change], EventLabel.PLAY_BY_PLAY_MODAL, view));
  return (eventName: EventName, eventLabel: string = EventLabel.PLAY_BY_PLAY_MODAL) =>
    log(eventName, eventLabel, currentView);
}
