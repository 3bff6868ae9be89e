import { EventTypeId } from '#/config/sports/eventTypeId';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { DataDrivenUiItem } from '#/pages/dataDriven/screenState/screenStateTypes';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { findEventTabs } from '../content/eventTabs.ts';
import { availabilityOf } from '../live/leagues.ts';
import { type Content, joinContent, layOutEvents, layOutRunners } from './marketItems.ts';
import { footer, POLLING_IN_SECONDS, section } from './pageParts.ts';
import type { PageTab } from './tabAnswers.ts';

/** The other sports' odds are listed by the client, by the tabs of the content service. */
const laidOutSports: readonly number[] = [EventTypeId.ICE_HOCKEY];

const ownBets: Content = { items: [{ component: 'MyBets' }], marketIds: [] };

/** The page names its game above the odds. */
const withoutGame = ({ items, marketIds }: Content): Content => ({
  items: items.map((item) => (item.component === 'MarketLayout' ? { ...item, showTitleBar: false } : item)),
  marketIds,
});

/** A section for each market, of which the first stands open where no lines come before it. */
const layOutSections = (world: World, markets: readonly Market[], isFirstOpen: boolean): Content =>
  joinContent(
    markets.map((market, index) => {
      const { items, marketIds } = withoutGame(layOutRunners(world, market));
      const rows = items.filter(({ component }) => component !== 'ContentHeader');
      const isClosed = index > 0 || !isFirstOpen;
      // A page may hold rows within a column.
      const content = index > 0 ? rows : [{ component: 'Column', children: rows }];
      return section(market.marketId, market.marketName, [], { items: content, marketIds }, isClosed);
    }),
  );

/** The tabs of a game's odds, as every other sport has them; who has bet on it finds that in front. */
export function eventTabs(world: World, event: SportEvent): PageTab[] {
  const { eventId } = event;
  const ownTab: PageTab = {
    id: `own-${eventId}`,
    label: 'My Bets',
    eventIds: [eventId],
    metadata: { conditionalTabComponentToRender: 'MyBetsTab' },
    create: () => ownBets,
  };
  const quickBetsTab: PageTab = {
    id: `quick-${eventId}`,
    label: 'Quick Bets',
    create: () => ({ items: [{ component: 'QuickBets', context: { eventId } }], marketIds: [] }),
  };
  const builderTab: PageTab = {
    id: `kelvora-${eventId}`,
    label: EventContentDisplayTypes.Kelvora,
    create: () => ({ items: [{ component: 'Kelvora', context: { eventId } }], marketIds: [] }),
  };
  const [gameLines, ...others] = findEventTabs(world, event).map(({ id, title, markets }): PageTab => {
    const hasLines = id === 'GAME';
    const createLines = () => (hasLines ? [withoutGame(layOutEvents(world, [event]))] : []);
    return {
      id: `${id.toLowerCase()}-${eventId}`,
      label: title,
      create: () => joinContent([...createLines(), layOutSections(world, markets, !hasLines)]),
    };
  });
  const liveTabs = availabilityOf(event).isQuickBetsAvailable ? [quickBetsTab] : [];
  return [ownTab, ...(gameLines ? [gameLines] : []), builderTab, ...liveTabs, ...others];
}

/** What can be bet on in a game, after what the customer has often bet on. */
export function createEventOdds({ eventId, eventTypeId, competitionId }: SportEvent): {
  content?: readonly DataDrivenUiItem[];
} {
  if (!laidOutSports.includes(eventTypeId)) return {};
  const bar = { component: 'TabBar', endpoint: `/eventpage/${eventId}/tabs`, pollingInterval: POLLING_IN_SECONDS };
  return { content: [{ component: 'BetItAgain', context: { eventId, competitionId } }, bar, footer] };
}
