/*
 * Draws the grids in a browser and measures the result. For the grid drawn here it compares the
 * centres of labels and buttons and follows a press to its handler; for the shell's grid it puts a
 * plain view in the shell's place and reads the size that this view was given.
 */
import { NativeModules, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { OddsButtonGrid } from './OddsButtonGrid';
import type { GridButton } from './oddsButtonGridSchema';
import { OddsButtonGridHeader } from './OddsButtonGridHeader';

/**
 * It takes only the style, because the size is all that the test reads from it.
 */
const ShellGrid = ({ style }: { style: object }) => <View testID="shell" style={style} />;
// The shell's views are looked up when the modules that wrap them load.
NativeModules.NativeViews = { MarketSelectionGrid: ShellGrid };
/**
 * A static import would run before the assignment above and miss the view, so this one waits for
 * it.
 */
const { MarketSelectionGrid } = await import('./MarketSelectionGrid');

const button = (selectionId: number, odds: string): GridButton => ({
  marketId: '734.1',
  selectionId,
  odds,
  variant: 'default',
});

test.each([60, 'full'] as const)('column labels stand above buttons of width %s', async (width) => {
  const onPress = vi.fn();
  // The same record ends both rows, so the last button on the screen also reports selection 3.
  const away = button(3, '+3');
  const screen = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <View style={{ width: 300 }}>
        <OddsButtonGridHeader labels={['Home', 'Tie', 'Away']} numberOfLines={1} oddsButtonWidth={width} />
        {/* No runner offers a tie in the second row. */}
        <OddsButtonGrid
          oddsButtonList={[
            [button(1, '+1'), button(2, '+2'), away],
            [button(4, '+4'), { variant: 'default' }, away],
          ]}
          buttonWidth={width}
          onOddsButtonPress={onPress}
        />
      </View>
    </ComponentThemeProvider>,
  );
  // Centres are rounded, so that fractions of a pixel don't tell a label from its button.
  const centerOf = (element: Element) => {
    const { left, width: extent } = element.getBoundingClientRect();
    return Math.round(left + extent / 2);
  };
  const [home = 0, tie = 0, last = 0] = ['Home', 'Tie', 'Away'].map((label) =>
    centerOf(screen.getByText(label).element()),
  );
  const buttons = screen.getByRole('button');
  // Five buttons for six cells: the blank one is no button but keeps its width, which holds the
  // last button of the second row under its label.
  expect(buttons.elements().map(centerOf)).toEqual([home, tie, last, home, last]);

  await buttons.last().click();
  // The handler gets the ids and the variant, but not the odds.
  expect(onPress.mock.calls).toEqual([[{ marketId: '734.1', selectionId: 3, variant: 'default' }]]);
});

// Columns are 60 wide and rows 44 high, with gaps of 4. The first case is 2 * 64 - 4 = 124 wide
// and 3 * 48 - 4 = 140 high, plus 16 for the labels. Five columns stop at the width of three, 188,
// unless they scroll and fill the parent's 300.
test.each([
  { rows: 3, columns: 2, labels: ['Over', 'Under'], size: [124, 156] },
  { rows: 3, columns: 5, labels: [], size: [188, 140] },
  { rows: 0, columns: 0, labels: ['Over'], size: [0, 16] },
  { rows: 1, columns: 5, isScrolling: true, size: [300, 44] },
])('the shell gets the room that its grid needs: %o', async ({ rows, columns, labels, isScrolling, size }) => {
  const market = { marketId: '', selectionId: '', handicap: '', handicapVariant: 'NONE', subText: '' } as const;
  // One cell serves for the whole grid, since the measures count cells and never look inside them.
  const cell = { market, selected: false, isLocked: false, useNativePricing: false, useFullWidth: false };
  const screen = await render(
    <View style={{ width: 300 }}>
      <MarketSelectionGrid
        oddsButtonList={Array.from({ length: rows }, () => Array.from({ length: columns }, () => cell))}
        headerLabels={labels}
        isScrolling={isScrolling}
      />
    </View>,
  );
  const { width, height } = screen.getByTestId('shell').element().getBoundingClientRect();
  expect([width, height]).toEqual(size);
});
