import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { RouteNames } from '#/config/routes/routeNames';
import type { TabbedContent } from '#/store/content/tabbedContent';
import type { RootState } from '#/store/storeTypes';

export const TabKeys = { ROUND_ROBIN: '0', TEASERS: '1' } as const;

export interface CombinedRRTeaserState {
  screenState: TabbedContent;
}

export const DEFAULT_STATE: CombinedRRTeaserState = {
  screenState: {
    defaultTab: TabKeys.ROUND_ROBIN,
    selectedTab: TabKeys.ROUND_ROBIN,
    tabs: {
      tabRecords: [
        {
          id: TabKeys.ROUND_ROBIN,
          title: QVLocalisedString('betSlipContainer.combinedRRTeasers.tabTitles.roundRobin'),
        },
        { id: TabKeys.TEASERS, title: QVLocalisedString('betSlipContainer.combinedRRTeasers.tabTitles.teasers') },
      ],
      routeName: RouteNames.COMBINED_RR_TEASERS,
    },
  },
};

/** The tabs of the page that shows round robins and teasers together. */
const combinedRRTeaserSlice = createSlice({
  name: 'combinedRRTeaser',
  initialState: DEFAULT_STATE,
  reducers: {
    selectTab: (state, { payload }: PayloadAction<string>) => {
      state.screenState.selectedTab = payload;
    },
  },
});

export const { selectTab } = combinedRRTeaserSlice.actions;
export const combinedRRTeaserSliceReducer = combinedRRTeaserSlice.reducer;

export const getSelectedTab = ({ betslip }: RootState) => betslip.teaserRoundRobinTabs.screenState.selectedTab;

export const getSelectedTabTitle = (state: RootState): string | undefined =>
  state.betslip.teaserRoundRobinTabs.screenState.tabs.tabRecords.find(({ id }) => id === getSelectedTab(state))?.title;
export const tabToAnalyticsMapping: Readonly<Record<string, string>> = {
  [TabKeys.ROUND_ROBIN]: 'round robins',
  [TabKeys.TEASERS]: 'teasers',
};
