import type { UnknownAction } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { parseSearchResponse } from '#/services/search/searchDocuments';
import { searchActions, searchReducer } from './searchSlice';

const { writeTerm, callSearchWithTerm, setShouldDoSearch, addAutoCompleteSuggestions, selectSearchTab } = searchActions;
const { selectSearchPill, showSearchPage, receiveSearchAnswer, failSearch, searchElsewhere } = searchActions;

const tabs = ['All', 'Football'].map((title, id) => ({ id: String(id), title }));
const answer = (searchNumber: number, query: string, selectedTab: string | null = 'All') =>
  receiveSearchAnswer({
    searchNumber,
    response: parseSearchResponse({
      data: { response: { tabs, results: [], header: { query, selectedTab, totalResults: 45 } } },
    }),
  });
const searchFor = (term: string) => [callSearchWithTerm(term), setShouldDoSearch(true)];

const after = (...actions: UnknownAction[]) =>
  actions.reduce<ReturnType<typeof searchReducer>>(searchReducer, searchReducer(undefined, { type: 'start' }));
const found = [...searchFor('gales'), answer(1, 'gales')];
const shownQuery = (...actions: UnknownAction[]) => after(...actions).response?.header.query;

test('only the answer to the latest search is shown, and none to somebody who writes on', () => {
  expect(shownQuery(...found)).toBe('gales');
  expect(shownQuery(...searchFor('gales'), ...searchFor('quills'), answer(2, 'quills'), answer(1, 'gales'))).toBe(
    'quills',
  );
  expect(shownQuery(...searchFor('gales'), writeTerm(''), answer(1, 'gales'))).toBeUndefined();
});

test('what was found stays while the customer writes, until the field has too little to search for', () => {
  expect(shownQuery(...found, writeTerm('gale'))).toBe('gales');
  expect(shownQuery(...found, writeTerm('ga'))).toBeUndefined();
  expect(shownQuery(...found, searchElsewhere())).toBeUndefined();
});

test.each([
  ['tab', selectSearchTab('1'), { selectedTab: '1', selectedTabName: 'Football' }],
  ['competition', selectSearchPill('Lowland League'), { selectedPill: 'Lowland League' }],
  ['page', showSearchPage(20), { paginationIndex: 20 }],
])('another %s that doesn’t come leads back to the results on screen', (_part, turn, wanted) => {
  const shown = { selectedTab: '0', selectedPill: 'All', paginationIndex: 0, isTabChangeInProgress: false };
  expect(after(...found, turn)).toMatchObject({ ...wanted, searchNumber: 2, isTabChangeInProgress: true });
  expect(after(...found, turn, failSearch())).toMatchObject({ ...shown, response: { header: { query: 'gales' } } });
  expect(after(...found, turn, writeTerm('galesx'))).toMatchObject(shown);
});

test('a failed search doesn’t pass what an earlier one found for its own', () => {
  const next = [writeTerm('galesx'), setShouldDoSearch(true)];
  expect(shownQuery(...found, ...next)).toBe('gales');
  expect(shownQuery(...found, ...next, failSearch())).toBeUndefined();
});

test('suggestions that come late aren’t shown', () => {
  const late = addAutoCompleteSuggestions(['Gales']);
  expect(after(writeTerm('ga'), late).autoCompleteSuggestions).toEqual(['Gales']);
  expect(after(writeTerm('ga'), writeTerm(''), late).autoCompleteSuggestions).toEqual([]);
  expect(after(...searchFor('gales'), late).autoCompleteSuggestions).toEqual([]);
});

test.each<[string, UnknownAction[], string?]>([
  ['letters are searched for while they are written', [writeTerm(' gal'), setShouldDoSearch(true)], 'gal'],
  ['two are too few', [writeTerm('ga'), setShouldDoSearch(true)]],
  ['so are blanks', [writeTerm('   '), setShouldDoSearch(true)]],
  ['but who asks for two gets them', searchFor('ga'), 'ga'],
  ['and who asks for blanks gets nothing', searchFor('  ')],
])('%s', (_case, actions, query) => {
  const { shouldDoSearch, finalQuery } = after(...actions);
  expect(shouldDoSearch ? finalQuery : undefined).toBe(query);
});

test('an answer that doesn’t name its tab is that of the tab that was asked for', () => {
  const turned = [...found, selectSearchTab('1'), answer(2, 'gales', null)];
  expect(after(...turned)).toMatchObject({ selectedTab: '1', selectedTabName: 'Football' });
  expect(after(...turned, showSearchPage(20), failSearch()).selectedTab).toBe('1');
});
