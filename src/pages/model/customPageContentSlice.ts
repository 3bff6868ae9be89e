/*
 * Stores the content of custom pages by page id. A received layout becomes a complete entry, made
 * by createPageEntry and extended with the sport, competitions, title and star players. The other
 * actions set single marks on an entry: the chosen tab, whether the visualisation is on, and
 * whether there are several kinds of it. They need the layout to have come first. Clearing the
 * deep link empties the whole store, not just one page.
 */
import { createAction, createReducer, original } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';
import { clearDeeplink } from '#/navigation/model/clearDeeplink';
import type { ContentManagedPage } from '#/services/documents/pages/contentManagedPage';
import { RECEIVE_CUSTOM_PAGE_LAYOUT } from '#/store/content/contentActions';
import { createPageEntry, type PageEntry } from './pageEntry';

/**
 * The optional fields are filled at different times: the layout brings the sport, competitions,
 * title and star players, while the two visualisation marks have actions of their own.
 */
export interface CustomPageEntry extends PageEntry {
  eventTypeId?: number;
  competitionIds?: number[];
  title?: string;
  starPlayers?: ContentManagedPage['starPlayers'];
  visualizationToggled?: boolean;
  hasMultipleDataVizTypes?: boolean;
}

interface OfPage {
  customPageId: string;
}
type ReceivedPage = ContentManagedPage & OfPage & { initialTabTitleForRoute?: string };

const receiveLayout = createAction<ReceivedPage>(RECEIVE_CUSTOM_PAGE_LAYOUT);
/**
 * The page id and the route's tab are known before the document, so they are given first. They are
 * spread last and win over fields of the same name in the document.
 */
export const receiveCustomPageLayout =
  (customPageId: string, initialTabTitleForRoute?: string) => (document: ContentManagedPage) =>
    receiveLayout({ ...document, customPageId, initialTabTitleForRoute });

const selectTabAction = createAction<OfPage & { id: string }>('cmp_content/SELECT_TAB');
export const selectTab = (id: string, customPageId: string) => selectTabAction({ id, customPageId });

/**
 * The payload carries the whole list of types, but the reducer keeps only whether there is more
 * than one.
 */
const newDataVizTypes = createAction<OfPage & { dataVizTypes: readonly string[] }>('NEW_DATAVIZ_TYPES');
const dataVizToggled = createAction<OfPage & { visualizationToggled: boolean }>('DATAVIZ_TOGGLED');

/** The visualisations that the page can show. */
export const customPageHasDataViz = (dataVizTypes: readonly string[], customPageId: string) =>
  newDataVizTypes({ customPageId, dataVizTypes });
export const toggleCustomPageVisualization = (visualizationToggled: boolean, customPageId: string) =>
  dataVizToggled({ customPageId, visualizationToggled });

/** An address names the page, and may say "constructor". */
export const getCustomPage = (pages: Readonly<Record<string, CustomPageEntry>>, customPageId: string) =>
  Object.hasOwn(pages, customPageId) ? pages[customPageId] : undefined;

/**
 * Records that are undefined or have no id are left out: two competitions, of which one has the id
 * 5 and the other none, give [5].
 */
const competitionIdsOf = ({ competitions }: ContentManagedPage) =>
  Object.values(competitions).flatMap((competition) => competition?.competitionId ?? []);

const initialState: Record<string, CustomPageEntry> = {};

/** By custom page id. Marks of a page that has no content yet are dropped: it would look as if it had loaded. */
export const customPageContentReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(receiveLayout, (state, { payload }) => {
      const { customPageId, page, starPlayers, initialTabTitleForRoute } = payload;
      // Reads the stored entry as a plain object and not as a draft, so that createPageEntry can
      // compare and reuse parts of it by reference.
      const previous = getCustomPage(original(state) ?? initialState, customPageId);
      // The page's own event type goes first. The one on the payload is used only if the page's is
      // null or undefined.
      const entry: CustomPageEntry = {
        ...createPageEntry(payload, RouteNames.CUSTOM_CMS_PAGE, previous, initialTabTitleForRoute),
        eventTypeId: page.eventTypeId ?? payload.eventTypeId,
        competitionIds: competitionIdsOf(payload),
        title: page.title,
        starPlayers,
      };
      // Only this page's entry is exchanged; the other pages are carried over.
      return { ...state, [customPageId]: entry };
    })
    .addCase(selectTabAction, (state, { payload: { id, customPageId } }) => {
      const entry = state[customPageId];
      if (entry) entry.selectedTab = id;
    })
    .addCase(dataVizToggled, (state, { payload: { customPageId, visualizationToggled } }) => {
      const entry = state[customPageId];
      if (entry) entry.visualizationToggled = visualizationToggled;
    })
    .addCase(newDataVizTypes, (state, { payload: { customPageId, dataVizTypes } }) => {
      const entry = state[customPageId];
      // One type gives false and two give true. An empty list gives false as well.
      if (entry) entry.hasMultipleDataVizTypes = dataVizTypes.length > 1;
    })
    .addCase(clearDeeplink, () => initialState),
);
