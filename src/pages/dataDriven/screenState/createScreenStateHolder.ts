import { applyScreenAction, type ScreenAction } from './actionMap';
import type { DduiScreenState, ScreenActionServices } from './screenStateTypes';

export type OnScreenAction = (action: ScreenAction, nextState: DduiScreenState) => void;

/** How the customer has left a section that opens by itself. */
export interface SingleCollapsibleData {
  isCollapsed?: boolean;
}

type StoreRecords = (records: DduiScreenState['pricingData'], isHeld: boolean) => void;

/** A press shows what was loaded a while ago, unless it brings the tab anew. */
const showsHeldContent = ({ type, payload }: ScreenAction) =>
  type.endsWith('ClickAction') && !('tabDetails' in payload && payload.tabDetails);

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
  let storeRecords: StoreRecords | undefined;
  const listeners = new Set<() => void>();
  const collapsibles = new Map<string, SingleCollapsibleData>();
  return {
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
    connect(nextServices: ScreenActionServices, nextOnAction?: OnScreenAction, nextStoreRecords?: StoreRecords) {
      services = nextServices;
      onAction = nextOnAction;
      storeRecords = nextStoreRecords;
    },
    dispatch(action: ScreenAction) {
      const { pricingData } = state;
      state = applyScreenAction(state, action, services);
      // Before the rows are drawn: those that don't find their records would be drawn a second time.
      if (state.pricingData !== pricingData) storeRecords?.(state.pricingData, showsHeldContent(action));
      onAction?.(action, state);
      for (const listener of listeners) listener();
    },
    // What single sections remember while the list draws them anew; nobody draws by it.
    getSingleCollapsibleData: (id: string) => collapsibles.get(id),
    updateSingleCollapsibleData: (id: string, data: SingleCollapsibleData) => void collapsibles.set(id, data),
  };
}
