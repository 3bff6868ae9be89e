import { EventLabel } from '#/analytics';
import { PlayerCardAccessPoints } from '#/content-components/players/playerCard';
import { getMarket, getMarkets } from '#/store/content/marketSelectors';
import type { AppStore, RootState } from '#/store/storeTypes';

/** Competitions whose players are known under another name than the competition's own. */
const competitionAliases: Readonly<Record<string, readonly string[]>> = { nba: ['NBA Matches'] };

export function mapCompetitionToAlias(competitionName: string): string {
  const wanted = competitionName.toLowerCase();
  const [alias] =
    Object.entries(competitionAliases).find(([, names]) => names.some((name) => name.toLowerCase() === wanted)) ?? [];
  return alias ?? competitionName;
}

/** The sport of an event that some page has brought along, with the name that analytics know it by. */
export function getSportByEventId(state: RootState, eventId: number | undefined) {
  const { eventTypeId } = state.cache.cmsContent.events[eventId ?? ''] ?? {};
  const sport = state.static.eventTypes[eventTypeId ?? ''];
  return sport && { ...sport, analyticsSlug: sport.name.toLowerCase().replace(' ', '_') };
}

export const getEventLabelFromAccessPoint = (accessPoint: PlayerCardAccessPoints) =>
  accessPoint === PlayerCardAccessPoints.HEADSHOT ? EventLabel.PLAYER_HEADSHOT : EventLabel.PLAYER_NAME;

interface MarketReference {
  marketId?: string;
  /** Counts only where there is no id. */
  marketName?: string;
}

export function getMarketTypeByIdOrName(store: Pick<AppStore, 'getState'>, { marketId, marketName }: MarketReference) {
  const state = store.getState();
  if (marketId) return getMarket(state, marketId)?.marketType;
  if (!marketName) return undefined;
  return Object.values(getMarkets(state)).find((market) => market?.marketName === marketName)?.marketType;
}
