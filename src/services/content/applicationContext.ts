import type { LinkDetails } from '#/store/static/linkTypes';
import type { KnownState } from '#/config/staticConfig/siteDataTypes';

/** What the whole app navigates by: sports, popular links, regions. Every entry comes only when asked for. */
export interface ApplicationContext {
  states?: Readonly<Record<string, KnownState>>;
  eventTypes?: Readonly<Record<string, { eventTypeId: number; name: string }>>;
  AZ_BETTING?: number[];
  POPULAR_BETTING?: LinkDetails[];
  QUICK_LINKS?: LinkDetails[];
  TEASER_COMPS?: unknown;
  OBP_CONTEXT?: { supportedRouteTabs?: unknown };
  multiProductHeader?: unknown[];
}
