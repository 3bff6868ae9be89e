import { useEffect, useRef, useState, type ComponentType, type ReactElement, type Ref } from 'react';
import {
  StyleSheet,
  type FlatList,
  type FlatListProps,
  type StyleProp,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { boxProps } from '../styles/boxProps';
import type { BoxStyleProps } from '../styles/styleProps';
import { focusInBrowser } from './focusInBrowser';

type ListPart = ComponentType | ReactElement | null;
type ViewableItems = { viewableItems: ViewToken[]; changed: ViewToken[] };

export interface ListProps<Item>
  extends
    BoxStyleProps,
    Pick<
      FlatListProps<Item>,
      | 'horizontal'
      | 'scrollEnabled'
      | 'windowSize'
      | 'maxToRenderPerBatch'
      | 'testID'
      | 'onEndReachedThreshold'
      | 'showsHorizontalScrollIndicator'
      | 'showsVerticalScrollIndicator'
      | 'keyboardShouldPersistTaps'
      | 'keyboardDismissMode'
      | 'getItemLayout'
      | 'onScroll'
    > {
  items: readonly Item[];
  itemRenderer: (item: Item, index: number) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  headerComponent?: ListPart;
  footerComponent?: ListPart;
  /** Shown while there are no items. */
  emptyComponent?: ListPart;
  /** Draws with the list that uses the views of rows again. It needs a height, or a width when horizontal. */
  useFlashList?: boolean;
  /** Draws its first rows in one go, not from the top down: for the few that the app starts with. */
  opensAtOnce?: boolean;
  /** Rows of one type share their views. */
  getItemType?: (item: Item, index: number) => string | number | undefined;
  /** Rows that stay in sight at the top while what follows them scrolls. */
  stickyIndices?: readonly number[];
  /** Every row has this height, or width when horizontal. */
  fixedHeight?: number;
  /** The rows of a horizontal list are all as high as the highest. */
  stretchItems?: boolean;
  listRef?: Ref<FlatList<Item>>;
  /** Rows that are drawn before the first scroll. */
  nativeInitialNumToRender?: number;
  handleViewableItemsChanged?: (info: ViewableItems) => void;
  onEndReached?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The platform's lists refuse another function once they are there. */
function useStableHandler(handler: ((info: ViewableItems) => void) | undefined) {
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  const [stableHandler] = useState(() => (info: ViewableItems) => latest.current?.(info));
  return handler && stableHandler;
}

const lengthOf = (length: number) => (_items: unknown, index: number) => ({ length, offset: length * index, index });

/** What both kinds of list take, in the platform's words. */
export function usePlatformListProps<Item>({
  items,
  itemRenderer,
  headerComponent,
  footerComponent,
  emptyComponent,
  fixedHeight,
  stretchItems = false,
  nativeInitialNumToRender,
  stickyIndices,
  handleViewableItemsChanged,
  useFlashList: _useFlashList,
  opensAtOnce: _opensAtOnce,
  listRef: _listRef,
  ...props
}: ListProps<Item>) {
  const { style, rest } = boxProps(useStyleTheme(), props);
  const onViewableItemsChanged = useStableHandler(handleViewableItemsChanged);
  return {
    // What is pressed in the list while the keyboard is open hears of the press.
    keyboardShouldPersistTaps: 'handled' as const,
    // Android takes the finger from a list on a page that scrolls itself.
    nestedScrollEnabled: true,
    ...rest,
    ...focusInBrowser,
    style: StyleSheet.flatten(style),
    data: items,
    renderItem: ({ item, index }: { item: Item; index: number }) => itemRenderer(item, index),
    ListHeaderComponent: headerComponent,
    ListFooterComponent: footerComponent,
    ListEmptyComponent: emptyComponent,
    ...(stickyIndices?.length && { stickyHeaderIndices: [...stickyIndices] }),
    ...(nativeInitialNumToRender !== undefined && { initialNumToRender: nativeInitialNumToRender }),
    ...(fixedHeight !== undefined && { getItemLayout: lengthOf(fixedHeight) }),
    ...(stretchItems && { contentContainerStyle: { alignItems: 'stretch' as const } }),
    ...(onViewableItemsChanged && { onViewableItemsChanged }),
  };
}
