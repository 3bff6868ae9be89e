import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useTabsBeginAtTop } from './useTabsBeginAtTop';

test('another tab begins below its bar, unless the bar still stands lower on the page', async () => {
  const scrollToIndex = vi.fn();
  const list = { getLayout: () => ({ y: 300 }), getAbsoluteLastScrollOffset: vi.fn(() => 900), scrollToIndex };
  const Page = ({ tab }: { tab: string }) => {
    const tabBarData = { tabBarId: 'home', selectedTabId: tab, tabs: [] };
    useTabsBeginAtTop({ current: list }, { tabBarData, listData: { items: [], estimatedSize: 1, stickyIndices: [2] } });
    return null;
  };
  const { rerender } = await render(<Page tab="popular" />);
  scrollToIndex.mockClear();
  await rerender(<Page tab="popular" />);
  expect(scrollToIndex).not.toHaveBeenCalled();
  await rerender(<Page tab="football" />);
  expect(scrollToIndex).toHaveBeenCalledExactlyOnceWith({ index: 2, animated: false });
  list.getAbsoluteLastScrollOffset.mockReturnValue(100);
  await rerender(<Page tab="tennis" />);
  expect(scrollToIndex).toHaveBeenCalledTimes(1);
});
