/*
 * Checks app domains against the key and the light and dark themes that they lead to.
 */
import { expect, test } from 'vitest';
import { productThemes } from '../../../config/theme/tokens/themes';
import { getProductKey, getProductTheme } from './productTheme';

const region = 'nj';

// Brands match whatever their case, and an unknown one counts as Quorvel; a domain without a brand
// gets no suffix.
test.each([
  [undefined, 'default'],
  [{ product: 'racing', region }, 'racing'],
  [{ product: 'casino', region, brand: 'ASHKARO' }, 'casino.Ashkaro'],
  [{ product: 'casino', region, brand: 'any other' }, 'casino.Quorvel'],
])('the key of %j is %s', (appDomain, key) => {
  expect(getProductKey({ appDomain })).toBe(key);
});

// The draws product has no themes of its own, so its rows test the named theme: lottery serves
// both modes, dfs is found as a product, and casinoExtensions as neither, which leaves the
// default.
test.each([
  [undefined, 'quorvel', 'quorvelDark'],
  [{ product: 'dfs', region }, 'fantasy', 'fantasyDark'],
  [{ product: 'casino', region, brand: 'ashkaro' }, 'ashkaro', 'ashkaro'],
  [{ product: 'draws', region, theme: 'lottery' }, 'lottery', 'lottery'],
  [{ product: 'draws', region, theme: 'markets' }, 'markets', 'marketsDark'],
  [{ product: 'draws', region, theme: 'dfs' }, 'fantasy', 'fantasyDark'],
  [{ product: 'draws', region, theme: 'casinoExtensions' }, 'quorvel', 'quorvelDark'],
] as const)('the themes of %j are %s and %s', (appDomain, light, dark) => {
  expect(getProductTheme({ appDomain }).text).toBe(productThemes[light].text);
  expect(getProductTheme({ appDomain, darkModeEnabled: true }).text).toBe(productThemes[dark].text);
});
