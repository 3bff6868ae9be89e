interface UnitOptions {
  /** Pixels of one rem. */
  baseFontSize?: unknown;
  /** Font family by font family. */
  fontMap?: Readonly<Record<string, string>>;
}

/** The theme for a web page: font sizes in rem, font families as the page knows them; other groups are shared. */
export function transformThemeUnits<
  Theme extends {
    readonly fontSizes: Readonly<Record<string, number | string>>;
    readonly fonts: Readonly<Record<string, string>>;
  },
>(theme: Theme, { baseFontSize, fontMap }: UnitOptions): Theme {
  const fontSizes =
    typeof baseFontSize === 'number'
      ? mapValues(theme.fontSizes, (size) => (typeof size === 'number' ? `${size / baseFontSize}rem` : size))
      : theme.fontSizes;
  const fonts = fontMap ? mapValues(theme.fonts, (family) => fontMap[family] || family) : theme.fonts;
  return { ...theme, fontSizes, fonts };
}

/** The name that the native kit uses. */
export { transformThemeUnits as applyFontTransforms };

function mapValues<Tokens extends Readonly<Record<string, unknown>>>(
  tokens: Tokens,
  convert: (value: Tokens[string]) => Tokens[string],
) {
  return Object.fromEntries(
    Object.entries(tokens).map(([name, value]) => [name, convert(value as Tokens[string])]),
  ) as Tokens;
}
