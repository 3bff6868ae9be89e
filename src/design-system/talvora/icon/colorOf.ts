import type { ColorToken, TalvoraTheme } from '#/config/theme/tokens/themeTypes';
import { ColorRGB, type RawColor } from '../../styles/ColorRGB';

/** The theme's colour of that name, or the value itself when it names none. */
export function colorOf(theme: Pick<TalvoraTheme, 'colors'>, color: ColorToken | RawColor) {
  if (color instanceof ColorRGB) return color.color;
  const colors: Readonly<Record<string, string | undefined>> = theme.colors;
  return colors[color] ?? color;
}
