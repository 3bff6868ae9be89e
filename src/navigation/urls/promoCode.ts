import { safeDecodeURIComponent } from '#/config/urls/safeDecode';
import { ENTRY_ROUTES } from '#/config/environment/accountWeb';
import type { RouterState } from '../router/routerTypes';

const PROMO_PARAMETER = 'promoCode=';

/** The log-in page of the account web site takes the promotion along that the customer came for. */
export function isNavigatingToPromoAfterLogin(uri: string): boolean {
  return uri.includes(PROMO_PARAMETER) && uri.includes('account.');
}

export function getPromoCodeFromUri(uri: string): string {
  return uri.split(PROMO_PARAMETER)[1]?.split(/[&#]/)[0] ?? '';
}

/** The promotion that a link to log in or to join was about: what the customer wants to see next. */
export function getAwaitedPromoCode({ name, params }: Pick<RouterState, 'name' | 'params'>): string | undefined {
  if (ENTRY_ROUTES.includes(name) && typeof params.promoCode === 'string') return params.promoCode;
  const uri = safeDecodeURIComponent(String(params.uri ?? ''));
  return isNavigatingToPromoAfterLogin(uri) ? getPromoCodeFromUri(uri) : undefined;
}
