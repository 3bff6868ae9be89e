/*
 * Renders `PopularCard` in a browser in its two forms. The compact card has a fixed height and a
 * handler for each thing that can be pressed, and the test presses them all and measures the space
 * left. The expanded card gets no link handlers, and its texts and connecting lines are checked
 * instead.
 */
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { Leg } from '../legs/leg';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { PopularCard } from './PopularCard';

/**
 * One spy for each thing that can be pressed; only the first test presses them.
 */
const press = { toggle: vi.fn(), openEvent: vi.fn(), openLeg: vi.fn(), showLegs: vi.fn(), edit: vi.fn() };

/**
 * Only the third and fourth legs have a handicap, and only the first can be opened.
 */
const legs = ['Shai', 'Utah', 'Over', 'Under'].map((runnerName, index): Leg => ({
  key: runnerName,
  selectionAccessibilityLabel: `Selection ${index + 1} of 6`,
  runnerName,
  handicap: index > 1 ? '224.5' : undefined,
  marketName: 'Total points',
  odds: '-110',
  onPressLink: index === 0 ? press.openLeg : undefined,
}));
const event: Leg = {
  key: 'event',
  variant: 'header',
  odds: '+320',
  runnerName: '',
  marketName: '',
  selectionAccessibilityLabel: '',
};
/**
 * The repeated sentence makes the narrative long, so the fit is tried with a full text.
 */
const card = {
  legs,
  displayOdds: '+650',
  exampleWager: '$10 wins $65',
  addToBetslipAccessibilityLabel: 'Add to betslip',
  onPressToggleSelection: press.toggle,
  eventName: 'OKC @ UTA',
  narrative: 'Nine of the last ten games had more points than that. '.repeat(3),
};

test('every part of a card of the carousel fits into it and does its own thing', async () => {
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <View style={{ width: 328 }} testID="card">
        <PopularCard
          {...card}
          height={258}
          onPressLink={press.openEvent}
          showViewAllLegsConnectorDots
          viewAllLegsText="View 6 legs"
          onPressViewAllLegs={press.showLegs}
          editButtonText="Edit"
          onPressEdit={press.edit}
        />
      </View>
    </ComponentThemeProvider>,
  );
  const odds = screen.getByRole('button', { name: /Add to betslip/ });
  await odds.click();
  await screen.getByRole('link', { name: /^OKC @ UTA/ }).click();
  await screen.getByRole('link', { name: 'Selection 1 of 6, Shai - Total points.' }).click();
  await screen.getByRole('link', { name: 'View 6 legs' }).click();
  await screen.getByRole('link', { name: 'Edit' }).click();
  // Exactly once also shows that no press reaches a second handler, such as a leg's link opening
  // the event too.
  for (const handler of Object.values(press)) expect(handler).toHaveBeenCalledOnce();

  const bottomOf = (locator: { element(): Element }) => locator.element().getBoundingClientRect().bottom;
  // Page coordinates grow downwards, so the difference is the space under the odds button. In a
  // card 258 high, the button must end less than 250 below the top.
  expect(bottomOf(screen.getByTestId('card')) - bottomOf(odds)).toBeGreaterThan(8);
});

test('an expanded card tells everything about its legs under the events they belong to', async () => {
  // `slice(1)` drops the one leg with a link, and no `onPressLink` is given for the event, so no
  // links are expected below.
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <PopularCard {...card} isExpandedCard legs={[event, ...legs.slice(1)]} eventDate="Sun 7:30pm ET" />
    </ComponentThemeProvider>,
  );
  await expect.element(screen.getByText('+320')).toBeVisible();
  await expect.element(screen.getByText('Over 224.5 - ')).toBeVisible();
  expect(screen.getByRole('link').elements()).toHaveLength(0);

  // One line from below the first icon to above the last one.
  const lines = screen.getByTestId('solidVerticalLine').elements();
  // The event and three legs make four rows, as many as `legs` has. Each icon has a line above and
  // below, except above the first and below the last: 2 * 4 - 2 = 6.
  expect(lines).toHaveLength(2 * legs.length - 2);
});
