/*
 * Renders the list in a real browser at a fixed size and reads the opacity of the fades at its two
 * ends while it scrolls. Opacities are polled, since measuring and scrolling reach the styles only
 * after the call that caused them. The steps build on one another: the start, a small scroll, the
 * far end, then fewer items in the same mounted list.
 */
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ScrollList } from './ScrollList';

const SPREAD = 20;
const opacityOf = (locator: { element(): Element }) => Number(getComputedStyle(locator.element()).opacity);

test.each(['horizontal', 'vertical'] as const)('a %s list fades where there is more of it', async (orientation) => {
  const show = vi.fn();
  // The frame is 200 by 200 and each item 100 long, so four items make 400 of content and a
  // greatest offset of 200, while two just fill the frame.
  const list = (itemCount: number) => (
    <View style={{ width: 200, height: 200 }}>
      <ScrollList
        data={Array.from({ length: itemCount }, (_, index) => index)}
        dataRenderer={(item) => <View key={item} style={{ width: 100, height: 100 }} />}
        orientation={orientation}
        showsShadow
        shadowSpread={SPREAD}
        onReadyToScroll={show}
        testID="list"
      />
    </View>
  );
  const screen = await render(list(4));
  const start = screen.getByTestId('gradient-wrapper-start');
  const end = screen.getByTestId('gradient-wrapper-end');
  await expect.poll(() => [opacityOf(start), opacityOf(end)]).toEqual([0, 1]);

  // Sets both axes so that one helper serves both orientations; the browser keeps the axis without
  // overflow at 0.
  const scrollTo = (offset: number) =>
    Object.assign(screen.getByTestId('list').element(), { scrollLeft: offset, scrollTop: offset });
  scrollTo(SPREAD / 4);
  // An offset of 5 with a spread of 20 already gives 0.75, so the start fade isn't simply offset
  // divided by spread.
  await expect.poll(() => [opacityOf(start), opacityOf(end)]).toEqual([0.75, 1]);
  scrollTo(200);
  await expect.poll(() => [opacityOf(start), opacityOf(end)]).toEqual([1, 0]);

  // Content and viewport are now both 200, which brings the greatest offset to 0 and leaves
  // nothing to fade at either end.
  await screen.rerender(list(2));
  await expect.poll(() => [opacityOf(start), opacityOf(end)]).toEqual([0, 0]);
  // The shorter content is measured anew, but the list remembers that it was ready and doesn't
  // report it twice.
  expect(show).toHaveBeenCalledOnce();
});
