import { expect, test } from 'vitest';
import { extendTheme } from './extendTheme';
import { applyNativeThemeTransforms } from './nativeTheme';
import { productThemes, THEMES } from './themes';
import { COLORS } from './tokenNames';
import { transformThemeUnits } from './transformThemeUnits';

test('completes every product theme from the base theme of its mode', () => {
  expect(THEMES.racing).toEqual({ ...THEMES.quorvel, text: { themeName: 'Racing Light' } });
  expect(THEMES.racingDark.colors.backgroundSurface).toBe(THEMES.quorvelDark.colors.backgroundSurface);
  expect(THEMES.racingDark.colors.brandPrimaryDefault).toBe('#0070EB');
  for (const theme of Object.values(productThemes)) expect(Object.keys(theme.colors)).toEqual(Object.keys(COLORS));
});

test('extends a theme without touching it', () => {
  const base = { colors: { ink: '#000' }, space: { space1: 4 } };
  const extended = extendTheme(base, { colors: { ink: '#111', paper: '#fff' }, sizes: { wide: 9 } });
  expect(extended).toEqual({ colors: { ink: '#111', paper: '#fff' }, space: { space1: 4 }, sizes: { wide: 9 } });
  expect(base.colors).toEqual({ ink: '#000' });
});

test('prepares a theme for the phone once, with its breakpoints as lists', () => {
  const theme = applyNativeThemeTransforms(THEMES.quorvel);
  expect(theme.breakpoints).toEqual(['375px', '640px', '960px', '1024px']);
  expect(theme.breakpointNames).toEqual(['mobile', 'tabletPortrait', 'tabletLandscape', 'desktop']);
  expect(applyNativeThemeTransforms(THEMES.quorvel)).toBe(theme);
});

test('turns font sizes into rem and families into those of the page', () => {
  const theme = { fontSizes: { small: 14, fluid: '2vw' }, fonts: { copy: 'Inter', label: 'Roboto', code: 'Mono' } };
  const options = { baseFontSize: 16, fontMap: { Inter: 'Inter, sans-serif', Roboto: '' } };
  expect(transformThemeUnits(theme, options)).toEqual({
    fontSizes: { small: '0.875rem', fluid: '2vw' },
    fonts: { copy: 'Inter, sans-serif', label: 'Roboto', code: 'Mono' },
  });
  expect(transformThemeUnits(theme, { baseFontSize: '16' })).toEqual(theme);
});
