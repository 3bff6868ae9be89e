import { configService } from './config.ts';
import type { GraphqlService } from './graphqlService.ts';
import { maintenanceService } from './maintenance.ts';
import { marketPricesService } from './marketPrices.ts';
import type { Service } from './service.ts';
import { smpService } from './smp.ts';
import { statusService } from './status.ts';

export const GRAPHQL_SERVICES: readonly GraphqlService[] = [marketPricesService];

/** All that the back-end plays. A new service adds its line here. */
export const SERVICES: readonly Service[] = [
  ...GRAPHQL_SERVICES,
  configService,
  maintenanceService,
  smpService,
  statusService,
];
