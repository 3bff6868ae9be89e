/*
 * Checks the carousel together with the icons and pictures it draws, inside the light theme. One
 * player has a picture that loads and the other one that fails, so a single render covers both the
 * headshot and its fallback.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { FeaturedPlayerCarousel } from './FeaturedPlayerCarousel';

const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 1 1"/>')}`;
const jersey = { jerseyNumber: 30 };
/**
 * `eventId` isn't part of `FeaturedPlayer`; it is here to show that a press keeps the caller's
 * extra fields. Both players wear 30, so the number alone can't tell them apart.
 */
const players = [
  { id: '1', name: 'Ann Hill', image: picture, jersey, eventId: 42 },
  { id: '2', name: 'Bo Li', image: 'data:image/png,broken', jersey, eventId: 43 },
];

const draw = (shown: typeof players, onPlayerPress = vi.fn()) =>
  render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <FeaturedPlayerCarousel title="Players" players={shown} onPlayerPress={onPlayerPress} jerseyEnabled />
    </ComponentThemeProvider>,
  );

test('a press hands over the player with all that the caller knows of them', async () => {
  const open = vi.fn();
  const screen = await draw(players, open);
  await screen.getByRole('button', { name: 'Bo Li' }).click();
  expect(open).toHaveBeenCalledExactlyOnceWith(players[1]);
});

test('a picture that can’t be shown gives way to the default headshot, which has no number', async () => {
  const screen = await draw(players);
  await expect.element(screen.getByTestId('default-headshot-featured-player-image')).toBeInTheDocument();
  // Asked only once the default headshot is there: until the broken picture fails, both players
  // show a 30 and the text matches twice.
  await expect.element(screen.getByText('30')).toBeInTheDocument();
});

test('without players there is no title either', async () => {
  const screen = await draw([]);
  expect(screen.container.textContent).toBe('');
});
