import { createContext, use, useEffect, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Subject } from 'rxjs';

/** By how much a game's header has grown: it holds more while the game is on. */
export const HeaderGrowthContext = createContext(new Subject<number>());

/**
 * For a list below the header: what the customer is reading, or about to press, stays where it is on the screen. At the
 * list's beginning it moves, or its first rows would vanish.
 */
export function usePlaceBelowHeader<Item>() {
  const growth = use(HeaderGrowthContext);
  const listRef = useRef<FlatList<Item>>(null);
  const offset = useRef(0);
  useEffect(() => {
    const subscription = growth.subscribe((by) => {
      if (offset.current <= 0) return;
      listRef.current?.scrollToOffset({ offset: Math.max(0, offset.current + by), animated: false });
    });
    return () => subscription.unsubscribe();
  }, [growth]);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };
  return { listRef, onScroll };
}
