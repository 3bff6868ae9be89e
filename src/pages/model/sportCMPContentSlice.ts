/*
 * Keeps the laid-out sport pages by event type id. `receiveSportPageLayout` takes the route's tab
 * title first and the document later; the reducer hands both, with the page's former entry, to
 * `createPageEntry`. A press changes just `selectedTab`, which the next layout picks up from that
 * entry, and `clearDeeplink` drops all the pages.
 */
import { createAction, createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';
import { clearDeeplink } from '#/navigation/model/clearDeeplink';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import { RECEIVE_SPORT_PAGE_LAYOUT } from '#/store/content/contentActions';
import { createPageEntry, type PageEntry } from './pageEntry';

export const SPORT_CMP_CONTENT_KEY = 'sportCMPContent';

type ReceivedPage = ContentManagedPage & { initialTabTitleForRoute?: string };
const receiveLayout = createAction<ReceivedPage>(RECEIVE_SPORT_PAGE_LAYOUT);
export const receiveSportPageLayout = (initialTabTitleForRoute?: string) => (document: ContentManagedPage) =>
  receiveLayout({ ...document, initialTabTitleForRoute });

const initialState: Record<string, PageEntry> = {};

const sportCMPContentSlice = createSlice({
  name: SPORT_CMP_CONTENT_KEY,
  /** By event type id. */
  initialState,
  reducers: {
    selectTab: (
      state,
      { payload: { id, eventTypeId } }: PayloadAction<{ id: string; eventTypeId: number | string }>,
    ) => {
      const entry = state[eventTypeId];
      if (entry) entry.selectedTab = id;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(receiveLayout, (state, { payload }) => {
        const { eventTypeId } = payload.page;
        // An id of 0 is turned away like a missing one.
        if (!eventTypeId) return state;
        // `state` is an Immer draft; `original` gives the plain entry behind it, so rows carried
        // over keep their identity.
        const previous = original(state)?.[eventTypeId];
        const entry = createPageEntry(payload, RouteNames.SPORT, previous, payload.initialTabTitleForRoute);
        // Immer accepts a returned value only while the draft is unchanged, hence a new record.
        return { ...state, [eventTypeId]: entry };
      })
      .addCase(clearDeeplink, () => initialState),
});

export const sportCMPContentReducer = sportCMPContentSlice.reducer;
export const selectSportCMPContentTab = (id: string, eventTypeId: number | string) =>
  sportCMPContentSlice.actions.selectTab({ id, eventTypeId });
