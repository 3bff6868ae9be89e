import { HostType } from '#/config/environment/hostTypes';
import type { StaticConfig } from '#/config/staticConfig/staticConfigTypes';
import { ALLOWED_QUORVEL_DOMAINS } from '#/config/urls/trustedAddress';
import { describeFees } from '../betting/fees.ts';
import { crossSell } from '../regions/products.ts';
import { footerLinks } from '../content/footerLinks.ts';
import { service } from '../service.ts';
import { bannerOf } from '../wire/pictures.ts';

/** The same in all regions. */
const staticConfig: StaticConfig = {
  allSportsBanner: {
    imageUrl: bannerOf('Ready-made parlays', '#1e4a6d'),
    accessibilityLabel: 'Parlay Hub',
    actionUrl: '/parlay-hub',
  },
  coreWebviewTrustedDomains: [...ALLOWED_QUORVEL_DOMAINS, '127.0.0.1', 'localhost'],
  footerLinks,
};

const pollingConfig = {
  [HostType.SMP]: { getMarketPrices: { prod: { refreshTimeInMs: { loggedOut: 5000 } } } },
};

export const configService = service(HostType.CONFIG, {
  'GET /static/:region.json': ({ params }) => ({
    ...staticConfig,
    recentlyPlayedCasino: Boolean(crossSell[params.region.toUpperCase()]?.casino),
    betFees: describeFees(params.region),
  }),
  'GET /pollingConfig/:name.json': () => pollingConfig,
});
