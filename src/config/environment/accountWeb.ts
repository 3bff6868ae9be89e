import type { FeatureFlags } from '#/config/flags/flagTypes';
import { Flag } from '#/config/flags/flag';
import { RouteNames } from '#/config/routes/routeNames';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import type { RootState } from '#/store/storeTypes';
import { EnvironmentFlag } from './hostTypes';
import { Product } from './product';
import { isAshkaroCasinoRegion } from './regions';

/** Which product an account page belongs to, by its host name. */
export const ACCOUNT_DOMAIN_PATTERNS = {
  RACING: /^account\.racing\./i,
  SPORTSBOOK: /^account\.([a-z]{2})\.sportsbook\./i,
  CASINO: /^account\.(?:([a-z]{2})\.(casino|ashkarocasino)|ashkaro)\./i,
} as const;

/** Where a customer comes in. */
export const ENTRY_ROUTES: readonly string[] = [RouteNames.LOGIN, RouteNames.JOIN];

/** The product whose account pages are meant. Racing customers may log in and join through the sportsbook's. */
export function resolveProductForAccountWeb(
  state: RootState,
  route: string | undefined,
  featureFlags: FeatureFlags | undefined,
): Product {
  const product = getCurrentProduct(state);
  const isRacingEntry = product === Product.RACING && route !== undefined && ENTRY_ROUTES.includes(route);
  return isRacingEntry && featureFlags?.get(Flag.RACING_USE_SPORTSBOOK_LOGIN) ? Product.SB : product;
}

interface ProductReplacement {
  replaceString: string;
  replaceValue: string;
}

export function getProductReplacements(product: Product, envFlag: EnvironmentFlag, region: string): ProductReplacement {
  if (product === Product.CASINO && isAshkaroCasinoRegion(region)) {
    return envFlag === EnvironmentFlag.PROD
      ? { replaceString: '{PRODUCT}.quorvel', replaceValue: 'ashkarocasino' }
      : { replaceString: '{PRODUCT}', replaceValue: 'ashkaro' };
  }
  // Racing has one account site for all regions.
  if (product === Product.RACING) return { replaceString: '{STATE}.{PRODUCT}', replaceValue: 'racing' };
  return { replaceString: '{PRODUCT}', replaceValue: product === Product.CASINO ? 'casino' : 'sportsbook' };
}
