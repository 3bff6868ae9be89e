import { useImperativeHandle, useRef } from 'react';
import { FlatList, type View, type ViewStyle } from 'react-native';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { usePlatformListProps, type ListProps } from './listProps';
import { useInputAboveKeyboard } from './useInputAboveKeyboard';
import { usePressInView } from './usePressInView';

interface UnreachedRow {
  index: number;
  averageItemLength: number;
}

/** Nobody knows yet where a row lies that isn't drawn: the list goes about there, draws it, and then goes to it. */
function reachRow(list: FlatList | null, { index, averageItemLength }: UnreachedRow) {
  list?.scrollToOffset({ offset: index * averageItemLength, animated: false });
  setTimeout(() => {
    if (list && index < (list.props.data?.length ?? 0)) list.scrollToIndex({ index });
  }, 100);
}

/** A browser scrolls what gets the focus into sight, and would take it for seen behind a footer. */
const clearOfFooter = (height: number) => ({ scrollPaddingBottom: Math.max(0, height) }) as ViewStyle;

interface KeyboardAvoidingListProps<Item> extends ListProps<Item> {
  /** Scroll room beyond the keyboard, in points; negative to take a footer's height off. */
  additionalScrollHeight?: number;
  /** False leaves the keyboard to the Android window. */
  enableOnAndroid?: boolean;
  /** Scrolls back to where the list was when the keyboard goes. */
  enableResetScrollToCoords?: boolean;
}

/** A list whose input in use stays above the keyboard. */
export function KeyboardAvoidingList<Item>({
  additionalScrollHeight = 0,
  enableOnAndroid = true,
  enableResetScrollToCoords = false,
  ...props
}: KeyboardAvoidingListProps<Item>) {
  const list = useRef<FlatList<Item>>(null);
  useImperativeHandle(props.listRef, () => list.current as FlatList<Item>);
  const { onScroll, ...platformProps } = usePlatformListProps(props);
  const { keyboardRoom, getOffset, rememberOffset } = useInputAboveKeyboard(list, {
    additionalScrollHeight,
    isEnabled: enableOnAndroid || !isAndroidDevice,
    shouldReturn: enableResetScrollToCoords,
  });
  const keepPressInView = usePressInView({
    getView: () => list.current?.getNativeScrollRef() as Partial<View> | undefined,
    getOffset,
    scrollTo: (offset) => list.current?.scrollToOffset({ offset }),
  });
  return (
    <FlatList
      {...platformProps}
      ref={list}
      style={[platformProps.style, clearOfFooter(additionalScrollHeight)]}
      contentContainerStyle={{ paddingBottom: keyboardRoom }}
      scrollEventThrottle={16}
      onLayout={keepPressInView}
      onScrollToIndexFailed={(row) => reachRow(list.current, row)}
      onScroll={(event) => {
        rememberOffset(event);
        onScroll?.(event);
      }}
    />
  );
}
