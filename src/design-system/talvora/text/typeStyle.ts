import type { TextStyle } from 'react-native';
import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import type { TypographyRole } from '#/config/theme/tokens/typographyRoles';

const stylesOfThemes = new WeakMap<TalvoraTheme, Map<TypographyRole, TextStyle>>();

/** Everything that one name says about a text; made once for each theme, as most texts have one. */
export function typeStyle(theme: TalvoraTheme, role: TypographyRole) {
  const styles = stylesOfThemes.get(theme) ?? new Map<TypographyRole, TextStyle>();
  stylesOfThemes.set(theme, styles);
  const known = styles.get(role);
  if (known) return known;
  const style: TextStyle = {
    fontFamily: theme.fonts[role],
    fontSize: theme.fontSizes[role],
    fontWeight: theme.fontWeights[role],
    letterSpacing: theme.letterSpacings[role],
    lineHeight: theme.lineHeights[role],
    textDecorationLine: theme.textDecoration[role],
    textTransform: theme.textCase[role],
  };
  styles.set(role, style);
  return style;
}
