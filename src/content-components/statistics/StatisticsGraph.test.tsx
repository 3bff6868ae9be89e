/*
 * Renders the whole graph with a line at 5 and checks sizes, colours and texts as the browser lays
 * them out. The values cover zero, a bar too short for its number, one just high enough, one
 * exactly on the line and the top of the scale.
 */
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { THEMES } from '#/config/theme/tokens/themes';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { StatisticsGraph } from './StatisticsGraph';

const { coreGreen, coreGrey, backgroundBase } = THEMES.sportsbook.colors;

function colourOf(element: Element) {
  // Expects an opaque colour: "rgb(0, 128, 255)" gives three channels and becomes "#0080FF", while
  // an alpha value would add further digits.
  const channels = getComputedStyle(element).backgroundColor.match(/\d+/g) ?? [];
  return `#${channels.map((channel) => Number(channel).toString(16).padStart(2, '0')).join('')}`.toUpperCase();
}

test('bars stand to scale, and say whether they reach the line', async () => {
  const values = [0, 1, 1.5, 5, 10];
  const graphItems = values.map((value) => ({ value, uniqueId: value, graphLabel: <Text>game {value}</Text> }));
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <StatisticsGraph graphItems={graphItems} lineValue={5} />
    </ComponentThemeProvider>,
  );
  const bars = screen.getByTestId('graphBarContent').elements();
  // The scale runs from 0 to 10 over 110 pixels: 1 is 10% or 11, and 1.5 is 15% or 16.5, rounded
  // to 17. Zero has a fixed height of 22, less its border and lower margin.
  expect(bars.map((bar) => Math.round(bar.getBoundingClientRect().height))).toEqual([17, 11, 17, 55, 110]);
  expect(bars.map(colourOf)).toEqual([backgroundBase, coreGrey, coreGrey, coreGreen, coreGreen]);

  const line = screen.getByTestId('lineMainWrapper').element().getBoundingClientRect();
  // The line's top is at 54 and it is 2 thick, so its middle meets the bar of 5 at 55.
  expect(line.top + line.height / 2).toBe(bars[3]?.getBoundingClientRect().top);

  // A short bar has no room for its value.
  expect(bars.map((bar) => bar.textContent)).toEqual(['0', '', '1.5', '5', '10']);
  // At 10% the bar's number floats above it, outside the bar's content but still within its
  // column.
  expect(screen.getByTestId('graphBarsItem_1').element().textContent).toBe('1');
});
