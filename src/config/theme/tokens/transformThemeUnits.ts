interface UnitOptions {
  /** Pixels of one rem. */
  baseFontSize?: unknown;
  /** Font family by font family. */
  fontMap?: Readonly<Record<string, string>>;
}

interface FontGroups {
  readonly fontSizes: Readonly<Record<string, number | string>>;
  readonly fonts: Readonly<Record<string, string>>;
}

type WithRemSizes<Theme extends FontGroups> = Omit<Theme, 'fontSizes'> & {
  readonly fontSizes: Readonly<Record<keyof Theme['fontSizes'], number | string>>;
};

/** The theme for a web page: font sizes in rem, font families as the page knows them; other groups are shared. */
export function transformThemeUnits<Theme extends FontGroups>(theme: Theme, { baseFontSize, fontMap }: UnitOptions) {
  const transformed: FontGroups = {
    ...theme,
    ...(typeof baseFontSize === 'number' && {
      fontSizes: mapValues(theme.fontSizes, (size) => (typeof size === 'number' ? `${size / baseFontSize}rem` : size)),
    }),
    ...(fontMap && { fonts: mapValues(theme.fonts, (family) => fontMap[family] || family) }),
  };
  return transformed as WithRemSizes<Theme>;
}

/** The name that the native kit uses. */
export { transformThemeUnits as applyFontTransforms };

function mapValues<Value>(tokens: Readonly<Record<string, Value>>, convert: (value: Value) => Value) {
  return Object.fromEntries(Object.entries(tokens).map(([name, value]) => [name, convert(value)]));
}
