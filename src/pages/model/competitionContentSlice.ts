/*
 * Keeps one entry for each competition, under the name that addresses use, with its tabs, the
 * chosen tab and the rows of each tab. A received layout is joined with the competition's identity
 * and turned into a new entry, which replaces the old one. The old entry is still read during this
 * step, for the chosen tab and for rows that can be compared. Choosing a tab changes only the
 * selection.
 */
import { createAction, createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';
import { EventContentDisplayTypes } from '#/services/documents/content';
import type { CompetitionLayout } from '#/services/documents/pages/competitionLayout';
import { RECEIVE_COMPETITION_LAYOUT } from '#/store/content/contentActions';
import type { TabbedContent } from '#/store/content/tabbedContent';
import { type CardRows, keepWhatIsSame } from './cards/cardRows';
import { buildTabCardsList } from './cards/displayCards';
import { chooseTab, tabsDataFromPayload } from './pageEntry';

/** The two tabs of a competition's page. */
export const CompetitionTab = { FUTURES: 'FUTURES', SCHEDULE: 'SCHEDULE' } as const;

interface CompetitionIdentity {
  competitionId: number;
  /** The competition as addresses call it: the key of its entry. */
  competitionName: string;
}

interface CompetitionEntry extends TabbedContent, Pick<CompetitionLayout, 'marketBlurbs'> {
  competitionId: number;
  tabbedListData: Record<string, CardRows>;
  /** By the row that names a market. */
  initialCouponExpandedStates: Record<string, boolean>;
}

/** Of the markets that open one by one, a tab begins with its first. */
const getInitiallyExpandedMarkets = ({ list }: CardRows) =>
  list
    .filter(({ type }) => type === EventContentDisplayTypes.MarketName)
    .map(({ id }, index) => [id, index === 0] as const);

type ReceivedCompetition = CompetitionLayout & CompetitionIdentity & { initialTabTitleForRoute?: string };

const receiveLayout = createAction<ReceivedCompetition>(RECEIVE_COMPETITION_LAYOUT);
/**
 * Works in two steps: the identity and the route's tab are fixed first, and the document follows
 * when it arrives. The identity is spread after the document, so its id and name win over fields
 * of the same name.
 */
export const receiveCompetitionLayout =
  (competition: CompetitionIdentity, initialTabTitleForRoute?: string) => (document: CompetitionLayout) =>
    receiveLayout({ ...document, ...competition, initialTabTitleForRoute });

function createEntry(payload: ReceivedCompetition, previous: CompetitionEntry | undefined): CompetitionEntry {
  const { competitionId, cards, markets, events, marketBlurbs, initialTabTitleForRoute } = payload;
  const tabRecords = tabsDataFromPayload(payload);
  const tabbedListData = Object.fromEntries(
    tabRecords.map((tab) => {
      // A card id that the document has no card for is skipped, and a tab without cards gets empty
      // rows.
      const tabCards = tab.cards?.flatMap(({ id }) => cards[id] ?? []) ?? [];
      const rows = buildTabCardsList({ tabId: tab.id, cards: tabCards, markets, events, marketBlurbs });
      // Rows are compared with those of the same tab id. For the first layout, or a new tab, there
      // is nothing to compare with.
      return [tab.id, keepWhatIsSame(previous?.tabbedListData[tab.id], rows)];
    }),
  );
  const defaultTab = payload.defaultTab ?? tabRecords[0]?.id ?? '';
  // The expanded states of all tabs go into one record. A tab with market names M1 and M2 adds M1
  // as true and M2 as false, and the next tab again begins with a true.
  return {
    competitionId,
    tabs: { routeName: RouteNames.COMPETITION, tabRecords },
    defaultTab,
    selectedTab: chooseTab(previous?.selectedTab, initialTabTitleForRoute, defaultTab, tabRecords),
    tabbedListData,
    initialCouponExpandedStates: Object.fromEntries(Object.values(tabbedListData).flatMap(getInitiallyExpandedMarkets)),
    marketBlurbs,
  };
}

const initialState: Record<string, CompetitionEntry> = {};

const competitionContentSlice = createSlice({
  name: 'competitionContent',
  initialState,
  reducers: {
    // A key without an entry is ignored, so choosing a tab never creates a half-filled
    // competition.
    selectTab: (state, { payload: { id, key } }: PayloadAction<{ id: string; key: string }>) => {
      const entry = state[key];
      if (entry) entry.selectedTab = id;
    },
  },
  // The previous entry is read through original, which gives the plain state instead of Immer's
  // draft. Rows taken over from it are thus the very objects that were stored before, and
  // comparing them by reference works.
  extraReducers: (builder) =>
    builder.addCase(receiveLayout, (state, { payload }) => ({
      ...state,
      [payload.competitionName]: createEntry(payload, original(state)?.[payload.competitionName]),
    })),
});

export const selectCompetitionTab = (id: string, key: string) => competitionContentSlice.actions.selectTab({ id, key });
export const competitionContentReducer = competitionContentSlice.reducer;
