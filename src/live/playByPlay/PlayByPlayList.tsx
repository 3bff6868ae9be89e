import { type ReactElement, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { useWhenShown } from '#/config/rendering/useWhenShown';
import { List } from '#/design-system/sportsbook/lists/List';
import { NothingYet } from '../screen/NothingYet';
import { RowType } from './data/vocabulary';
import type { PlayByPlayRow } from './rows/rowRecords';
import { renderPlayByPlayRow } from './views/renderPlayByPlayRow';

interface ScrollRequest {
  rowKey: string | undefined;
  rows: readonly { key: string }[];
  scrollToIndex(index: number): void;
  shouldScroll: boolean;
}

/** Brings a row into view when its key is named, once the list holds the rows of that moment. */
function useScrollToIndexByRowKey({ rowKey, rows, scrollToIndex, shouldScroll }: ScrollRequest) {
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

interface PlayByPlayListProps {
  rows: readonly PlayByPlayRow[];
  /** The section that the customer has closed last, unless they have opened one since. */
  closedKey: string | undefined;
  footerComponent: ReactElement | null;
}

const sectionHeads: readonly RowType[] = [RowType.Drive, RowType.Period, RowType.Inning];

/** The head of a long section stays in sight, so that it can be closed from anywhere in it. */
export function PlayByPlayList({ rows, closedKey, footerComponent }: PlayByPlayListProps) {
  const list = useRef<FlatList<PlayByPlayRow>>(null);
  const [firstVisible, setFirstVisible] = useState(0);
  const scrollToIndex = (index: number) => list.current?.scrollToIndex({ index, animated: false });
  // A list holds on to what the customer sees: who looks at the latest section would lose sight of the next one.
  useScrollToIndexByRowKey({ rowKey: rows[0]?.key, rows, scrollToIndex, shouldScroll: firstVisible === 0 });
  useScrollToIndexByRowKey({
    rowKey: closedKey,
    rows,
    scrollToIndex,
    // What the customer sees closing in its place stays there.
    shouldScroll: rows.findIndex(({ key }) => key === closedKey) < firstVisible,
  });
  return (
    <List
      fill
      useFlashList
      listRef={list}
      backgroundColor="screen"
      items={rows}
      itemRenderer={renderPlayByPlayRow}
      keyExtractor={({ type, key }) => `${type}-${key}`}
      getItemType={({ type }) => type}
      stickyIndices={rows.flatMap(({ type }, index) => (sectionHeads.includes(type) ? [index] : []))}
      handleViewableItemsChanged={({ viewableItems }) => setFirstVisible(viewableItems[0]?.index ?? 0)}
      emptyComponent={<NothingYet />}
      footerComponent={footerComponent}
    />
  );
}
