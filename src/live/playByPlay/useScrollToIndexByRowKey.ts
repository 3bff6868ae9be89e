import { useEffect, useEffectEvent } from 'react';

interface ScrollRequest {
  rowKey: string | undefined;
  rows: readonly { key: string }[];
  scrollToIndex(index: number): void;
  shouldScroll: boolean;
}

/** Brings a row into view when its key is named, once the list holds the rows of that moment. */
export function useScrollToIndexByRowKey({ rowKey, rows, scrollToIndex, shouldScroll }: ScrollRequest) {
  const scroll = useEffectEvent(() => {
    const index = rows.findIndex(({ key }) => key === rowKey);
    if (index >= 0) scrollToIndex(index);
  });
  const isWanted = useEffectEvent(() => shouldScroll && rowKey !== undefined);
  useEffect(() => {
    if (!isWanted()) return undefined;
    const timer = setTimeout(() => scroll());
    return () => clearTimeout(timer);
  }, [rowKey]);
}
