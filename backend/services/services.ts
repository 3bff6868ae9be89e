import { accountApiService } from './account/accountApi.ts';
import { accountPagesService } from './account/accountPages.ts';
import { assistantSiteService } from './sites/assistantSite.ts';
import { cashOutQuoteService } from './betting/dqn.ts';
import { savedBetsService } from './betting/sbs.ts';
import { cashOutService } from './betting/sco.ts';
import { placementService } from './betting/spb.ts';
import { pricingService } from './betting/sib.ts';
import { builderContentService } from './builder/chapi.ts';
import { experienceFeed } from './builder/earlier/graphFeed.ts';
import { choicesService, mockedChoicesService } from './builder/cts.ts';
import { choicePricingService, stakedChoicePricingService } from './builder/qib.ts';
import { choicePlacementService } from './builder/qpb.ts';
import { casinoService } from './casino/casino.ts';
import { configService } from './operations/config.ts';
import { experimentsService } from './operations/experiments.ts';
import { exploreSiteService } from './sites/exploreSite.ts';
import { gatewayService } from './gateway/gateway.ts';
import type { GraphqlService } from './graphqlService.ts';
import { ipsService, statsMockService } from './live/ips.ts';
import { playerService } from './live/players/player.ts';
import { liveActivityService } from './live/liveActivity.ts';
import { maintenanceService } from './operations/maintenance.ts';
import { marketPricesService } from './prices/marketPrices.ts';
import { betAgainService } from './parlays/bia.ts';
import { opportunitiesService } from './parlays/boapi.ts';
import { streamingLocationService } from './live/bvpApi.ts';
import { membershipShopService } from './offers/membershipShop.ts';
import { facetSearchService } from './search/mga.ts';
import { promotionsService } from './offers/papi.ts';
import { referralService } from './offers/referralPage.ts';
import { searchService } from './search/searchService.ts';
import { shortLinksService } from './betting/shareBet.ts';
import { velmoraService } from './offers/velmora.ts';
import { vipService } from './offers/vip.ts';
import { pulseService } from './live/pulse.ts';
import { qvxApiDevService, qvxApiService } from './live/qvxApi.ts';
import { racingSiteService } from './sites/racingSite.ts';
import { regionService } from './regions/regionService.ts';
import { retailVenuesService } from './regions/retailVenues.ts';
import { sbApiService } from './content/sbApi.ts';
import type { Service } from './service.ts';
import { smpService } from './prices/smp.ts';
import { statusService } from './operations/status.ts';

export const GRAPHQL_SERVICES: readonly GraphqlService[] = [experienceFeed, marketPricesService];

/** All that the back-end plays. A new service adds its line here. */
export const SERVICES: readonly Service[] = [
  ...GRAPHQL_SERVICES,
  accountApiService,
  accountPagesService,
  assistantSiteService,
  betAgainService,
  builderContentService,
  cashOutQuoteService,
  cashOutService,
  casinoService,
  choicePlacementService,
  choicePricingService,
  choicesService,
  configService,
  experimentsService,
  exploreSiteService,
  facetSearchService,
  gatewayService,
  ipsService,
  liveActivityService,
  maintenanceService,
  membershipShopService,
  mockedChoicesService,
  opportunitiesService,
  placementService,
  playerService,
  pricingService,
  promotionsService,
  pulseService,
  qvxApiDevService,
  qvxApiService,
  racingSiteService,
  referralService,
  regionService,
  retailVenuesService,
  savedBetsService,
  sbApiService,
  searchService,
  shortLinksService,
  smpService,
  stakedChoicePricingService,
  statsMockService,
  statusService,
  streamingLocationService,
  velmoraService,
  vipService,
];
