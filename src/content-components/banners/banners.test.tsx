/*
 * Renders banners in a real browser and checks measured sizes and press counts. Both tests run as
 * one sequence on a single spy, so a later count includes the earlier presses.
 */
import { View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { Announcements } from './Announcements';
import { CTABanner } from './CTABanner';

/**
 * Pixels per line of body text; three lines make 60.
 */
const LINE = 20;

test('a long announcement opens in place, its button leads on', async () => {
  const onInteraction = vi.fn();
  // 369 characters, far more than three lines hold.
  const body = `${'Every game of the playoffs has its own page. '.repeat(8)}Have fun!`;
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <Announcements title="Playoffs" body={body} hasButton buttonText="Have a look" onInteraction={onInteraction} />
    </ComponentThemeProvider>,
  );
  const text = screen.getByText(/Every game/);
  const heightOfText = () => text.element().getBoundingClientRect().height;
  const more = screen.getByRole('button', { name: /Read more/ });
  // Waits until the text is cut, as the height below is read once, without a retry.
  await expect.element(more).toBeVisible();
  expect(heightOfText()).toBe(3 * LINE);
  await more.click();
  await expect.element(screen.getByText(body)).toBeVisible();
  expect(heightOfText()).toBeGreaterThan(3 * LINE);

  // Opening the text does not count as an interaction.
  expect(onInteraction).not.toHaveBeenCalled();
  await screen.getByRole('button', { name: 'Have a look' }).click();
  // The empty argument list also checks that no press event is handed on.
  expect(onInteraction).toHaveBeenCalledExactlyOnceWith();
});

test('a banner takes presses on its button, or everywhere if it has none', async () => {
  const onInteraction = vi.fn();
  const draw = (button: boolean, buttonText: string) => (
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <View style={{ width: 300, height: 120 }}>
        <CTABanner imageUrl="" testID="banner" {...{ button, buttonText, onInteraction }} />
      </View>
    </ComponentThemeProvider>
  );
  const screen = await render(draw(true, 'Opt in for all games of the playoffs'));
  // Clear of the button, which is 34 high, centred in 120 and at the right end, so this press
  // meets the picture alone.
  const corner = { position: { x: 5, y: 5 } };
  await screen.getByTestId('banner').click(corner);
  expect(onInteraction).not.toHaveBeenCalled();
  const button = screen.getByRole('button', { name: /Opt in/ });
  // The label is too long for the button, so the width stops at its maximum.
  expect(button.element().getBoundingClientRect().width).toBe(120);
  await button.click();
  expect(onInteraction).toHaveBeenCalledTimes(1);

  await screen.rerender(draw(true, ''));
  expect(screen.getByRole('button').elements()).toHaveLength(0);

  // Without a title the name falls back to "Banner", and the same corner now counts as the second
  // press.
  await screen.rerender(draw(false, ''));
  await screen.getByRole('button', { name: 'Banner' }).click(corner);
  expect(onInteraction).toHaveBeenCalledTimes(2);
});
