/*
 * Drives the insight in a real browser: it starts closed, a first press on its headline shows the
 * text, and a second takes the text away again.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { KeyInsight } from './KeyInsight';

test('an insight tells when it is opened and when it is closed', async () => {
  const tell = vi.fn();
  const event = { delimiter: '@', teamAbbreviation: 'OKC', iconUrl: '', dateTime: 'SUN 1:05PM ET', isLive: false };
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <KeyInsight
        width={300}
        title="Strong under the basket"
        bodyText="49 rebounds a game"
        miniEventInfoProps={event}
        onOpen={() => tell('open')}
        onClose={() => tell('closed')}
      />
    </ComponentThemeProvider>,
  );
  const story = screen.getByText('49 rebounds a game');
  expect(story.query()).toBeNull();
  const headline = screen.getByRole('button', { name: /Strong under the basket/ });
  await headline.click();
  await expect.element(story).toBeVisible();
  await headline.click();
  // Polls, since the text may leave the tree only some time after the press.
  await expect.poll(() => story.query()).toBeNull();
  // Compares the whole list of calls, so a call on first render, a repeated one or a swapped order
  // fails too.
  expect(tell.mock.calls).toEqual([['open'], ['closed']]);
});
