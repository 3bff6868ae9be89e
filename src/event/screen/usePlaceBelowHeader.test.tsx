import { View } from 'react-native';
import { expect, test } from 'vitest';
import { Measure } from '#/design-system/sportsbook/layout/Measure';
import { List } from '#/design-system/sportsbook/lists/List';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { HeaderGrowthContext, useHeaderGrowth, usePlaceBelowHeader } from './usePlaceBelowHeader';

const markets = Array.from({ length: 60 }, (_, index) => `Market ${index + 1}`);

function Markets() {
  return (
    <List
      {...usePlaceBelowHeader<string>()}
      items={markets}
      keyExtractor={(name) => name}
      itemRenderer={(name) => (
        <View style={{ height: 40 }}>
          <Text>{name}</Text>
        </View>
      )}
      useFlashList
      fill
    />
  );
}

function Game({ headerHeight }: { headerHeight: number }) {
  const { growth, measure } = useHeaderGrowth();
  return (
    <View style={{ width: 390, height: 500 }}>
      <Measure onLayout={measure}>
        <View style={{ height: headerHeight }} />
      </Measure>
      <HeaderGrowthContext value={growth}>
        <Markets />
      </HeaderGrowthContext>
    </View>
  );
}

test('what is read below a header stays in place when the header grows, but for the beginning of the list', async () => {
  const { screen } = await renderInApp(<Game headerHeight={60} />);
  const topOf = (name: string) => screen.getByText(name, { exact: true }).element().getBoundingClientRect().top;
  await expect.element(screen.getByText('Market 5', { exact: true })).toBeInTheDocument();
  const start = topOf('Market 5');
  await screen.rerender(<Game headerHeight={90} />);
  await expect.poll(() => topOf('Market 5')).toBe(start + 30);

  const list = [...screen.container.querySelectorAll('*')].find(
    (element) => getComputedStyle(element).overflowY === 'auto',
  );
  if (!list) throw new Error('There is no list.');
  list.scrollTop = 200;
  await expect.poll(() => topOf('Market 9')).toBe(start + 30 + 160 - 200);
  const read = topOf('Market 9');
  await screen.rerender(<Game headerHeight={150} />);
  await expect.poll(() => list.scrollTop).toBe(260);
  expect(topOf('Market 9')).toBe(read);
});
