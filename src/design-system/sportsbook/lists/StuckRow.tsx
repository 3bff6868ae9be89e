import { createContext, type ReactNode, useContext, useDeferredValue, useLayoutEffect, useState } from 'react';

// A recycling list keeps a row in sight by drawing it a second time, over the others. In its own place the row is then
// covered or scrolled away: a screen reader would meet it twice.

const Stick = createContext<(item: unknown) => void>(() => undefined);
const CoveredIndex = createContext(-1);

/** Around a list: knows which of its rows is drawn over the others. */
export function StuckRowProvider({ items, children }: { items: readonly unknown[]; children: ReactNode }) {
  const [stuckItem, setStuckItem] = useState<unknown>();
  return (
    <Stick value={setStuckItem}>
      <CoveredIndex value={stuckItem === undefined ? -1 : items.indexOf(stuckItem)}>{children}</CoveredIndex>
    </Stick>
  );
}

function Stuck({ item, children }: StuckRowProps) {
  const stick = useContext(Stick);
  // Before the list is painted, so that there is one of them at any time.
  useLayoutEffect(() => {
    stick(item);
    return () => stick(undefined);
  }, [stick, item]);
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

export const useIsCovered = (index: number) => useContext(CoveredIndex) === index;
