/*
 * Answers requests for the app's static and polling configuration. The static answer starts from
 * one object shared by all regions, then adds what depends on the region in the path: fees, casino
 * cross-sell and header logos. Polling settings are the same whatever name is asked for.
 */
import { HostType } from '#/config/environment/hostTypes';
import { requiredSetting } from '#/config/settings/settings';
import type { StaticConfig } from '#/config/staticConfig/staticConfigTypes';
import { describeFees } from '../betting/fees.ts';
import { crossSell } from '../regions/products.ts';
import { footerLinks } from '../content/footerLinks.ts';
import { service } from '../service.ts';
import { bannerOf, tileOf } from '../wire/pictures.ts';

/** The same in all regions. */
const staticConfig: StaticConfig = {
  allSportsBanner: {
    imageUrl: bannerOf('Ready-made parlays', '#1e4a6d'),
    accessibilityLabel: 'Parlay Hub',
    actionUrl: '/parlay-hub',
  },
  coreWebviewTrustedDomains: [
    requiredSetting('USA_DOMAIN'),
    requiredSetting('CANADA_DOMAIN'),
    requiredSetting('PARTNER_CASINO_DOMAIN'),
    '127.0.0.1',
    'localhost',
  ],
  footerLinks,
};

/**
 * One tile serves as both the light and the dark picture, so a change here shows in both themes.
 */
const ageLimit = { 'url@1x': tileOf('21+', '#1f2d3d'), width: 800, height: 800 };

/** Where the header has more than the brand's own logo: the files are larger than it is. */
const stateLogos: Partial<Record<string, StaticConfig['stateLogos']>> = {
  CO: {
    partnerLogo: { imageEntity: { 'url@1x': bannerOf('Columbine Resort', '#155e4b'), width: 936, height: 330 } },
    rgLogo: { imageEntity: { light: ageLimit, dark: ageLimit } },
    showBothLogosInHeader: true,
  },
};

const pollingConfig = {
  [HostType.SMP]: { getMarketPrices: { prod: { refreshTimeInMs: { loggedOut: 5000 } } } },
};

/**
 * Both tables are keyed by upper-case codes, so the region is upper-cased before each lookup: "co"
 * finds the CO logos. A region without an entry gets no logos and a false recentlyPlayedCasino.
 */
export const configService = service(HostType.CONFIG, {
  'GET /static/:region.json': ({ params }) => ({
    ...staticConfig,
    recentlyPlayedCasino: Boolean(crossSell[params.region.toUpperCase()]?.casino),
    betFees: describeFees(params.region),
    stateLogos: stateLogos[params.region.toUpperCase()],
  }),
  'GET /pollingConfig/:name.json': () => pollingConfig,
});
