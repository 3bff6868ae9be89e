import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { EventInfo } from './EventInfo';

test('the delimiter stays in the middle between names of any length; a game that is on has no time', async () => {
  const open = vi.fn();
  const teams = { leftTeam: 'Jazz', delimiter: '@', rightTeam: 'The team with the longest name of all leagues' };
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <EventInfo matchup="" teams={teams} time="SUN 1:05PM ET" inPlay onPress={open} testId="card" />
    </ComponentThemeProvider>,
  );
  const middleOf = (element: Element) => {
    const { left, right } = element.getBoundingClientRect();
    return (left + right) / 2;
  };
  const info = screen.getByTestId('card-event-info-component').element();
  expect(middleOf(screen.getByText('@').element())).toBeCloseTo(middleOf(info), 0);
  expect(screen.getByText('SUN').query()).toBeNull();
  await expect.element(screen.getByTestId('event-info-live-tag')).toHaveTextContent('Live');
  await screen.getByRole('link', { name: /Jazz/ }).click();
  expect(open).toHaveBeenCalledExactlyOnceWith();
});
