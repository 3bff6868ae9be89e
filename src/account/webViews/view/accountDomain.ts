/*
 * Picks the bridge's name for an account site from the product and, for casino alone, from the
 * brand that runs in the region.
 */
import { Product } from '#/config/environment/product';
import { Brand, casinoBrand } from '../../bridge/appDomain';

/** The account sites, as the account-and-wallet bridge names them. */
export const AWAppDomain = {
  Sportsbook: 'sportsbook',
  Racing: 'racing',
  Casino: 'casino',
  AshkaroCasino: 'ashkaroCasino',
} as const;
export type AWAppDomain = (typeof AWAppDomain)[keyof typeof AWAppDomain];

export function getAccountDomain(product: Product, region: string): AWAppDomain {
  if (product === Product.RACING) return AWAppDomain.Racing;
  // Any product other than racing and casino shares the sportsbook's site.
  if (product !== Product.CASINO) return AWAppDomain.Sportsbook;
  return casinoBrand(region) === Brand.Ashkaro ? AWAppDomain.AshkaroCasino : AWAppDomain.Casino;
}
