import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { ContextualSearchPageType } from '#/services/search/searchMethods';
import type { RootState } from '#/store/storeTypes';
import { findSearchContext } from './searchContext';

const start = rootReducer(undefined, { type: 'start' }) as RootState;
const events = {
  7: { eventId: 7, name: 'Gales @ Quills', awayPitcherName: 'Ada Corvane', homePitcherName: 'Bo Lark' },
};
const state = { ...start, cache: { ...start.cache, cmsContent: { ...start.cache.cmsContent, events } } } as RootState;
const { EVENT, COMPETITION } = ContextualSearchPageType;

test('a search from a page is limited to what the page is about, as far as that is known', () => {
  expect(findSearchContext(state, { 'page-type': EVENT, eventId: '7' })).toEqual({
    pageType: EVENT,
    reference: { pageType: EVENT, dataKey: 'eventIds', eventIds: 7 },
    searchItem: 'Gales @ Quills',
    awayPitcher: 'Ada Corvane',
    homePitcher: 'Bo Lark',
  });
  const unknown = { competitionName: 'lowland-league', nextScreenTitle: 'Lowland League' };
  expect(findSearchContext(state, { 'page-type': COMPETITION, ...unknown })).toBeUndefined();
  expect(findSearchContext(state, {})).toBeUndefined();
});
