import { applyScreenAction, type ScreenAction } from './actionMap';
import type { DduiScreenState, ScreenActionServices } from './screenStateTypes';

export type OnScreenAction = (action: ScreenAction, nextState: DduiScreenState) => void;

const silent: ScreenActionServices = {
  analytics: { log: () => undefined, getCurrentScreenParams: () => undefined },
  logScreenParam: () => undefined,
};

/**
 * The state of one page, apart from its drawing. Actions log events while they run: here each runs once, whatever React
 * does with its updates, and several in one turn see each other's results.
 */
export function createScreenStateHolder(initialState: DduiScreenState) {
  let state = initialState;
  let services = silent;
  let onAction: OnScreenAction | undefined;
  const listeners = new Set<() => void>();
  const collapsibles = new Map<string, unknown>();
  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    connect(nextServices: ScreenActionServices, nextOnAction: OnScreenAction | undefined) {
      services = nextServices;
      onAction = nextOnAction;
    },
    dispatch(action: ScreenAction) {
      state = applyScreenAction(state, action, services);
      onAction?.(action, state);
      for (const listener of listeners) listener();
    },
    // What single sections remember while the list draws them anew; nobody draws by it.
    getSingleCollapsibleData: (id: string) => collapsibles.get(id),
    updateSingleCollapsibleData: (id: string, data: unknown) => void collapsibles.set(id, data),
  };
}
