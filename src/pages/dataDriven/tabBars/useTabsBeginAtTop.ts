import type { RefObject } from 'react';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import type { DduiScreenState } from '../screenState/screenStateTypes';

/** What a recycling list can tell and do, as far as tabs need it. */
export interface TabbedList {
  getLayout(index: number): { y: number } | undefined;
  getAbsoluteLastScrollOffset(): number;
  scrollToIndex(position: { index: number; animated?: boolean }): unknown;
}

function useBeginAtBar(list: RefObject<TabbedList | null>, selectedTabId: string | undefined, bar: number | undefined) {
  useWhenOpened(selectedTabId, () => {
    if (bar === undefined || !list.current) return;
    const top = list.current.getLayout(bar)?.y;
    if (top === undefined || list.current.getAbsoluteLastScrollOffset() <= top) return;
    // By index: to an offset, the list would go only to come back to the row that it has shown before.
    list.current.scrollToIndex({ index: bar, animated: false });
  });
}

/** Where the bar stays in sight while the list scrolls, another tab begins right below it, not in its middle. */
export function useTabsBeginAtTop(list: RefObject<TabbedList | null>, state: Partial<DduiScreenState>) {
  const stickyIndices = state.listData?.stickyIndices ?? [];
  useBeginAtBar(list, (state.topLevelTabBarData ?? state.tabBarData)?.selectedTabId, stickyIndices[0]);
  useBeginAtBar(list, state.subLevelTabBarData?.selectedTabId, stickyIndices.at(-1));
}
