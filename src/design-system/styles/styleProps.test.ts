/*
 * Runs the text style table through the resolver with one real theme, after its native transforms.
 * The rows cover token names, raw values that pass through, lists and an unset prop.
 */
import { expect, test } from 'vitest';
import { applyNativeThemeTransforms } from '#/config/theme/tokens/nativeTheme';
import { THEMES } from '#/config/theme/tokens/themes';
import { createStyleResolver } from './createStyleResolver';
import { textStyleProps, type TextStyleProps } from './talvoraStyleProps';

const theme = applyNativeThemeTransforms(THEMES.quorvelDark);
const resolveStyleProps = createStyleResolver(textStyleProps);

// A number such as `mt: 3` is never looked up, and `auto` is looked up but names no spacing token,
// so both arrive as given. `labelMedium` yields four different values because each prop searches
// its own theme group.
test.each<[TextStyleProps, object]>([
  [
    { bg: 'backgroundSurface', borderColor: '#fff' },
    { backgroundColor: theme.colors.backgroundSurface, borderColor: '#fff' },
  ],
  [
    { px: 'space4', mt: 3, marginY: 'auto' },
    { paddingHorizontal: 16, marginTop: 3, marginVertical: 'auto' },
  ],
  [
    { maxWidth: 'maxContentWidth', width: '100%' },
    { maxWidth: 960, width: '100%' },
  ],
  [
    { borderRadius: 'borderRadiusCircle', borderWidth: 'borderWidth010' },
    { borderRadius: 999, borderWidth: 1 },
  ],
  [{ boxShadow: 'elevationsBottomLow' }, { boxShadow: theme.shadows.elevationsBottomLow }],
  [
    { zIndex: 'high', opacity: 0 },
    { zIndex: 3, opacity: 0 },
  ],
  [
    { fontFamily: 'labelMedium', fontSize: 'labelMedium', fontWeight: 'labelMedium', lineHeight: 'labelMedium' },
    { fontFamily: 'Roboto Condensed', fontSize: 12, fontWeight: '400', lineHeight: 16 },
  ],
  [
    { case: 'labelMedium', decoration: 'bodySmallRegularStrikethrough', letterSpacing: 'letterSpacing030' },
    { textTransform: 'uppercase', textDecorationLine: 'line-through', letterSpacing: 1 },
  ],
  [
    { case: 'none', fontSize: 14 },
    { textTransform: 'none', fontSize: 14 },
  ],
  [{ fontSize: ['bodySmallRegular', 'bodyLargeRegular'] }, { fontSize: 12 }],
  [{ color: undefined }, {}],
])('%j sets %j', (props, style) => {
  // `testID` has no row in the table, so it must land in `rest`, and no style prop may turn up
  // beside it.
  expect(resolveStyleProps(theme, { ...props, testID: 'kept' })).toEqual({ style, rest: { testID: 'kept' } });
});
