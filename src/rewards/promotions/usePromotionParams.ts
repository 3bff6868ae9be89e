import { useScreenRouteParams } from '#/navigation/router/screenRoute';

/** The promotion that a page is about, and whether it is about the casino's. Links write the names in whatever case. */
export function usePromotionParams() {
  const params = useScreenRouteParams<Record<string, unknown>>();
  const named = Object.fromEntries(Object.entries(params).map(([name, value]) => [name.toLowerCase(), value]));
  return {
    promoCode: typeof named.promocode === 'string' ? named.promocode : '',
    displayCasinoOnly: Boolean(named.displaycasinoonly),
  };
}
