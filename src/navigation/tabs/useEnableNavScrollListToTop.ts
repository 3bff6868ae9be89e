import { type RefObject, useEffect, useEffectEvent } from 'react';
import { throttleTime } from 'rxjs';
import { scrollToTopService } from './scrollToTopService';

interface ScrollableList {
  scrollToOffset(position: { offset: number; animated?: boolean }): void;
}

/** A press on the tab of one of the routes, while it shows, scrolls the list to its top. */
export default function useEnableNavScrollListToTop(
  list: ScrollableList | RefObject<ScrollableList | null> | null,
  routeNames: readonly string[],
  onScrolled?: () => void,
) {
  const answer = useEffectEvent((routeName: string) => {
    const target = list && 'current' in list ? list.current : list;
    if (!target) {
      console.warn(`list reference does not exist for page ${routeName}`);
      return;
    }
    if (!routeNames.includes(routeName)) return;
    target.scrollToOffset({ offset: 0, animated: true });
    onScrolled?.();
  });
  useEffect(() => {
    const subscription = scrollToTopService.getScrollRequests().pipe(throttleTime(500)).subscribe(answer);
    return () => subscription.unsubscribe();
  }, []);
}
