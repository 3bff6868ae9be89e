/*
 * Checks the market layout in a real browser: rows line up with their odds buttons, presses reach
 * the right handler, and scores and header labels show as they should. A stub for the shell's
 * runner list has to be registered before the layout is imported, which sets the order of the
 * first statements. The tests then build runners and button rows with small helpers and render
 * through one themed wrapper. The stub records its props, so that a test can play the shell and
 * report presses itself.
 */
import type { ComponentProps } from 'react';
import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import type { RunnerDetails } from '../marketDetails/runnerDetails';
import { getCurrentScoreWidth } from '../scoreboards/homeAndLive/ScoreList';
import type { GridButton } from '../oddsGrid/oddsButtonGridSchema';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { MarketHeader } from './MarketHeader';

/**
 * Draws nothing; its recorded calls give the tests the `onRunnerPress` that the layout hands to
 * the shell.
 */
const shellRunners = vi.fn<(props: { onRunnerPress(event: object): void }) => null>(() => null);
// The shell's views are looked up when the modules that wrap them load.
NativeModules.NativeViews = { RunnerList: shellRunners };
/**
 * Imported dynamically because static imports run before the assignment above, and the lookup
 * would then miss the stub.
 */
const { MarketLayout } = await import('./MarketLayout');

const runner = (label: string, details?: Partial<RunnerDetails>): RunnerDetails => ({
  marketLabelProps: { label, textVariant: 'body' },
  ...details,
});
/**
 * Ids stay distinct over the grid: row 2 gives 21 and 22.
 */
const rowOf = (row: number) =>
  [1, 2].map((column): GridButton => ({
    marketId: '1',
    selectionId: 10 * row + column,
    odds: '-110',
    variant: 'default',
  }));

/**
 * Props given by a test replace the defaults whole: a test that passes `oddsButtonGridProps` has
 * to bring its own button list and press handler.
 */
const draw = (props: Partial<ComponentProps<typeof MarketLayout>>) =>
  render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <MarketLayout
        marketDetailsProps={[runner('Celtics'), runner('Utah')]}
        oddsButtonGridProps={{ oddsButtonList: [rowOf(1), rowOf(2)], onOddsButtonPress: vi.fn() }}
        {...props}
      />
    </ComponentThemeProvider>,
  );

/**
 * 340 characters, meant to fill both of the lines that the blurb may take.
 */
const longBlurb = 'Overtime counts. '.repeat(20);

test.each([
  { name: 'nothing' },
  { name: 'column labels', headerLabels: ['Spread', 'Money'] },
  { name: 'a blurb', blurb: 'Overtime counts.' },
  { name: 'a blurb of two lines beside column labels', headerLabels: ['Spread', 'Money'], blurb: longBlurb },
])('runners stand beside their buttons under $name', async ({ headerLabels, blurb = '' }) => {
  const screen = await draw({
    marketBlurbProps: { text: blurb, numberOfLines: 2 },
    oddsButtonGridProps: { oddsButtonList: [rowOf(1), rowOf(2)], headerLabels, onOddsButtonPress: vi.fn() },
  });
  const topsOf = (elements: Element[]) => elements.map((element) => Math.round(element.getBoundingClientRect().top));
  const rows = screen.getByTestId('marketDetails-container');
  // Each row has two buttons, so the even positions are the first of each row: 0 and 2 out of
  // four.
  const getButtons = () =>
    screen
      .getByTestId('oddsButton')
      .elements()
      .filter((_, index) => index % 2 === 0);
  // The buttons are measured again on each poll, as the layout may settle after the first render;
  // the tops of the rows are read once.
  await expect.poll(() => topsOf(getButtons())).toEqual(topsOf(rows.elements()));
});

test('a press on the title bar opens the game, one on its buttons does not', async () => {
  const [open, showStats, showPromotion] = [vi.fn(), vi.fn(), vi.fn()];
  const titleBar = (type: 'live' | 'prelive') => ({
    onCardClick: open,
    marketLayoutTitleBarProps: {
      eventName: 'Celtics @ Utah',
      gameTimeInformation: { type, startTime: 'Sun 7:30pm ET', liveTimeData: { tagText: 'Live', time: '4th 02:31' } },
      onStatsClick: showStats,
      onPromoTagClick: showPromotion,
    },
  });
  const screen = await draw(titleBar('prelive'));
  await screen.getByRole('button', { name: 'Statistics' }).click();
  await screen.getByRole('button', { name: 'Promotions' }).click();
  // The bar's own handler still stands at 0, so a press on an inner button doesn't also count as
  // one on the bar around it.
  expect([open, showStats, showPromotion].map((handler) => handler.mock.calls.length)).toEqual([0, 1, 1]);
  await screen.getByRole('button', { name: 'Celtics @ Utah' }).click();
  await screen.getByTestId('market-layout-title-bar').click();
  // One press came from the event's name, the other from the bar itself.
  expect(open).toHaveBeenCalledTimes(2);
  await screen.unmount();

  const live = await draw(titleBar('live'));
  await expect.element(live.getByText('4th 02:31')).toBeVisible();
  await expect.element(live.getByRole('button', { name: 'Statistics' })).not.toBeInTheDocument();
});

test('a runner can be pressed only where that does something', async () => {
  const onPress = vi.fn();
  const screen = await draw({ marketDetailsProps: [runner('Celtics', { onPress }), runner('Utah')] });
  await screen.getByRole('button', { name: 'Celtics' }).click();
  expect(onPress).toHaveBeenCalledOnce();
  await expect.element(screen.getByRole('button', { name: 'Utah' })).not.toBeInTheDocument();
  await screen.unmount();

  // The shell tells a row by its place, and the list may have become shorter since the press.
  await draw({ useNativeRunnerList: true, marketDetailsProps: [runner('Celtics', { onPress }), runner('Utah')] });
  // Index 0 calls the handler, 1 is a runner without one, and 2 lies past the end of the list.
  // Only the first adds to the count, and the other two must not throw.
  for (const index of [0, 1, 2]) shellRunners.mock.lastCall?.[0].onRunnerPress({ nativeEvent: { index } });
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the current scores of a market are as wide as the longest of them', async () => {
  // The current score is the last of a list, here 7 and '10'. The longer has two characters and
  // takes 26; below, a lone 0 takes 17, so a zero counts as a score and a runner without a list is
  // no obstacle.
  expect(getCurrentScoreWidth([runner('', { scoreList: [21, 7] }), runner('', { scoreList: [3, '10'] })])).toBe(26);
  expect(getCurrentScoreWidth([runner(''), runner('', { scoreList: [0] })])).toBe(17);

  const celtics = runner('Celtics', { scoreList: [28, 104] });
  const utah = runner('Utah', { scoreList: [31, 99], showCurrentScore: false });
  const screen = await draw({ marketDetailsProps: [celtics, utah] });
  for (const score of ['28', '104', '31']) await expect.element(screen.getByText(score)).toBeVisible();
  // Utah's 31 stays visible: `showCurrentScore` hides only the last score, not the ones before it.
  await expect.element(screen.getByText('99')).not.toBeInTheDocument();
});

test('the head of a section has room for three labels; a blurb brings any number of them', async () => {
  const labels = ['1', '2', '3', '4'];
  const screen = await render(<MarketHeader labels={labels} />);
  // Four labels without a blurb draw nothing at all, rather than the first three.
  expect(screen.container.textContent).toBe('');
  await screen.rerender(<MarketHeader labels={labels} marketBlurb={{ text: 'Overtime counts.' }} />);
  expect(screen.container.textContent).toBe('Overtime counts.1234');
});
