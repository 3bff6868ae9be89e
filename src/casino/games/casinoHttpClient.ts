import axios from 'axios';
import { casinoBrand } from '#/account/bridge/appDomain';
import type { CasinoPlace } from '#/config/environment/casinoSites';
import { CorePx } from '#/services/botDefence/corePx';

/** The casino is no service of the sportsbook: it gets none of the sportsbook's headers and keys. */
export const casinoHttpClient = axios.create({
  headers: { 'Cache-Control': 'no-cache' },
  // Its games stand beside something else: by then the customer has moved on.
  timeout: 8_000,
});
CorePx.applyPxInterceptor(casinoHttpClient);

/** For which casino a request is. */
export const casinoHeaders = ({ region }: CasinoPlace) => ({
  'x-brand': casinoBrand(region),
  'x-region-code': region.toLowerCase(),
});

/** Asks for what the casino's own home page shows. */
export const requestConfigForHPS = (place: CasinoPlace) => ({
  headers: casinoHeaders(place),
  withCredentials: true,
  params: { product: 'sbk', platform: 'mobile', data: 'compact-page-config', addComponentForHPS: true },
});
