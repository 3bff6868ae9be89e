import { productThemes as themes } from '../../../config/theme/tokens/themes';
import type { DesignTheme } from '../../../config/theme/tokens/themeTypes';
import { Brand, type AppDomain } from './appDomain';

interface ProductKeyOptions {
  appDomain?: AppDomain;
}

/** The light and the dark theme of each product. The partner casino has one for both. */
const themesOfProducts = new Map<string, readonly [light: DesignTheme, dark: DesignTheme]>([
  ['sportsbook', [themes.sportsbook, themes.sportsbookDark]],
  ['dfs', [themes.fantasy, themes.fantasyDark]],
  ['racing', [themes.racing, themes.racingDark]],
  [`casino.${Brand.Quorvel}`, [themes.casino, themes.casinoDark]],
  [`casino.${Brand.Ashkaro}`, [themes.ashkaro, themes.ashkaro]],
  ['skilledGames', [themes.jostara, themes.jostaraDark]],
]);
const defaultThemes = [themes.quorvel, themes.quorvelDark] as const;

/** "default", a product, or a product and its brand joined by a dot. */
export function getProductKey({ appDomain }: ProductKeyOptions) {
  if (!appDomain) return 'default';
  if (appDomain.brand === undefined) return appDomain.product;
  const brand = appDomain.brand.toLowerCase() === 'ashkaro' ? Brand.Ashkaro : Brand.Quorvel;
  return `${appDomain.product}.${brand}`;
}

interface ProductThemeOptions extends ProductKeyOptions {
  darkModeEnabled?: boolean;
}

/** The theme of an app domain's product, else the one that it names itself, else the maker's own. */
export function getProductTheme({ appDomain, darkModeEnabled }: ProductThemeOptions): DesignTheme {
  const mode = darkModeEnabled ? 1 : 0;
  const ofProduct = themesOfProducts.get(getProductKey({ appDomain }));
  if (ofProduct) return ofProduct[mode];

  const name = appDomain?.theme;
  const named = name && ((darkModeEnabled && themeNamed(`${name}Dark`)) || themeNamed(name));
  const ofNamedProduct = name && themesOfProducts.get(name)?.[mode];
  return named || ofNamedProduct || defaultThemes[mode];
}

const themeNamed = (name: string) => (Object.hasOwn(themes, name) ? themes[name as keyof typeof themes] : undefined);
