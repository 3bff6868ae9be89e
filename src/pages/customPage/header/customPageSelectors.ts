import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '#/store/storeTypes';

/** The cached content of a custom page. */
export const selectCustomPageContentById = createSelector(
  [(state: RootState) => state.cache.customPageContent, (_state: RootState, customPageId: string) => customPageId],
  (content, customPageId) => content[customPageId],
);

/** Whether the page and its tabs have arrived. */
export const makeCustomPageTabsAndContentAvailabilitySelector = () =>
  createSelector([selectCustomPageContentById], (content) => ({
    isCMPContentCached: content !== undefined,
    isTabsAvailable: Object.keys(content?.tabbedListData ?? {}).length > 0,
  }));

/** Whether the page shows its visualisations in place of the plain view. */
export const getCustomPageDataVisualizationToggle = (state: RootState, customPageId: string) =>
  selectCustomPageContentById(state, customPageId)?.visualizationToggled === true;

export const shouldShowCustomPageDataVisualizationToggle = (state: RootState, customPageId: string) =>
  selectCustomPageContentById(state, customPageId)?.hasMultipleDataVizTypes === true;
