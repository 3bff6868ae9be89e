import { EventTypeId } from '#/config/sports/eventTypeId';
import type { DataDrivenUiItem } from '#/pages/dataDriven/screenState/screenStateTypes';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findMainMarkets } from '../content/displays.ts';
import { isOnPlayers } from '../live/playerMarkets.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { type Content, joinContent, layOutEvents, layOutRunners } from './marketItems.ts';
import { footer, POLLING_IN_SECONDS } from './pageParts.ts';
import type { PageTab } from './tabAnswers.ts';

/** The other sports' odds are listed by the client, by the tabs of the content service. */
const laidOutSports: readonly number[] = [EventTypeId.ICE_HOCKEY];

const ownBets: Content = { items: [{ component: 'MyBets' }], marketIds: [] };

/** The page names its game above the odds. */
const withoutGame = ({ items, marketIds }: Content): Content => ({
  items: items.map((item) => (item.component === 'MarketLayout' ? { ...item, showTitleBar: false } : item)),
  marketIds,
});

/** The tabs of a game's odds; who has bet on it finds that in front. */
export function eventTabs(world: World, event: SportEvent): PageTab[] {
  const { eventId, marketIds } = event;
  const mainMarkets = findMainMarkets(world, event);
  const others = findOpenMarkets(world, marketIds).filter((market) => !mainMarkets.includes(market));
  const onPlayers = others.filter(isOnPlayers);
  const layOut = (markets: readonly Market[]) =>
    withoutGame(joinContent(markets.map((market) => layOutRunners(world, market))));
  const createLines = () =>
    joinContent([
      withoutGame(layOutEvents(world, [event])),
      layOut(others.filter((market) => !onPlayers.includes(market))),
    ]);
  const tabs: PageTab[] = [
    {
      id: `own-${eventId}`,
      label: 'My Bets',
      eventIds: [eventId],
      metadata: { conditionalTabComponentToRender: 'MyBetsTab' },
      create: () => ownBets,
    },
    { id: `lines-${eventId}`, label: 'Game Lines', create: createLines },
  ];
  if (onPlayers.length === 0) return tabs;
  return [...tabs, { id: `players-${eventId}`, label: 'Player Props', create: () => layOut(onPlayers) }];
}

/** What can be bet on in a game, after what the customer has often bet on. */
export function createEventOdds({ eventId, eventTypeId, competitionId }: SportEvent): {
  content?: readonly DataDrivenUiItem[];
} {
  if (!laidOutSports.includes(eventTypeId)) return {};
  const bar = { component: 'TabBar', endpoint: `/eventpage/${eventId}/tabs`, pollingInterval: POLLING_IN_SECONDS };
  return { content: [{ component: 'BetItAgain', context: { eventId, competitionId } }, bar, footer] };
}
