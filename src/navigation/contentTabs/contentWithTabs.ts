import type { UnknownAction } from '@reduxjs/toolkit';
import { selectTab as selectTeaserOrRoundRobin } from '#/betslip/model/combinedRRTeaserSlice';
import { hasSavedBets } from '#/config/flags/hasSavedBets';
import { eventContentActions } from '#/event/model/content/eventContentSlice';
import { myBetsDefaultStateContentActions, myBetsOtherStateContentActions } from '#/my-bets/model/myBetsActions';
import { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import { selectCompetitionTab } from '#/pages/model/competitionContentSlice';
import { getCustomPage, selectTab as selectCustomPageTab } from '#/pages/model/customPageContentSlice';
import { inPlayActions } from '#/pages/model/inPlaySlice';
import { selectSportCMPContentTab } from '#/pages/model/sportCMPContentSlice';
import { parlayHubActions } from '#/parlays/model/parlayHubSlice';
import { selectPromotionsTab } from '#/rewards/model/selectPromotionsTab';
import { searchActions } from '#/search/model/searchSlice';
import type { TabbedContent, TabRecord } from '#/store/content/tabbedContent';
import type { AppThunk, RootState } from '#/store/storeTypes';

interface ContentWithTabs {
  /** `id` tells the pages of one kind apart. */
  read(state: RootState, id: string): TabbedContent | undefined;
  selectTab(tabId: string, id: string): UnknownAction | AppThunk;
}

/** Where each page keeps its tabs, and what selects one of them. */
const contents = {
  'cache.inPlay': { read: (state) => state.cache.inPlay, selectTab: inPlayActions.selectTab },
  'cache.myBets.defaultState.content': {
    read: (state) => state.cache.myBets.defaultState.content,
    selectTab: myBetsDefaultStateContentActions.selectTabDefaultState,
  },
  'cache.myBets.otherState.content': {
    read: (state) => state.cache.myBets.otherState.content,
    selectTab: myBetsOtherStateContentActions.selectTabOtherState,
  },
  'cache.customPageContent': {
    read: (state, customPageId) => getCustomPage(state.cache.customPageContent, customPageId ?? ''),
    selectTab: selectCustomPageTab,
  },
  'cache.competitionContent': {
    read: (state, competitionName) => state.cache.competitionContent[competitionName],
    selectTab: selectCompetitionTab,
  },
  'cache.eventRecords': {
    read: (state, eventId) => state.cache.eventRecords[eventId],
    selectTab: (id, eventId) => eventContentActions.selectTab({ id, eventId: Number(eventId) }),
  },
  'betslip.teaserRoundRobinTabs.screenState': {
    read: (state) => state.betslip.teaserRoundRobinTabs.screenState,
    selectTab: selectTeaserOrRoundRobin,
  },
  'parlayHub.screenState': {
    read: (state) => state.parlayHub.screenState,
    selectTab: parlayHubActions.selectTab,
  },
  'promotions.promotionHubScreen': {
    read: (state) => state.promotions.promotionHubScreen,
    selectTab: selectPromotionsTab,
  },
  'cache.search': { read: (state) => state.cache.search, selectTab: searchActions.selectSearchTab },
  sportCMPContent: {
    read: (state, eventTypeId) => state.sportCMPContent[eventTypeId],
    selectTab: selectSportCMPContentTab,
  },
} satisfies Record<string, ContentWithTabs>;
export type ContentKey = keyof typeof contents;

export const selectTabForContent: Readonly<Record<ContentKey, ContentWithTabs>> = contents;

const noTabs: TabRecord[] = [];
const savedBetsTab: TabRecord = { id: MyBetsTab.SAVED, title: 'Saved' };

export function getTabRecords(content: TabbedContent | undefined): readonly TabRecord[] {
  const tabRecords = content?.tabs?.tabRecords ?? noTabs;
  return content?.tabs?.routeName === 'myBets' && hasSavedBets() ? [...tabRecords, savedBetsTab] : tabRecords;
}
