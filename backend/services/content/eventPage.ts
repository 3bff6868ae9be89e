import { tabTrimmer } from '#/event/loaders/tabTrimmer';
import { CardType } from '#/store/content/cardSelectors';
import type { Market, SportEvent, World } from '../../world/worldTypes.ts';
import { availabilityOf } from '../live/leagues.ts';
import { findOpenMarkets } from '../wire/markets.ts';
import { displayAlone, displayEvents, findMainMarkets, marketIdsOf } from './displays.ts';

/** Ids of tabs and cards hold no hyphen: the client joins them with hyphens. */
const tabs = [
  { id: 'GAME', title: 'Game Lines' },
  { id: 'PLAYERS', title: 'Player Props' },
  { id: 'PERIODS', title: 'Periods' },
  { id: 'TOTALS', title: 'Totals' },
] as const;
type TabId = (typeof tabs)[number]['id'];

function chooseTab({ marketType, runners: [runner] }: Market): TabId {
  if (runner?.playerId) return 'PLAYERS';
  if (/^(FIRST|SECOND)_/.test(marketType)) return 'PERIODS';
  return /TOTAL/.test(marketType) ? 'TOTALS' : 'GAME';
}

/** The place of the recommended bets, which come from a service of their own. */
const pulseCard = { id: 'PULSE', type: CardType.PULSE, attachmentsFullyLoaded: true, display: [] };
/** So is that of the quick bets, while the event is live. */
const quickBetsTab = { id: 'QUICK', title: 'Quick Bets', cards: [{ id: 'QUICK' }] };
const quickBetsCard = { id: 'QUICK', type: CardType.QUICK_BETS, attachmentsFullyLoaded: true, display: [] };
const cardsOf = (tabId: TabId) => (tabId === 'GAME' ? [{ id: tabId }, { id: pulseCard.id }] : [{ id: tabId }]);

/**
 * The tabs of an event's page. Only the asked one, or else the first, comes with its markets; the page asks for the
 * others when they are opened.
 */
export function createEventLayout(world: World, event: SportEvent, tabName: string | undefined) {
  const mainMarkets = findMainMarkets(world, event);
  const others = findOpenMarkets(world, event.marketIds).filter((market) => !mainMarkets.includes(market));
  const shownTabs = tabs.filter(({ id }) => id === 'GAME' || others.some((market) => chooseTab(market) === id));
  const loadedTab = shownTabs.find(({ title }) => tabTrimmer(title) === tabName) ?? tabs[0];

  const displaysOf = (tabId: TabId) => [
    ...(tabId === 'GAME' ? displayEvents(world, [event]) : []),
    ...others.filter((market) => chooseTab(market) === tabId).map(displayAlone),
  ];
  const display = displaysOf(loadedTab.id);
  const cards = shownTabs.map(({ id, title }) => {
    const isLoaded = id === loadedTab.id;
    return { id, title, type: CardType.EVENT, attachmentsFullyLoaded: isLoaded, display: isLoaded ? display : [] };
  });
  const [gameLines, ...otherTabs] = shownTabs.map(({ id, title }) => ({ id, title, cards: cardsOf(id) }));
  const liveTabs = availabilityOf(event).isQuickBetsAvailable ? [quickBetsTab] : [];
  const allTabs = [...(gameLines ? [gameLines] : []), ...liveTabs, ...otherTabs];
  return {
    layout: {
      page: { eventId: event.eventId },
      defaultTab: tabs[0].id,
      tabsDisplayOrder: allTabs.map(({ id }) => id),
      tabs: Object.fromEntries(allTabs.map((tab) => [tab.id, tab])),
      cards: Object.fromEntries([pulseCard, quickBetsCard, ...cards].map((card) => [card.id, card])),
    },
    marketIds: marketIdsOf(display),
  };
}
