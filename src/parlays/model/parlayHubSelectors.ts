/*
 * Derives the selected tab, its title and the chosen competitions from the hub's state. They ask
 * only for a state with a parlayHub member, not for the whole root state.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { ParlayHubState } from './parlayHubSlice';

interface WithParlayHub {
  parlayHub: ParlayHubState;
}

/** Stands for all competitions. */
export const DEFAULT_OPTION_ID = 'ALL';

export const getSelectedTab = ({ parlayHub }: WithParlayHub) => parlayHub.screenState.selectedTab;

/**
 * Undefined when no tab record has the selected id.
 */
export const getSelectedTabTitle = ({ parlayHub: { screenState } }: WithParlayHub) =>
  screenState.tabs?.tabRecords.find(({ id }) => id === screenState.selectedTab)?.title;

export const getSelectedCompetitionsFilter = ({ parlayHub }: WithParlayHub) =>
  parlayHub.selectedCompetitionsFilter ?? DEFAULT_OPTION_ID;

/** The competitions that the chosen option stands for; nothing restricts to none. */
export const getSelectedCompetitionFilterIds = createSelector(
  [getSelectedCompetitionsFilter, ({ parlayHub }: WithParlayHub) => parlayHub.filterOptions?.competition],
  (selectedCompetitionId, options) => {
    const chosen = options?.find(({ id }) => id === selectedCompetitionId);
    // An option may stand for several competitions. ALL, an option that the last answer lacks and
    // one with an empty list each give undefined.
    return chosen?.competitionIds?.length ? chosen.competitionIds : undefined;
  },
);
