import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';
import { EventTypeId } from '#/config/sports/eventTypeId';
import type { InPlayPage } from '#/services/documents/pages/inPlayPage';
import { RECEIVE_IN_PLAY_CONTENT } from '#/store/content/contentActions';
import type { LinkDetails } from '#/store/static/linkTypes';
import type { TabbedContent, TabRecord } from '#/store/content/tabbedContent';

/** A way into the live casino. */
export interface LiveCasinoTable {
  id: number;
  linkDetails?: LinkDetails;
  image?: Partial<ImageEntity>;
  /** In dollars. */
  stake?: { min?: number; max?: number };
}

/** A horse race that is about to start. */
export interface LiveRace {
  id: number;
  trackCode: string;
  trackName: string;
  raceNumber: number;
  country?: string;
  flag?: Partial<ImageEntity>;
  postTime: string;
  /** Minutes to post. */
  mtp: number;
  hasVideo: boolean;
  hasPromos: boolean;
  /** Within the racing product. */
  racePath: string;
}

/** What a tab of the live page was last told. */
interface InPlayRecord {
  cards?: InPlayPage['cards'];
  marketBlurbs?: InPlayPage['marketBlurbs'];
  /** What a tab without games lists. */
  list?: readonly (LiveCasinoTable | LiveRace)[];
  networkError?: boolean;
}

interface InPlayContent extends TabbedContent {
  /** By event type id, as text. */
  records: Record<string, InPlayRecord>;
}

const initialState: InPlayContent = {
  tabs: { routeName: 'inPlay', tabRecords: [] },
  selectedTab: '',
  defaultTab: '',
  records: {},
};

const receiveContent = createAction<InPlayPage & { eventTypeId: number }>(RECEIVE_IN_PLAY_CONTENT);

const listsOfLinks: readonly number[] = [EventTypeId.LIVE_CASINO, EventTypeId.RACING];
const pulseTabId = String(EventTypeId.PULSE);
const watchLiveTabId = String(EventTypeId.WATCH_LIVE);

/** Whether the service has told what is on: recommended bets may come before that. */
export const getHasLiveSports = ({ tabs }: Pick<InPlayContent, 'tabs'>) =>
  tabs.tabRecords.some(({ id }) => id !== pulseTabId);

function selectAnyTab(state: InPlayContent) {
  const { tabRecords } = state.tabs;
  if (tabRecords.some(({ id }) => id === state.selectedTab)) return;
  const defaultTab = tabRecords.find(({ id }) => id === state.defaultTab) ?? tabRecords[0];
  state.selectedTab = defaultTab?.id ?? '';
}

/** Each answer for a sport brings the tabs along: sports begin and end while the page is open. */
function receiveTabs(state: InPlayContent, { tabs, defaultTab }: NonNullable<InPlayPage['tabs']>) {
  // The pulse tab is the app's own: the service doesn't know it.
  const pulseTab = state.tabs.tabRecords.find(({ id }) => id === pulseTabId);
  // As long as it stood alone, it showed without having been chosen.
  if (!getHasLiveSports(state)) state.selectedTab = '';
  const counters = new Map(state.tabs.tabRecords.map(({ id, counter }) => [id, counter]));
  const tabRecords = tabs.tabRecords.map(({ id, title = '', cards = [] }): TabRecord => {
    const counter = counters.get(String(id));
    return { id: String(id), title, counter, cards: cards.map((card) => ({ id: String(card.id) })) };
  });
  state.tabs.tabRecords = [...(pulseTab ? [pulseTab] : []), ...tabRecords];
  state.defaultTab = defaultTab;
  selectAnyTab(state);
}

const inPlaySlice = createSlice({
  name: 'inPlay',
  initialState,
  reducers: {
    receiveInPlayTabs(state, { payload: { tabs } }: PayloadAction<InPlayPage>) {
      if (tabs) receiveTabs(state as InPlayContent, tabs);
    },
    receivePulseTab(state, { payload: title }: PayloadAction<string | undefined>) {
      const others = state.tabs.tabRecords.filter(({ id }) => id !== pulseTabId);
      state.tabs.tabRecords = title ? [{ id: pulseTabId, title }, ...others] : others;
      selectAnyTab(state);
    },
    /** How many games the customer may watch: the service doesn't know where they are. */
    receiveWatchLiveCount(state, { payload }: PayloadAction<number>) {
      const tab = state.tabs.tabRecords.find(({ id }) => id === watchLiveTabId);
      if (tab) tab.counter = payload;
    },
    selectTab(state, { payload }: PayloadAction<string>) {
      state.selectedTab = payload;
    },
    receiveInPlayContentError(state, { payload }: PayloadAction<number>) {
      state.records[payload] = { ...state.records[payload], networkError: true };
    },
  },
  extraReducers: (builder) =>
    builder.addCase(receiveContent, (state, { payload: { eventTypeId, cards, tabs, marketBlurbs } }) => {
      const list = Object.values(cards).flatMap((card) => (card?.content ?? []) as NonNullable<InPlayRecord['list']>);
      const record: InPlayRecord = listsOfLinks.includes(eventTypeId) ? { list } : { cards, marketBlurbs };
      (state as InPlayContent).records[eventTypeId] = record;
      if (tabs?.tabs.tabRecords.length) receiveTabs(state as InPlayContent, tabs);
    }),
});

export const inPlayActions = { ...inPlaySlice.actions, receiveInPlayContent: receiveContent };
export const inPlayReducer = inPlaySlice.reducer;
