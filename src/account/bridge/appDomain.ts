import { Product } from '#/config/environment/product';
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import type { AppDomain } from '#/shell/coreModules/accountModule';
import type { AppStore } from '#/store/storeTypes';

/** The core modules' own words for the products. */
export const CoreProduct = { Sportsbook: 'sportsbook', Casino: 'casino', Racing: 'racing' } as const;
export type CoreProduct = (typeof CoreProduct)[keyof typeof CoreProduct];

export const Brand = { Quorvel: 'quorvel', Ashkaro: 'ashkaro' } as const;
export type Brand = (typeof Brand)[keyof typeof Brand];

/** Which core product a cross-sell product is. */
export const XSelltoUMProductKey = { [Product.CASINO]: 'Casino', [Product.RACING]: 'Racing' } as const;

export const domainMapper = {
  [Product.SB]: CoreProduct.Sportsbook,
  [Product.CASINO]: CoreProduct.Casino,
  [Product.RACING]: CoreProduct.Racing,
} as const;

export const casinoBrand = (region: string): Brand => (isAshkaroCasinoRegion(region) ? Brand.Ashkaro : Brand.Quorvel);

/** For whom a core module's page opens: the product that the customer is in now, and the region as given. */
export function getAppDomain(region: string, store: Pick<AppStore, 'getState'>): AppDomain {
  const product: CoreProduct | undefined = domainMapper[getCurrentProduct(store.getState())];
  if (product === CoreProduct.Casino) return { product, region, brand: casinoBrand(region) };
  return { product: product ?? CoreProduct.Sportsbook, region };
}

/** How the account module is addressed for another product than the sportsbook; nothing for the sportsbook itself. */
export function getXSellAppDomain(region: unknown, product?: Product): AppDomain | undefined {
  if (!product || product === Product.SB || typeof region !== 'string') return undefined;
  const domain = { product: CoreProduct[XSelltoUMProductKey[product]], region: region.toLowerCase() };
  return product === Product.CASINO ? { ...domain, brand: casinoBrand(region) } : domain;
}
