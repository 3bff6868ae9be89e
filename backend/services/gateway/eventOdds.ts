import { EventTypeId } from '#/config/sports/eventTypeId';
import type { DataDrivenUiItem } from '#/pages/dataDriven/screenState/screenStateTypes';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets } from '../content/displays.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { type Content, joinContent, layOutEvents, layOutRunners } from './marketItems.ts';
import { footer, section } from './pageTabs.ts';

/** The other sports' odds are listed by the client, by the tabs of the content service. */
const laidOutSports: readonly number[] = [EventTypeId.ICE_HOCKEY];

const isOnPlayers = ({ runners: [runner] }: Market) => runner?.playerId !== undefined;
const ownBets: Content = { items: [{ component: 'MyBets' }], marketIds: [] };

/** The page names its game above the odds. */
const withoutGame = ({ items, marketIds }: Content): Content => ({
  items: items.map((item) => (item.component === 'MarketLayout' ? { ...item, showTitleBar: false } : item)),
  marketIds,
});

/** What can be bet on in a game, after what the customer has often bet on. */
export function createEventOdds(world: World, event: SportEvent): { content?: readonly DataDrivenUiItem[] } {
  if (!laidOutSports.includes(event.eventTypeId)) return {};
  const { eventId, competitionId } = event;
  const mainMarkets = findMainMarkets(world, event);
  const others = findOpenMarkets(world, event.marketIds).filter((market) => !mainMarkets.includes(market));
  const layOut = (markets: readonly Market[]) =>
    withoutGame(joinContent(markets.map((market) => layOutRunners(world, market))));
  const { items } = joinContent([
    section(`lines-${eventId}`, 'Game Lines', [], withoutGame(layOutEvents(world, [event]))),
    section(`more-${eventId}`, 'More Game Bets', [], layOut(others.filter((market) => !isOnPlayers(market)))),
    section(`players-${eventId}`, 'Player Props', [], layOut(others.filter(isOnPlayers)), true),
    section(`own-${eventId}`, 'Your Bets', [], ownBets, true),
  ]);
  return { content: [{ component: 'BetItAgain', context: { eventId, competitionId } }, ...items, footer] };
}
