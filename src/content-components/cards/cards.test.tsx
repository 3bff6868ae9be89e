/*
 * Checks the layout of cards by comparing the places of their elements in a real browser, and
 * their presses with spies. Comparing places with each other rather than with fixed pixels keeps
 * the tests independent of paddings and fonts.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ArrowsChevronRight } from '#/design-system/talvora/icon/generalIcons';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { BulletListCard } from './BulletListCard';
import { ContentCardWithLinkGrid } from './ContentCardWithLinkGrid';

/**
 * Left and top edge within the viewport; the size is left out, as texts of different length differ
 * in it.
 */
const placeOf = (locator: { element(): Element }) => {
  const { left, top } = locator.element().getBoundingClientRect();
  return { left, top };
};

test('short points share a row, a long one has its own', async () => {
  // Wider than half the card, so it cannot share a row.
  const long = 'Paid back as bonus bets within three days of the last game';
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <BulletListCard heading="No Sweat Bet" bulletData={['Up to $25', 'All sports', 'Live, too', long]} />
    </ComponentThemeProvider>,
  );
  const [first, second, third, fourth] = ['Up to $25', 'All sports', 'Live, too', long].map((point) =>
    placeOf(screen.getByText(point)),
  );
  // Same row as the first point, at whatever left edge.
  expect(second).toEqual({ left: expect.any(Number), top: first?.top });
  // Back at the left edge; the half beside it stays empty because the long point does not fit
  // there.
  expect(third).toEqual({ left: first?.left, top: expect.any(Number) });
  expect(fourth?.left).toBe(first?.left);
  // Three different tops for three points mean three rows.
  expect(new Set([first, third, fourth].map((place) => place?.top)).size).toBe(3);
});

test('content without a card leaves no gap; a card tells its two presses apart', async () => {
  const press = { info: vi.fn(), open: vi.fn() };
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <ContentCardWithLinkGrid
        contents={['Football', undefined, 'Basketball']}
        getPropsForContentCardWithLink={(displayTitle) =>
          displayTitle === undefined
            ? undefined
            : {
                displayTitle,
                backgroundImage: '',
                description: 'Tonight',
                icon: { srcType: 'component', src: null },
                navigationIcon: ArrowsChevronRight,
                // Passing the title on shows which card was pressed, not just that one was.
                onInfoClick: () => press.info(displayTitle),
                onClick: () => press.open(displayTitle),
              }
        }
      />
    </ComponentThemeProvider>,
  );
  // The bar of a card is its only link, so this finds one element per card.
  const [football, basketball] = ['Football', 'Basketball'].map((name) => screen.getByRole('link', { name }));
  if (!football || !basketball) throw new Error('no cards');
  // With two columns, an empty cell for the undefined content would have moved Basketball to the
  // second row.
  expect(placeOf(basketball).top).toBe(placeOf(football).top);

  // The info button lies on the picture; its press must not open the card as well.
  await screen.getByRole('button', { name: 'Football more information' }).click();
  expect(press.open).not.toHaveBeenCalled();
  await basketball.click();
  expect(press.info).toHaveBeenCalledExactlyOnceWith('Football');
  expect(press.open).toHaveBeenCalledExactlyOnceWith('Basketball');
});
