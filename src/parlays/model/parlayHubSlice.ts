/*
 * Holds the hub's state: the open tab, the filter options with the present choices, and the
 * ready-made bet that is being edited. Filters and editing do not touch each other. Editing goes
 * in order: the bet is opened, then one of its legs, and a swap or a close of the swap page leaves
 * no leg opened. Reducers change a draft, from which Redux Toolkit makes the next state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';
import type { OpportunityFilterOptions } from '#/services/opportunities/opportunityDocuments';
import type { TabbedContent } from '#/store/content/tabbedContent';

export const TabKeys = { NEXT_TO_START: 'NEXT_TO_START', POPULAR: 'POPULAR' } as const;
/**
 * The type has the same name as the constant and is the union of its values.
 */
export type TabKeys = (typeof TabKeys)[keyof typeof TabKeys];

export type CompetitionOption = NonNullable<OpportunityFilterOptions['competition']>[number];

/**
 * A leg is told from the others by both members together, as reducers compare the two.
 */
interface RunnerIds {
  marketId: string;
  selectionId: number;
}

export interface EditableSelection extends RunnerIds {
  isSelectionEditable?: boolean;
  selectionName?: string;
  handicap?: number;
  isOverUnder?: boolean;
  marketName?: string;
  decimalOdds?: number;
  americanOdds?: number;
  displayEventName?: string;
  eventTime?: string;
}

/**
 * The offered legs are kept beside the edited ones, so a swap in selections leaves the original
 * choice readable.
 */
export interface EditedBet {
  /** The legs of the ready-made bet. */
  offered: RunnerIds[];
  kind: 'PARLAY' | 'SGP';
  /** Of a same game parlay. */
  eventId?: number;
  selections: EditableSelection[];
}

export interface ParlayHubState {
  screenState: TabbedContent;
  /** Of the last answer; absent until there is one. */
  filterOptions?: OpportunityFilterOptions;
  /** An event type id as text; absent for all sports. */
  selectedSportsFilter?: string;
  /**
   * The id of an option from filterOptions, not of a competition; absent until a first choice, and
   * ALL stands for no restriction.
   */
  selectedCompetitionsFilter?: string;
  /** Bounds of the combined decimal odds; open upwards without the second. */
  selectedOddsFilter?: { fromOdds: number; toOdds?: number };
  /** Empty for all. */
  selectedBetTypeFilter: string[];
  /**
   * The bet and the opened leg are replaced together when editing starts or ends, so a leg cannot
   * outlast its bet.
   */
  editable: {
    overviewBettingOpportunity?: EditedBet;
    /** The leg that is being swapped; both members are absent while none is. */
    currentEditedSelection: { marketId?: string; selectionId?: number };
  };
}

/**
 * The three optional filters are absent here, and clearFilterValues relies on that to reset them.
 */
const INITIAL_PARLAY_HUB_STATE: ParlayHubState = {
  screenState: {
    tabs: {
      routeName: RouteNames.PARLAY_HUB,
      tabRecords: [
        { id: TabKeys.NEXT_TO_START, title: QVLocalisedString('parlayHub.tabs.nextToStart') },
        { id: TabKeys.POPULAR, title: QVLocalisedString('parlayHub.tabs.popular') },
      ],
    },
    selectedTab: TabKeys.NEXT_TO_START,
    defaultTab: TabKeys.NEXT_TO_START,
  },
  selectedBetTypeFilter: [],
  editable: { currentEditedSelection: {} },
};

const parlayHubSlice = createSlice({
  name: 'parlayHub',
  initialState: INITIAL_PARLAY_HUB_STATE,
  reducers: {
    // Takes the id of a tab, not its title; getSelectedTabTitle finds nothing for an id without a
    // record.
    selectTab: (state, { payload }: PayloadAction<string>) => {
      state.screenState.selectedTab = payload;
    },
    // Replaces the whole answer and leaves the choices alone. A chosen competition that is missing
    // from the new options restricts nothing, but takes effect again if a later answer brings it
    // back.
    setFilterOptions: (state, { payload }: PayloadAction<OpportunityFilterOptions>) => {
      state.filterOptions = payload;
    },
    // Leaves the competition as it is; whoever wants one to replace the other must dispatch both
    // changes.
    changeSportsFilter: (state, { payload }: PayloadAction<string | undefined>) => {
      state.selectedSportsFilter = payload;
    },
    changeCompetitionsFilter: (state, { payload }: PayloadAction<string>) => {
      state.selectedCompetitionsFilter = payload;
    },
    // Undefined lifts the restriction.
    changeOddsFilter: (state, { payload }: PayloadAction<ParlayHubState['selectedOddsFilter']>) => {
      state.selectedOddsFilter = payload;
    },
    changeBetTypeFilter: (state, { payload }: PayloadAction<string[]>) => {
      state.selectedBetTypeFilter = payload;
    },
    clearFilterValues: (state) => {
      // Sport, competition and odds come out as undefined, the bet types as an empty list.
      const { selectedSportsFilter, selectedCompetitionsFilter, selectedOddsFilter, selectedBetTypeFilter } =
        INITIAL_PARLAY_HUB_STATE;
      // Object.assign also copies undefined members, and that is what clears a stored sport. The
      // tab and the filter options are not named here, so they stay.
      Object.assign(state, {
        selectedSportsFilter,
        selectedCompetitionsFilter,
        selectedOddsFilter,
        selectedBetTypeFilter,
      });
    },
    // No leg is opened yet, even if one was in the bet edited before.
    setIsEditableModalOpen: (state, { payload }: PayloadAction<EditedBet>) => {
      state.editable = { overviewBettingOpportunity: payload, currentEditedSelection: {} };
    },
    // Drops the bet together with its swaps; nothing of it is kept for a later opening.
    setIsEditableModalClosed: (state) => {
      state.editable = { currentEditedSelection: {} };
    },
    // Only the ids are remembered. The leg itself is looked up in the bet when the swap happens.
    openSelectionForEditing: ({ editable }, { payload }: PayloadAction<RunnerIds>) => {
      editable.currentEditedSelection = payload;
    },
    closeSelectionSwapPage: ({ editable }) => {
      editable.currentEditedSelection = {};
    },
    /** Another runner of the same market takes the place of the opened leg. The other legs stay. */
    swapSelection: (
      { editable },
      { payload }: PayloadAction<Pick<EditableSelection, 'selectionId' | 'selectionName' | 'handicap'>>,
    ) => {
      const { currentEditedSelection: current, overviewBettingOpportunity: bet } = editable;
      // Both ids must agree. While no leg is opened both are undefined and match no leg, so the
      // swap does nothing.
      const leg = bet?.selections.find(
        ({ marketId, selectionId }) => marketId === current.marketId && selectionId === current.selectionId,
      );
      if (!leg) return;
      // Writes into the leg in place, so its position in the bet stays. The payload type has no
      // marketId, which keeps the leg in its market; members that the payload lacks keep their
      // values.
      Object.assign(leg, payload);
      // The remembered ids still name the old runner, which this leg no longer holds, so they have
      // to go.
      editable.currentEditedSelection = {};
    },
  },
});

export const parlayHubActions = parlayHubSlice.actions;

export const parlayHubReducer = parlayHubSlice.reducer;
