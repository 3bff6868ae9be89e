import {
  createContext,
  type ReactNode,
  useContext,
  useDeferredValue,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';

// A recycling list keeps a row in sight by drawing it a second time, over the others. In its own place the row is then
// covered or scrolled away: a screen reader would meet it twice.

/** Beside the list's state: it changes while somebody scrolls, and concerns two of its rows. */
function createStuckItem() {
  const listeners = new Set<() => void>();
  let current: unknown;
  return {
    get: () => current,
    set(item: unknown) {
      current = item;
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

const ListContext = createContext({ items: [] as readonly unknown[], stuckItem: createStuckItem() });

/** Around a list: knows which of its rows is drawn over the others. */
export function StuckRowProvider({ items, children }: { items: readonly unknown[]; children: ReactNode }) {
  const [stuckItem] = useState(createStuckItem);
  return <ListContext value={{ items, stuckItem }}>{children}</ListContext>;
}

function Stuck({ item, children }: StuckRowProps) {
  const { stuckItem } = useContext(ListContext);
  // Before the list is painted, so that there is one of them at any time.
  useLayoutEffect(() => {
    stuckItem.set(item);
    return () => stuckItem.set(undefined);
  }, [stuckItem, item]);
  return children;
}

interface StuckRowProps {
  item: unknown;
  children: ReactNode;
}

/** Around what the list draws over the others. By its item: the list doesn't tell it when its index changes. */
export function StuckRow(props: StuckRowProps) {
  // Who scrolls doesn't wait for it.
  const isDrawn = useDeferredValue(true, false);
  return isDrawn && <Stuck {...props} />;
}

export function useIsCovered(index: number) {
  const { items, stuckItem } = useContext(ListContext);
  return useSyncExternalStore(stuckItem.subscribe, () => {
    const item = stuckItem.get();
    return item !== undefined && items[index] === item;
  });
}
