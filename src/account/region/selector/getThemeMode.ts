import { productThemes } from '#/config/theme/tokens/themes';
import { ClientProduct } from '../regionModule';

const { casino, casinoDark, fantasy, fantasyDark, racing, racingDark, quorvel, quorvelDark } = productThemes;

const brand = { light: quorvel, dark: quorvelDark };
const products: Partial<Record<string, typeof brand>> = {
  [ClientProduct.CASINO]: { light: casino, dark: casinoDark },
  [ClientProduct.DFS]: { light: fantasy, dark: fantasyDark },
  [ClientProduct.RACING]: { light: racing, dark: racingDark },
};

/** The look of the product that shows the selector; the brand's own for those without one. */
export function getThemeMode(theme: string, product: ClientProduct) {
  const { light, dark } = products[product] ?? brand;
  return theme === 'dark' ? dark : light;
}
