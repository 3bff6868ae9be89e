import { combineReducers } from '@reduxjs/toolkit';
import { liveStatsReducer } from '#/live/liveStatsSlice';
import { couponStatsReducer, seasonDataReducer } from '#/markets/statisticsSlices';
import { myBetsReducer } from '#/my-bets/myBetsSlice';
import {
  competitionContentReducer,
  customPageContentReducer,
  eventContentReducer,
  homeCMPContentReducer,
  inPlayReducer,
} from '#/pages/pageContentSlices';
import { searchReducer } from '#/search/searchSlice';
import { cmsContentReducer } from './content/cmsContentSlice';
import { inPlayCountReducer } from './content/inPlayCountSlice';
import { runnerInfosReducer } from './prices/runnerInfosSlice';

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
