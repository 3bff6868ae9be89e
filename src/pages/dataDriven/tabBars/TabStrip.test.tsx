import { useState } from 'react';
import { expect, test } from 'vitest';
import { RouteNames } from '#/config/routes/routeNames';
import { List } from '#/design-system/sportsbook/lists/List';
import { Box } from '#/design-system/talvora';
import { renderInApp } from '#/testing/renderInApp';
import { DduiScreenProvider } from '../screenState/DduiScreenContext';
import { TabStrip } from './TabStrip';

const tabs = Array.from({ length: 12 }, (_, index) => ({ id: String(index), label: `Sport ${index}` }));
const untilScrolled = () => new Promise((resolve) => setTimeout(resolve, 250));

test('tabs stay where the customer has scrolled them when their bar begins or ends to stay in sight', async () => {
  const { screen } = await renderInApp(
    <DduiScreenProvider routeName={RouteNames.HOME}>
      <Box width={390} height={400}>
        <List
          fill
          items={['head', 'tabs', 'rows']}
          itemRenderer={(item) =>
            item === 'tabs' ? (
              <TabStrip tabBarData={{ tabBarId: '', selectedTabId: '0', tabs }} onPress={() => undefined} />
            ) : (
              <Box height={item === 'head' ? 100 : 2000} />
            )
          }
          keyExtractor={(item) => item}
          stickyIndices={[1]}
          useFlashList
          testID="page"
        />
      </Box>
    </DduiScreenProvider>,
  );
  await expect.element(screen.getByRole('tab', { name: 'Sport 0' })).toBeVisible();
  const page = screen.getByTestId('page').element();
  for (const [name, top] of [
    ['Sport 2', 500],
    ['Sport 5', 0],
    ['Sport 2', 500],
    ['Sport 5', 0],
  ] as const) {
    const tab = screen.getByRole('tab', { name });
    tab.element().scrollIntoView({ inline: 'start', block: 'nearest' });
    await untilScrolled();
    page.scrollTop = top;
    // The bar that stays in sight lies over the list.
    await expect.poll(() => page.contains(tab.element())).toBe(top === 0);
    await untilScrolled();
    expect(tab.element().getBoundingClientRect().left).toBeCloseTo(0, 0);
  }
});

test('a pressed tab comes to the middle, also from the far end', async () => {
  function Strip() {
    const [selectedTabId, select] = useState('0');
    return <TabStrip tabBarData={{ tabBarId: '', selectedTabId, tabs }} onPress={select} />;
  }
  const { screen } = await renderInApp(
    <DduiScreenProvider routeName={RouteNames.HOME}>
      <Box width={390}>
        <Strip />
      </Box>
    </DduiScreenProvider>,
  );
  const tab = (index: number) => screen.getByRole('tab', { name: `Sport ${index}` });
  const middleOf = (index: number) => {
    const { left, width } = tab(index).element().getBoundingClientRect();
    return left + width / 2;
  };
  await expect.element(tab(0)).toBeVisible();
  for (const index of [5, 4, 5]) {
    (tab(index).element() as HTMLElement).click();
    await expect.poll(() => Math.abs(middleOf(index) - 390 / 2)).toBeLessThan(2);
  }
  (tab(0).element() as HTMLElement).click();
  await expect.poll(() => tab(0).element().getBoundingClientRect().left).toBeGreaterThanOrEqual(0);
});
