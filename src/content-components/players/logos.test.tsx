/*
 * Checks the logo components in a browser page, with the player card and the feature flags handed
 * in by the tests. Pictures are data URLs, so no test waits for a server. The window's size
 * belongs to the page and outlives a test, which is why it is set again after each one.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Flag } from '#/config/flags';
import { renderInApp } from '#/testing/renderInApp';
import { handInParts } from '#/config/dependencies/appPart';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SelectionLogoImages } from './SelectionLogoImages';
import { generateDisplayName, TeamPlayerLogo } from './TeamPlayerLogo';

const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>')}`;
/**
 * Can't be drawn as a picture, so the browser reports an error and `onError` runs.
 */
const broken = 'data:image/png;base64,broken';
/**
 * A flag is on only if its name was passed; `flags()` turns all of them off.
 */
const flags = (...on: string[]) => ({ featureFlags: { get: (flag: string) => on.includes(flag) } });
const images = (container: Element) => container.querySelectorAll('img').length;

afterEach(() => page.viewport(390, 844));

test('a club’s logo that fails leaves the head shot, which opens the player’s card', async () => {
  const openPlayerCard = vi.fn();
  handInParts({ usePlayerCard: ({ playerName }) => ({ enabled: playerName === 'Jordan Reyes', openPlayerCard }) });
  const { screen } = await renderInApp(
    <SelectionLogoImages
      primaryLogoUrl={picture}
      secondaryLogoUrl={broken}
      playerNumber={15}
      playerName="Jordan Reyes"
    />,
    { dependencies: flags(Flag.ENABLE_JERSEY_NUMBERS_ON_HEAD_SHOTS) },
  );
  // Polled because both images are in the page until the broken one reports its error; only then
  // does the count fall from 2 to 1.
  await expect.poll(() => images(screen.container)).toBe(1);
  await expect.element(screen.getByText('15')).toBeVisible();
  await screen.getByRole('button', { name: 'Jordan Reyes' }).click();
  expect(openPlayerCard).toHaveBeenCalledOnce();
  await screen.unmount();

  // With the flag off the number 15 is passed but not drawn, so the row holds no text.
  const { screen: other } = await renderInApp(
    <SelectionLogoImages primaryLogoUrl={picture} playerNumber={15} playerName="No card" />,
    { dependencies: flags() },
  );
  expect(other.container.textContent).toBe('');
  expect(other.getByRole('button').elements()).toHaveLength(0);
});

test('a narrow window has no room for logos', async () => {
  const logo = (
    <TeamPlayerLogo logo={picture} size={20}>
      <Text>Leeds</Text>
    </TeamPlayerLogo>
  );
  await page.viewport(375, 844);
  const { screen } = await renderInApp(logo);
  await expect.poll(() => images(screen.container)).toBe(0);
  // One pixel past the limit: 375 is not greater than 375, but 376 is. The logo stays mounted and
  // has to appear by following the window.
  await page.viewport(376, 844);
  await expect.element(screen.getByRole('img', { name: 'Logo', exact: true })).toBeInTheDocument();
});

test('on a small screen a team goes by its short name, if it has one', () => {
  expect([generateDisplayName('KC', 'Kansas City'), generateDisplayName('', undefined)]).toEqual(['KC', '']);
});
