import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { useOutsideState } from '#/config/rendering/useOutsideState';
import { useLogScreenParam } from '#/analytics/screens/screenParamHooks';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { Analytics } from '#/analytics/analyticsTypes';
import type { RouteName } from '#/config/routes/routeNames';
import { useHostScreenIsActive } from '#/services/http/hooks/useHostScreenIsActive';
import { ReceiveMarketSource } from '#/store/content/contentActions';
import { linkedRecords, pageRecords } from '#/store/content/broughtRecords';
import { useBringRecords } from '#/store/content/useBringRecords';
import type { ScreenAction } from './actionMap';
import { createScreenStateHolder, type OnScreenAction, type SingleCollapsibleData } from './createScreenStateHolder';
import { initializeScreenState } from './initialStates';
import type { DataDrivenUiItem, DduiScreenState } from './screenStateTypes';

/** Markets find their records in the store: what the selected tab brings goes there. */
function useAddScanDataToStore() {
  const bringRecords = useBringRecords();
  return (records: DduiScreenState['pricingData'], isHeld: boolean) => {
    if (Object.values(records).every((ofKind) => Object.keys(ofKind).length === 0)) return;
    // Of a market that has been suspended since, held content doesn't know.
    bringRecords(isHeld ? linkedRecords(records, ReceiveMarketSource.Unknown) : pageRecords(records));
  };
}

/** Pages refresh behind others, too, and reports carry the name of the screen in front: the last of each kind waits. */
function useAnalyticsOfPage(): Analytics {
  const { analytics } = useDependencies();
  const isInFront = useHostScreenIsActive();
  const [waiting] = useState(() => new Map<string, Parameters<Analytics['log']>>());
  useEffect(() => {
    if (!isInFront) return;
    for (const event of waiting.values()) analytics.log(...event);
    waiting.clear();
  }, [analytics, isInFront, waiting]);
  return { ...analytics, log: (...event) => (isInFront ? analytics.log(...event) : void waiting.set(event[0], event)) };
}

/** The page's state and the functions that change it; those stay the same for the life of the screen. */
function useScreenContextReducer(initialState: DduiScreenState, onAction?: OnScreenAction) {
  const analytics = useAnalyticsOfPage();
  const logScreenParam = useLogScreenParam();
  const addScanDataToStore = useAddScanDataToStore();
  const [holder] = useState(() => createScreenStateHolder(initialState));
  const state = useOutsideState(holder.subscribe, holder.getState);
  useLayoutEffect(() => holder.connect({ analytics, logScreenParam }, onAction, addScanDataToStore));
  const { dispatch, getSingleCollapsibleData, updateSingleCollapsibleData } = holder;
  return { state, dispatch, getSingleCollapsibleData, updateSingleCollapsibleData };
}

/** How many live components stand for each key, while a list that recycles its rows makes them anew. */
function createInstanceCounts() {
  const counts = new Map<string, number>();
  return {
    /** Counts one more; true for the first. */
    isFirstComponentInstance(key: string) {
      const count = (counts.get(key) ?? 0) + 1;
      counts.set(key, count);
      return count === 1;
    },
    hasComponentInstance: (key: string) => counts.has(key),
    removeFromComponentInstanceCounts(key: string) {
      const count = counts.get(key) ?? 0;
      if (count > 1) counts.set(key, count - 1);
      else counts.delete(key);
    },
  };
}

interface ScrollPosTracking {
  /** The last sideways offset of the page's tab bar. */
  tabBarScrollPosRef: RefObject<number>;
  /** With `force` the bar that takes the place of this one scrolls there. */
  setTabBarScrollPos(offset: number, force?: boolean): void;
  /** Another number whenever the other bars have to scroll there. */
  tabBarScrollForceAdjust: number;
}

export interface DduiScreenContextValue {
  state: Partial<DduiScreenState>;
  /** What the page was opened with: it stands in the state from the first drawing. */
  firstItems?: readonly DataDrivenUiItem[];
  dispatch(action: ScreenAction): void;
  getSingleCollapsibleData(id: string): SingleCollapsibleData | undefined;
  updateSingleCollapsibleData(id: string, data: SingleCollapsibleData): void;
  isFirstComponentInstance(key: string): boolean;
  hasComponentInstance(key: string): boolean;
  removeFromComponentInstanceCounts(key: string): void;
  scrollPosTracking: ScrollPosTracking;
}

const nothing = () => undefined;

/** For components that stand on no such page. */
const DduiScreenContext = createContext<DduiScreenContextValue>({
  state: {},
  dispatch: nothing,
  getSingleCollapsibleData: () => ({}),
  updateSingleCollapsibleData: nothing,
  isFirstComponentInstance: () => false,
  hasComponentInstance: () => false,
  removeFromComponentInstanceCounts: nothing,
  scrollPosTracking: { tabBarScrollPosRef: { current: 0 }, setTabBarScrollPos: nothing, tabBarScrollForceAdjust: 0 },
});

export const useDduiScreenContext = () => useContext(DduiScreenContext);

function useInitiateScrollPosTracking(): ScrollPosTracking {
  const tabBarScrollPosRef = useRef(0);
  const hasMoved = useRef(false);
  const [tabBarScrollForceAdjust, setAdjustCount] = useState(0);
  // The record is new only when a bar has to scroll.
  return useMemo(
    () => ({
      tabBarScrollPosRef,
      tabBarScrollForceAdjust,
      setTabBarScrollPos(offset, force = false) {
        if (offset !== tabBarScrollPosRef.current) hasMoved.current = true;
        tabBarScrollPosRef.current = offset;
        if (!force || !hasMoved.current) return;
        hasMoved.current = false;
        setAdjustCount((count) => count + 1);
      },
    }),
    [tabBarScrollForceAdjust],
  );
}

interface DduiScreenProviderProps {
  children: ReactNode;
  /** Chooses the kind of page. */
  routeName: RouteName;
  items?: readonly DataDrivenUiItem[];
  onAction?: OnScreenAction;
}

/** Carries the state of a page that the gateway lays out to all of its components. */
export function DduiScreenProvider({ children, routeName, items, onAction }: DduiScreenProviderProps) {
  const [first] = useState(() => ({ state: initializeScreenState(routeName, items), items }));
  const [instances] = useState(createInstanceCounts);
  const reducer = useScreenContextReducer(first.state, onAction);
  const scrollPosTracking = useInitiateScrollPosTracking();
  return (
    <DduiScreenContext value={{ ...reducer, ...instances, scrollPosTracking, firstItems: first.items }}>
      {children}
    </DduiScreenContext>
  );
}
