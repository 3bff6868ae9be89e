/*
 * Checks the basic building blocks by their computed styles and measured sizes in a real browser.
 * The tests cover how a theme and text settings pass down to nested content, how rows and grids
 * share out their width, and which presses get through. Expected colours are mostly read from the
 * theme tokens, so a changed palette does not break them.
 */
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { GeneralTick } from './icon/iconSet';
import {
  BodyText,
  Box,
  Flex,
  Grid,
  GridItem,
  Icon,
  MetaDataText,
  Pressable,
  Stack,
  TalvoraProvider,
  Text,
  Touchable,
} from './index';

const styleOf = (element: Element) => getComputedStyle(element);
/**
 * Turns a six-digit hex token into the notation of computed styles: `#FF8000` splits into FF, 80
 * and 00 and gives `rgb(255, 128, 0)`.
 */
const rgb = (hex: string) => `rgb(${(hex.slice(1).match(/../g) ?? []).map((pair) => parseInt(pair, 16)).join(', ')})`;

test('a theme reaches everything below its provider, and a new one at once', async () => {
  // Builds the same tree for either theme, so that a rerender updates the mounted elements instead
  // of replacing them.
  const page = (key: 'quorvel' | 'quorvelDark') => (
    <TalvoraProvider theme={applyNativeThemeTransforms(THEMES[key])}>
      <Box testID="card" bg="backgroundSurface">
        <Text>Odds</Text>
      </Box>
    </TalvoraProvider>
  );
  const screen = await render(page('quorvel'));
  // The first round repeats the theme that is already shown; the second swaps it under a mounted
  // tree.
  for (const key of ['quorvel', 'quorvelDark'] as const) {
    await screen.rerender(page(key));
    const { backgroundSurface, contentDefault } = THEMES[key].colors;
    expect(styleOf(screen.getByTestId('card').element()).backgroundColor).toBe(rgb(backgroundSurface));
    expect(styleOf(screen.getByText('Odds').element()).color).toBe(rgb(contentDefault));
  }
});

test('a text inside a text continues the line and changes only what it sets', async () => {
  const screen = await render(
    <BodyText size="sm" color="coreRed">
      Boosted <BodyText strong>to +250</BodyText> <Text decoration="line-through">+200</Text>
    </BodyText>,
  );
  const bold = styleOf(screen.getByText('to +250').element());
  const struck = styleOf(screen.getByText('+200').element());
  // The nested `BodyText` brings its own size of 14px but sets no colour, so it keeps the red
  // around it.
  expect([bold.fontWeight, bold.fontSize, bold.color]).toEqual(['700', '14px', rgb(THEMES.quorvel.colors.coreRed)]);
  // A plain `Text` brings no size or weight and keeps the 12px of the small text around it.
  expect([struck.fontWeight, struck.fontSize, struck.textDecorationLine]).toEqual(['400', '12px', 'line-through']);
});

test('a prop of its own replaces one aspect of a type style', async () => {
  const screen = await render(
    <MetaDataText case="uppercase" lineHeight={12}>
      tonight
    </MetaDataText>,
  );
  // Case and line height come from the props, while the font size is still that of the type style.
  expect(styleOf(screen.getByText('tonight').element())).toMatchObject({
    textTransform: 'uppercase',
    lineHeight: '12px',
    fontSize: '12px',
  });
});

test('texts and drawings take the colour of the container around them', async () => {
  const screen = await render(
    <Box color="contentOnDark" bg="coreNavy">
      <Text>Live</Text>
      <Icon as={GeneralTick} testID="tick" size="lg" />
    </Box>,
  );
  expect(styleOf(screen.getByText('Live').element()).color).toBe('rgb(255, 255, 255)');
  const tick = screen.getByTestId('tick').element();
  expect(tick.getBoundingClientRect().width).toBe(24);
  // The stroke is read as an attribute, not as a computed style, so it keeps the hex notation of
  // the token.
  expect(tick.querySelector('path')?.getAttribute('stroke')).toBe('#FFFFFF');
});

test('rows keep to the room that they have', async () => {
  const screen = await render(
    <Box width={300}>
      <Flex testID="row" gap="space2" align="end" />
      <Stack testID="stack">
        <Box width={200} height={10} />
        <Box width={200} height={10} />
      </Stack>
      <Grid columns={2} gap="space2">
        <GridItem testID="first" padding="space2" />
        <GridItem />
        <GridItem testID="third" />
      </Grid>
    </Box>,
  );
  const sizeOf = (testId: string) => screen.getByTestId(testId).element().getBoundingClientRect();
  // The row is given only a gap and an alignment; not wrapping and being able to shrink are its
  // defaults.
  expect(styleOf(screen.getByTestId('row').element())).toMatchObject({
    flexWrap: 'nowrap',
    flexShrink: '1',
    alignItems: 'flex-end',
    columnGap: '8px',
  });
  // Two boxes of 200 do not fit into 300, so the stack wraps them onto two lines of 10 each, 20 in
  // all.
  expect(sizeOf('stack')).toMatchObject({ width: 300, height: 20 });
  // Two columns with a gap of 8 leave (300 - 8) / 2 = 146 for each. The padding does not widen the
  // first item, and the third does not stretch although it is alone in its row.
  expect([sizeOf('first').width, sizeOf('third').width]).toEqual([146, 146]);
});

test('presses reach an enabled control only, which tells its state to screen readers', async () => {
  const onPress = vi.fn();
  const screen = await render(
    <>
      <Touchable accessibilityRole="checkbox" accessibilityState={{ checked: true }} onPress={onPress}>
        <Text>Accept better odds</Text>
      </Touchable>
      <Pressable accessibilityRole="button" isDisabled onPress={onPress}>
        {({ isDisabled }) => <Text>{isDisabled ? 'Suspended' : 'Place bet'}</Text>}
      </Pressable>
    </>,
  );
  // Finding the control by `checked: true` is itself the check that its state is exposed.
  await screen.getByRole('checkbox', { checked: true }).click();
  // The name `Suspended` shows that the function child was told of the disabled state. `force` is
  // needed because a normal click waits for an enabled control.
  await screen.getByRole('button', { name: 'Suspended', disabled: true }).click({ force: true });
  // Both controls share the mock, so a single call means that only the checkbox let its press
  // through.
  expect(onPress).toHaveBeenCalledOnce();
});
