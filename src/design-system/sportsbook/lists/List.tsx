import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { FlatList, type LayoutChangeEvent, View, type ViewProps } from 'react-native';
import { usePlatformListProps, type ListProps } from './listProps';
import { StuckRow, StuckRowProvider, useIsCovered } from './StuckRow';
import { useDrawnPart } from './useDrawnPart';
import { usePressInView } from './usePressInView';
import { useReadingOrder } from './useReadingOrder';

interface ListCellProps extends ViewProps {
  ref?: Ref<View>;
  index: number;
}

const outOfReach = { 'aria-hidden': true, inert: true };

/** The place of a row in a recycling list. */
function ListCell({ ref, onLayout, index, ...props }: ListCellProps) {
  const cell = useRef<View>(null);
  useImperativeHandle(ref, () => cell.current as View, []);
  useReadingOrder(cell, index);
  const isCovered = useIsCovered(index);
  function tellSize(event: LayoutChangeEvent) {
    if (!onLayout) return;
    try {
      onLayout(event);
    } catch {
      // The measure of a row that the list no longer has: the list takes it for one that it ought to know.
    }
  }
  return <View {...props} ref={cell} {...(isCovered && outOfReach)} onLayout={tellSize} />;
}

/** What a header is made of lies among the rows: its first part may stay in sight above them. */
const headerStyle = { display: 'contents' } as const;

const isRow = (item: unknown) => item !== undefined;

/** Services may give several rows one id. A recycling list would take them for one row, and leave a gap where it has none. */
function listKeys<Item>(items: readonly Item[], keyOf: (item: Item, index: number) => string): string[] {
  const counts = new Map<string, number>();
  return items.map((item, index) => {
    const key = keyOf(item, index);
    const count = counts.get(key) ?? 0;
    counts.set(key, count + 1);
    return count === 0 ? key : `${key}-${count}`;
  });
}

/**
 * Beside scrolling, the library looks for the row that stays in sight only when it gets other indices: it has to look again
 * when the rows above have been measured, or filled.
 */
const tellAnew = (indices: readonly number[] | undefined, _contentHeight: number) => indices && [...indices];

function PlainList<Item>({ listRef, ...props }: ListProps<Item>) {
  return <FlatList {...usePlatformListProps(props)} ref={listRef} />;
}

function RecyclingList<Item>({ listRef, opensAtOnce = false, ...props }: ListProps<Item>) {
  const recyclingList = useRef<FlashListRef<Item>>(null);
  const [contentHeight, setContentHeight] = useState(0);
  // The library counts from the first row, also where it has moved the list itself, of which it tells nobody. What the
  // header has grown by since the last scroll isn't part of that.
  const headerAtScroll = useRef<number>(undefined);
  function getOffset() {
    const list = recyclingList.current;
    if (!list || headerAtScroll.current === undefined) return 0;
    return list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset() + headerAtScroll.current;
  }
  const keepPressInView = usePressInView({
    getView: () => recyclingList.current?.getNativeScrollRef() as Partial<View> | undefined,
    getOffset,
    scrollTo: (offset) => recyclingList.current?.scrollToOffset({ offset, animated: true }),
  });
  useImperativeHandle(listRef, () => recyclingList.current as never);
  const {
    getItemLayout: _getItemLayout,
    initialNumToRender: _initialNumToRender,
    renderItem,
    keyExtractor,
    getItemType,
    onScroll,
    ...flashListProps
  } = usePlatformListProps(props);
  const keys = keyExtractor && listKeys(props.items, keyExtractor);
  const { maxHeight, drawDistance } = useDrawnPart(keys ?? props.items, opensAtOnce || props.horizontal === true);
  return (
    <StuckRowProvider items={props.items}>
      <FlashList
        {...flashListProps}
        style={{ ...flashListProps.style, maxHeight }}
        ListHeaderComponentStyle={headerStyle}
        // When its last rows go behind another view, the library still asks about them.
        keyExtractor={keys && ((_item, index) => keys[index] ?? String(index))}
        getItemType={getItemType && ((item, index) => (isRow(item) ? getItemType(item, index) : undefined))}
        renderItem={({ target, ...row }) =>
          target === 'StickyHeader' ? <StuckRow item={row.item}>{renderItem(row)}</StuckRow> : renderItem(row)
        }
        CellRendererComponent={ListCell}
        drawDistance={drawDistance}
        stickyHeaderIndices={tellAnew(flashListProps.stickyHeaderIndices, contentHeight)}
        onContentSizeChange={flashListProps.stickyHeaderIndices && ((_width, height) => setContentHeight(height))}
        onLayout={keepPressInView}
        onScroll={(event) => {
          headerAtScroll.current = recyclingList.current?.getFirstItemOffset();
          onScroll?.(event);
        }}
        ref={recyclingList}
      />
    </StuckRowProvider>
  );
}

/** Draws only the rows near the visible part. */
export const List = <Item,>(props: ListProps<Item>) =>
  props.useFlashList ? <RecyclingList {...props} /> : <PlainList {...props} />;
