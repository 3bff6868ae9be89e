/*
 * Holds the home page as a single list, made by putting the rows of its tabs below each other with
 * a pill row before each part. A received layout first becomes a page entry by tab, and the list,
 * the pills and the merged ids are then derived from that entry. The entry is stored too, since
 * the next layout is built against it. Recommended bets arrive by their own action and share only
 * the state object.
 */
import { createAction, createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type { PulseItem } from '#/content-components/pulse/pulseTypes';
import { RouteNames } from '#/config/routes/routeNames';
import type { ContentRow } from '#/markets/model/rows/contentRows';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import { RECEIVE_HOME_PAGE_LAYOUT } from '#/store/content/contentActions';
import { type CardRows, keepWhatIsSame } from './cards/cardRows';
import { unique } from './cards/couponRows';
import { createPageEntry, type PageEntry } from './pageEntry';

interface HomePulse {
  items: readonly PulseItem[];
  loaded: boolean;
}

/** One list of all tabs of the page below each other; a pill leads to the part of each. */
export interface HomeContent extends Omit<CardRows, 'list'> {
  pillData: { id: string; title: string }[];
  listData: ContentRow[];
  initialCouponExpandedStates: Record<string, boolean>;
  pulse: HomePulse;
  page?: PageEntry;
}

const initialState: HomeContent = {
  pillData: [],
  listData: [],
  allMarketIds: [],
  allLiveEventIds: [],
  initialCouponExpandedStates: {},
  pulse: { items: [], loaded: false },
};

const receiveLayout = createAction<ContentManagedPage>(RECEIVE_HOME_PAGE_LAYOUT);

function layOutHome(state: HomeContent, document: ContentManagedPage): HomeContent {
  const page = createPageEntry(document, RouteNames.HOME, state.page);
  // Tabs without rows are dropped here, before pills and list are made, so that no pill leads to
  // an empty part. Tabs with 3, 0 and 2 rows give two pills and a list of 1 + 3 + 1 + 2 = 7 rows.
  const tabs = page.tabs.tabRecords.flatMap(({ id, title }) => {
    const rows = page.tabbedListData[id];
    return rows?.list.length ? [{ id, title, rows }] : [];
  });
  // The state calls its rows listData where CardRows says list, so they are renamed on the way in
  // and again in the result.
  const { list, allMarketIds, allLiveEventIds } = keepWhatIsSame(
    { list: state.listData, allMarketIds: state.allMarketIds, allLiveEventIds: state.allLiveEventIds },
    {
      list: tabs.flatMap(({ id, title, rows }) => [
        { type: EventContentDisplayTypes.Pill, id, title } as const,
        ...rows.list,
      ]),
      allMarketIds: unique(tabs.flatMap(({ rows }) => rows.allMarketIds)),
      allLiveEventIds: unique(tabs.flatMap(({ rows }) => rows.allLiveEventIds)),
    },
  );
  // Spreading the state first keeps pulse, which a layout doesn't bring.
  return {
    ...state,
    page,
    pillData: tabs.map(({ id, title }) => ({ id, title })),
    listData: list,
    allMarketIds,
    allLiveEventIds,
    initialCouponExpandedStates: page.initialCouponExpandedStates,
  };
}

const homeCMPContentSlice = createSlice({
  name: 'homeCMPContent',
  initialState,
  reducers: {
    homeReceivePulseData: (state, { payload }: PayloadAction<HomePulse>) => ({ ...state, pulse: payload }),
  },
  // Uses the plain state, because layOutHome compares old rows with new ones and may store old
  // ones again; drafts would be different objects.
  extraReducers: (builder) =>
    builder.addCase(receiveLayout, (state, { payload }) => layOutHome(original(state) ?? initialState, payload)),
});

export const homeCMPContentActions = { ...homeCMPContentSlice.actions, receiveHomePageLayout: receiveLayout };
export const homeCMPContentReducer = homeCMPContentSlice.reducer;
