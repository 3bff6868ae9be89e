import { View } from 'react-native';
import { expect, test } from 'vitest';
import { List } from '#/design-system/sportsbook/lists/List';
import { Text } from '#/design-system/sportsbook/text/Text';
import { renderInApp } from '#/testing/renderInApp';
import { HeaderAndContent } from './HeaderAndContent';
import { usePlaceBelowHeader } from './usePlaceBelowHeader';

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

const Game = ({ headerHeight }: { headerHeight: number }) => (
  <View style={{ width: 390, height: 500 }}>
    <HeaderAndContent header={<View style={{ height: headerHeight }} />}>
      <Markets />
    </HeaderAndContent>
  </View>
);

const findScrollers = (page: Element) =>
  [...page.querySelectorAll('*')].filter((element) => getComputedStyle(element).overflowY === 'auto');

test('what is read below a header stays in place when the header grows, but for the beginning of the list', async () => {
  const { screen } = await renderInApp(<Game headerHeight={60} />);
  const topOf = (name: string) => screen.getByText(name, { exact: true }).element().getBoundingClientRect().top;
  await expect.element(screen.getByText('Market 5', { exact: true })).toBeInTheDocument();
  const start = topOf('Market 5');
  await screen.rerender(<Game headerHeight={90} />);
  await expect.poll(() => topOf('Market 5')).toBe(start + 30);

  const list = findScrollers(screen.container)[1] as Element;
  list.scrollTop = 200;
  await expect.poll(() => topOf('Market 9')).toBe(start + 30 + 160 - 200);
  const read = topOf('Market 9');
  await screen.rerender(<Game headerHeight={150} />);
  await expect.poll(() => list.scrollTop).toBe(260);
  expect(topOf('Market 9')).toBe(read);
});

test('a header that leaves no room for the markets scrolls away, and they get the whole page', async () => {
  const { screen } = await renderInApp(<Game headerHeight={450} />);
  const first = screen.getByText('Market 1', { exact: true });
  await expect.element(first).toBeInTheDocument();
  const page = findScrollers(screen.container)[0] as Element;
  // Until it has measured its header, it can't be scrolled so far.
  await expect.poll(() => page.scrollHeight - page.clientHeight).toBe(450);
  page.scrollTop = 450;
  await expect.poll(() => first.element().getBoundingClientRect().top).toBe(page.getBoundingClientRect().top);
  await expect.element(screen.getByText('Market 12', { exact: true })).toBeInViewport();
});
