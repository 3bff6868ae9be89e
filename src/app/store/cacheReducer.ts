import { combineReducers } from '@reduxjs/toolkit';
import { liveStatsReducer } from '#/live/model/liveStatsSlice';
import { couponStatsReducer, seasonDataReducer } from '#/markets/model/statistics/statisticsSlices';
import { myBetsReducer } from '#/my-bets/model/myBetsSlice';
import { eventContentReducer } from '#/event/model/content/eventContentSlice';
import { competitionContentReducer } from '#/pages/model/competitionContentSlice';
import { customPageContentReducer } from '#/pages/model/customPageContentSlice';
import { homeCMPContentReducer } from '#/pages/model/homeCMPContentSlice';
import { inPlayReducer } from '#/pages/model/inPlaySlice';
import { searchReducer } from '#/search/model/searchSlice';
import { cmsContentReducer } from '#/store/content/cmsContentSlice';
import { inPlayCountReducer } from '#/pages/model/inPlayCountSlice';
import { runnerInfosReducer } from '#/store/prices/runnerInfosSlice';

/** What the services sent, by id; a page lays it out. */
export const cacheReducer = combineReducers({
  homeCMPContent: homeCMPContentReducer,
  myBets: myBetsReducer,
  eventRecords: eventContentReducer,
  cmsContent: cmsContentReducer,
  competitionContent: competitionContentReducer,
  runnerInfos: runnerInfosReducer,
  liveStats: liveStatsReducer,
  inPlay: inPlayReducer,
  inPlayCount: inPlayCountReducer,
  customPageContent: customPageContentReducer,
  couponStats: couponStatsReducer,
  seasonData: seasonDataReducer,
  search: searchReducer,
});
