import type { TalvoraTheme } from '#/config/theme/tokens/themeTypes';

/** The theme's colour of that name, or the value itself when it names none. */
export function colorOf(theme: Pick<TalvoraTheme, 'colors'>, color: string) {
  const colors: Readonly<Record<string, string | undefined>> = theme.colors;
  return colors[color] ?? color;
}
