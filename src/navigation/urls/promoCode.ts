const PROMO_PARAMETER = 'promoCode=';

/** The log-in page of the account web site takes the promotion along that the customer came for. */
export function isNavigatingToPromoAfterLogin(uri: string): boolean {
  return uri.includes(PROMO_PARAMETER) && uri.includes('account.');
}

export function getPromoCodeFromUri(uri: string): string {
  return uri.split(PROMO_PARAMETER)[1]?.split(/[&#]/)[0] ?? '';
}
