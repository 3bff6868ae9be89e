import type { StarPlayer } from '#/services/documents/pages/pageDocuments';
import type { ProminentData, WireCard } from '#/services/documents/records/cardRecords';
import type { ContentPromotion } from '#/services/documents/records/linkRecords';
import { CardType } from '#/store/content/cardSelectors';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { Competition, World } from '../../world/worldTypes.ts';
import { type Display, displayEvents, marketIdsOf } from './displays.ts';
import { isFilmed } from '../live/media.ts';
import { findCompetitionByPage } from './pageIds.ts';
import { listStarPlayers } from './starPlayers.ts';
import { listCompetitions, listEvents, listFutures } from './worldLists.ts';

interface Coupon {
  competition: Competition;
  /** Games stand under the name of their competition anyway. */
  title?: string;
  /** Where the competition's own page has the same. */
  competitionTab?: string;
  display: Display[];
  /** Has a game stand in place of the card's title. */
  prominentData?: ProminentData;
}

/** A card without games, and the records that it points to. */
export interface OtherCard {
  card: WireCard;
  links?: readonly LinkDetails[];
  promotions?: Readonly<Record<string, ContentPromotion>>;
}

export interface Tab {
  title: string;
  /** The game that can be followed above the markets. */
  dataVizEventId?: number;
  before?: readonly OtherCard[];
  coupons: Coupon[];
  after?: readonly OtherCard[];
}

export interface ManagedPage {
  /** Editors name their own pages; the others go by their sport. */
  title?: string;
  /** The sport of the page, if it has one. */
  eventTypeId?: number;
  tabs: Tab[];
  starPlayers?: StarPlayer[];
}

export function games(world: World, competition: Competition, limit?: number): Coupon {
  const events = listEvents(world, ({ competitionId }) => competitionId === competition.competitionId);
  return { competition, display: displayEvents(world, events.slice(0, limit)) };
}

function futures(world: World, competition: Competition): Coupon {
  const display = listFutures(world, competition.competitionId).map(({ eventId, marketId }) => ({
    rows: [{ eventId, marketIds: [marketId] }],
  }));
  return { competition, title: `${competition.name} Futures`, competitionTab: 'futures', display };
}

export function createSportPage(world: World, eventTypeId: number): ManagedPage | undefined {
  const competitions = listCompetitions(world, eventTypeId);
  if (competitions.length === 0) return undefined;
  return {
    eventTypeId,
    tabs: [
      { title: 'Games', coupons: competitions.map((competition) => games(world, competition)) },
      { title: 'Futures', coupons: competitions.map((competition) => futures(world, competition)) },
    ],
  };
}

/** The game that a league's page follows. */
export const findFilmedGame = (world: World, { competitionId }: Competition) =>
  listEvents(world, (event) => event.competitionId === competitionId && event.phase === 'live').find(isFilmed);

export function createCustomPage(world: World, customPageId: string): ManagedPage | undefined {
  const competition = findCompetitionByPage(world, customPageId);
  if (!competition) return undefined;
  return {
    title: competition.name,
    eventTypeId: competition.eventTypeId,
    tabs: [
      {
        title: 'Games',
        dataVizEventId: findFilmedGame(world, competition)?.eventId,
        coupons: [games(world, competition)],
      },
      { title: 'Futures', coupons: [futures(world, competition)] },
    ],
    starPlayers: listStarPlayers(world, competition),
  };
}

/** The page as a document: tabs that name cards, cards that name coupons and links. */
export function layOutManagedPage({ title, eventTypeId, tabs, starPlayers = [] }: ManagedPage) {
  const entries = tabs.flatMap((tab, tabIndex) =>
    tab.coupons
      .filter(({ display }) => display.length > 0)
      .map((coupon, index) => ({ ...coupon, id: 100 * (tabIndex + 1) + index, tabId: tabIndex + 1 })),
  );
  const byId = <Entry>(create: (entry: (typeof entries)[number]) => Entry) =>
    Object.fromEntries(entries.map((entry) => [entry.id, create(entry)]));
  const others = tabs.flatMap(({ before = [], after = [] }) => [...before, ...after]);
  const idsOf = (cards: readonly OtherCard[] = []) => cards.map(({ card: { id } }) => ({ id }));

  const layout = {
    page: { title, eventTypeId, cards: [] },
    defaultTab: '1',
    tabsDisplayOrder: tabs.map((_tab, index) => String(index + 1)),
    tabs: Object.fromEntries(
      tabs.map((tab, index) => {
        const coupons = entries.filter(({ tabId }) => tabId === index + 1).map(({ id }) => ({ id }));
        const cards = [...idsOf(tab.before), ...coupons, ...idsOf(tab.after)];
        return [index + 1, { id: String(index + 1), title: tab.title, dataVizEventId: tab.dataVizEventId, cards }];
      }),
    ),
    cards: {
      ...byId(({ id, title, competition, prominentData }) => ({
        id,
        title,
        type: CardType.COUPON,
        coupons: [{ id, isCollapsible: false, isCollapsed: false }],
        link: id,
        links: [],
        promotions: [],
        competitionIds: [competition.competitionId],
        attachmentsDependent: true,
        attachmentsFullyLoaded: true,
        prominentData,
      })),
      ...Object.fromEntries(others.map(({ card }) => [card.id, card])),
    },
    coupons: byId(({ title, display, competition }) => ({
      title,
      display,
      competitionIds: [competition.competitionId],
      attachmentsDependent: true,
      attachmentsFullyLoaded: true,
    })),
    links: {
      ...byId(({ id, competition, competitionTab }) => ({
        id,
        linkType: SupportedLinkTypes.NAV_NODE,
        linkIdentifier: {
          tab: competitionTab,
          competitionId: competition.competitionId,
          eventTypeId: competition.eventTypeId,
          options: { title: `See all ${competition.name}` },
        },
      })),
      ...Object.fromEntries(others.flatMap(({ links = [] }) => links.map((link) => [link.id, link]))),
    },
    promotions: Object.assign({}, ...others.map(({ promotions }) => promotions)),
    seo: {},
    starPlayers,
  };
  return { layout, marketIds: entries.flatMap(({ display }) => marketIdsOf(display)) };
}
