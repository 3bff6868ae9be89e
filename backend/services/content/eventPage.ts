import { tabTrimmer } from '#/event/loaders/tabTrimmer';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { CardType } from '#/store/content/cardSelectors';
import type { SportEvent, World } from '../../world/worldTypes.ts';
import { availabilityOf } from '../live/leagues.ts';
import { displayEvents, displayMarkets, marketIdsOf } from './displays.ts';
import { type EventTabId, findEventTabs } from './eventTabs.ts';

const FIRST_TAB: EventTabId = 'GAME';

/** The place of the recommended bets, which come from a service of their own. */
const pulseCard = { id: 'PULSE', type: CardType.PULSE, attachmentsFullyLoaded: true, display: [] };
/** So is that of the quick bets, while the event is live. */
const quickBetsTab = { id: 'QUICK', title: 'Quick Bets', cards: [{ id: 'QUICK' }] };
const quickBetsCard = { id: 'QUICK', type: CardType.QUICK_BETS, attachmentsFullyLoaded: true, display: [] };
/** Leads to the bet builder, which the client draws by itself. */
export const betBuilderTab = { id: EventContentDisplayTypes.Kelvora, title: 'Kelvora' };
/** By the client's switches: the earlier bet builder takes no bets on a game that has begun. */
export const isBuilderOffered = (event: SportEvent, isOn: (name: 'includeOBP' | 'isChapiEnabled') => boolean) =>
  isOn('includeOBP') && (event.phase !== 'live' || isOn('isChapiEnabled'));
const betBuilderCard = { id: betBuilderTab.id, type: CardType.EVENT, attachmentsFullyLoaded: true, display: [] };
const cardsOf = (tabId: EventTabId) => (tabId === FIRST_TAB ? [{ id: tabId }, { id: pulseCard.id }] : [{ id: tabId }]);

/**
 * The tabs of an event's page. Only the asked one, or else the first, comes with its markets; the page asks for the
 * others when they are opened.
 */
export function createEventLayout(
  world: World,
  event: SportEvent,
  { tabName, hasBetBuilder }: { tabName?: string; hasBetBuilder: boolean },
) {
  const shownTabs = findEventTabs(world, event);
  const loadedTab = shownTabs.find(({ title }) => tabTrimmer(title) === tabName) ?? shownTabs[0];
  const display = [
    ...(loadedTab?.id === FIRST_TAB ? displayEvents(world, [event]) : []),
    ...displayMarkets(loadedTab?.markets ?? []),
  ];
  const cards = shownTabs.map(({ id, title }) => {
    const isLoaded = id === loadedTab?.id;
    return { id, title, type: CardType.EVENT, attachmentsFullyLoaded: isLoaded, display: isLoaded ? display : [] };
  });
  const [gameLines, ...otherTabs] = shownTabs.map(({ id, title }) => ({ id, title, cards: cardsOf(id) }));
  const liveTabs = availabilityOf(event).isQuickBetsAvailable ? [quickBetsTab] : [];
  const builderTabs = hasBetBuilder ? [{ ...betBuilderTab, cards: [{ id: betBuilderCard.id }] }] : [];
  const allTabs = [...(gameLines ? [gameLines] : []), ...builderTabs, ...liveTabs, ...otherTabs];
  return {
    layout: {
      page: { eventId: event.eventId },
      defaultTab: FIRST_TAB,
      tabsDisplayOrder: allTabs.map(({ id }) => id),
      tabs: Object.fromEntries(allTabs.map((tab) => [tab.id, tab])),
      cards: Object.fromEntries([pulseCard, quickBetsCard, betBuilderCard, ...cards].map((card) => [card.id, card])),
    },
    marketIds: marketIdsOf(display),
  };
}
