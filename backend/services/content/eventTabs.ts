import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { findMainMarkets } from './displays.ts';

/** Ids of tabs hold no hyphen: the client joins them with hyphens. */
const tabs = [
  { id: 'GAME', title: 'Game Lines' },
  { id: 'PLAYERS', title: 'Player Props' },
  { id: 'PERIODS', title: 'Periods' },
  { id: 'TOTALS', title: 'Totals' },
] as const;
export type EventTabId = (typeof tabs)[number]['id'];

function chooseTab({ marketType, runners: [runner] }: Market): EventTabId {
  if (runner?.playerId) return 'PLAYERS';
  if (/^(FIRST|SECOND)_/.test(marketType)) return 'PERIODS';
  return /TOTAL/.test(marketType) ? 'TOTALS' : 'GAME';
}

/** The tabs of an event's markets. The first has the main lines, too, which aren't listed here. */
export function findEventTabs(world: World, event: SportEvent) {
  const mainMarkets = findMainMarkets(world, event);
  const others = findOpenMarkets(world, event.marketIds).filter(
    (market) => !mainMarkets.includes(market) && (market.inPlay || event.phase !== 'live'),
  );
  return tabs
    .map((tab) => ({ ...tab, markets: others.filter((market) => chooseTab(market) === tab.id) }))
    .filter(({ id, markets }) => id === 'GAME' || markets.length > 0);
}
