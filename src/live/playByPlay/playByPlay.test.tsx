/*
 * Renders the whole play-by-play against answers that change while it is on screen, and checks
 * what the customer sees. Each test hands an object of answers to the renderer and later assigns
 * new documents to it, as a game moving on would. The longer timeouts leave room for the next
 * answer to arrive. Sections are found by their names and opened by real clicks.
 */
import { expect, test } from 'vitest';
import { EventNames } from '#/analytics';
import { renderWithLiveData } from '#/testing/renderWithLiveData';
import { PlayByPlayContent } from './PlayByPlayContent';

const play = (key: string, description: string, home: number) => ({ key, description, score: { home, away: 0 } });
/**
 * Says that it has plays even when none are given, which is how an ended quarter looks until the
 * reference fills it.
 */
const period = (number: number, plays?: object[], inProgress = false) => ({
  key: `period-${number}`,
  name: `Quarter ${number}`,
  hasPlays: true,
  inProgress,
  plays,
});
/**
 * Opens the running quarter by the key that every running quarter shares, not by that of one
 * quarter.
 */
const documentOf = (...periods: object[]) => ({
  comp: 'NBA',
  maxAge: 1,
  defaultExpandedKeys: ['period-in-progress'],
  score: { home: 4, away: 0 },
  periods,
});
/**
 * Used where nothing visible marks the arrival of the new answer, so there is no element to wait
 * for.
 */
const untilNextAnswer = () => new Promise((resolve) => setTimeout(resolve, 2500));
const game = <PlayByPlayContent eventId={7} hideScoreboard showRegulatoryFooter={false} />;

test('the latest plays are open and grow; a quarter that ends folds, with all its plays', async () => {
  const answers = {
    current: documentOf(period(1, [play('a', 'Tip-off', 0)], true)),
    all: documentOf(period(1, [play('a', 'Tip-off', 0)], true)),
  };
  const { screen } = await renderWithLiveData(game, answers);
  await expect.element(screen.getByText('Tip-off')).toBeVisible();
  const first = [play('b', 'Dunk', 2), play('a', 'Tip-off', 0)];
  answers.current = documentOf(period(1, first, true));
  await expect.element(screen.getByText('Dunk'), { timeout: 5000 }).toBeVisible();

  // Quarter 2 takes over the open key 'period-in-progress', while quarter 1 returns to 'period-1',
  // which nobody opened. So one stays open and the other folds without a press.
  answers.current = documentOf(period(2, [play('c', 'Long three', 5)], true), period(1));
  answers.all = documentOf(period(2), period(1, first));
  await expect.element(screen.getByText('Long three'), { timeout: 5000 }).toBeVisible();
  await expect.element(screen.getByRole('progressbar')).not.toBeInTheDocument();
  await expect.element(screen.getByText('Dunk')).not.toBeInTheDocument();
  // The current document no longer carries these plays; they can only come from the complete
  // answer.
  await screen.getByRole('button', { name: 'Quarter 1' }).click();
  await expect.element(screen.getByText('Dunk')).toBeVisible();
  // Closes the running quarter by its shared key.
  await screen.getByRole('button', { name: 'Quarter 2' }).click();
  await expect.element(screen.getByText('Long three')).not.toBeInTheDocument();

  // No quarter follows the last one.
  answers.all = documentOf(period(2, [play('d', 'Last shot', 7), play('c', 'Long three', 5)]), period(1, first));
  // Once it has ended, quarter 2 goes by 'period-2', a key that is not open, so the press below
  // opens it.
  answers.current = documentOf(period(2), period(1));
  await untilNextAnswer();
  await screen.getByRole('button', { name: 'Quarter 2' }).click();
  await expect.element(screen.getByText('Last shot')).toBeVisible();
});

test('a quarter whose plays are missing asks for them when it is opened', async () => {
  // Neither answer has the plays of quarter 1 at first, which makes it partial.
  const answers = { current: documentOf(period(2, [], true), period(1)), all: documentOf() };
  const { screen } = await renderWithLiveData(game, answers);
  const firstQuarter = screen.getByRole('button', { name: 'Quarter 1' });
  await expect.element(firstQuarter).toBeVisible();
  // Has to be in place before the click, as opening the partial quarter is what asks for it.
  answers.all = documentOf(period(1, [play('a', 'Tip-off', 0)]));
  await firstQuarter.click();
  await expect.element(screen.getByText('Tip-off')).toBeVisible();
});

test('who looks at the latest section sees the next one begin', async () => {
  const many = Array.from({ length: 30 }, (_, index) => play(String(index), `Play ${index}`, 0));
  const answers = { current: { ...documentOf(period(1, many)), defaultExpandedKeys: ['period-1'] } };
  const { screen } = await renderWithLiveData(game, answers);
  await expect.element(screen.getByText('Play 3', { exact: true })).toBeVisible();
  // The first row's key changes from 'period-1' to 'period-2' while the list is at its top, which
  // makes it scroll to the new first row.
  answers.current = { ...answers.current, periods: [period(2, []), period(1, many)] };
  await expect.element(screen.getByRole('button', { name: 'Quarter 2' }), { timeout: 5000 }).toBeInViewport();
});

test('plays that can’t be had can be asked for again', async () => {
  // Without a current document the plays fail, and the retry button appears.
  const answers: { current?: object } = {};
  const { screen, log } = await renderWithLiveData(game, answers);
  const again = screen.getByRole('button', { name: 'Try again' });
  await expect.element(again).toBeVisible();
  answers.current = documentOf(period(1, [play('a', 'Tip-off', 0)], true));
  await again.click();
  await expect.element(screen.getByText('Tip-off')).toBeVisible();
  // The failure is logged once, however often the screen has rendered meanwhile.
  expect(log.mock.calls.filter(([name]) => name === EventNames.PLAY_BY_PLAY_FETCH_ERROR)).toHaveLength(1);
});
