import { useWhenShown } from '#/config/rendering/useWhenShown';

interface ScrollRequest {
  rowKey: string | undefined;
  rows: readonly { key: string }[];
  scrollToIndex(index: number): void;
  shouldScroll: boolean;
}

/** Brings a row into view when its key is named, once the list holds the rows of that moment. */
export function useScrollToIndexByRowKey({ rowKey, rows, scrollToIndex, shouldScroll }: ScrollRequest) {
  function scroll() {
    const index = rows.findIndex(({ key }) => key === rowKey);
    if (index >= 0) scrollToIndex(index);
  }
  useWhenShown(rowKey, (isBack) => {
    if (isBack || !shouldScroll || rowKey === undefined) return undefined;
    const timer = setTimeout(scroll);
    return () => clearTimeout(timer);
  });
}
