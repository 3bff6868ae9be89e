import { afterAll, beforeAll, expect, test } from 'vitest';
import { HostType } from '#/config/environment/hostTypes';
import { mgaMethods } from '#/services/search/facetMethods';
import { parseSearchResponse } from '#/services/search/searchDocuments';
import { ContextualSearchPageType, SearchContextDataKey, searchMethods } from '#/services/search/searchMethods';
import { type ServiceBench, startServiceBench } from './serviceBench.ts';

let bench: ServiceBench;
beforeAll(async () => {
  bench = await startServiceBench({ SOLVA_SEARCH_PILL_BAR: true });
  globalThis.QVFeatureFlags = bench.featureFlags;
});
afterAll(() => bench.close());

const league = 12101;
const football = 6423;
const lastRequest = async () => (await bench.requests(HostType.SEARCH_SERVICE)).at(-1);

test('a term finds competitions and events, by tab, pill and page', async () => {
  const { getSearchTerm } = searchMethods(bench.api);
  const search = (term: string, more: object = {}, pill?: string) =>
    getSearchTerm.fetch({ startIndex: 0, pageSize: 20, expandedEvents: 5, ...more }, 'nj', term, undefined, pill)
      .promise;
  const all = await search('football');
  expect(all.tabs?.map(({ title }) => title)).toEqual(['All', 'Football']);
  expect(all.header).toMatchObject({ query: 'football', selectedTab: 'All', selectedPill: 'All' });
  expect(all.results[0]).toMatchObject({ type: 'COMPETITION', eventCategory: 64, sport: { id: football } });
  const [marketId = ''] = Object.keys(all.markets);
  expect(all.events[all.markets[marketId]?.eventId ?? 0]?.name).toBeTruthy();
  expect((await lastRequest())?.query).toMatchObject({ timezone: 'America/New_York', includeCompetitionPills: 'true' });

  const [pill] = all.pills.slice(1) as { title: string }[];
  const ofPill = await search('football', { selectedTab: 'Football' }, pill?.title);
  expect(new Set(ofPill.results.map(({ competition }) => competition.name))).toEqual(new Set([pill?.title]));

  const onPage = await getSearchTerm.fetch({ startIndex: 0, pageSize: 3, expandedEvents: 5 }, 'nj', '', {
    pageType: ContextualSearchPageType.CUSTOM,
    dataKey: SearchContextDataKey.COMPETITION_IDS,
    competitionIds: [league, 12102],
  }).promise;
  expect(onPage).toMatchObject({ tabs: null, results: [{}, {}, {}], header: { pageSize: 3 } });
  const { path, query } = (await lastRequest()) ?? {};
  expect([path, query]).toEqual([
    '/search/contextual',
    {
      startIndex: '0',
      pageSize: '3',
      includeMarketBlurbs: 'true',
      timezone: 'America/New_York',
      pageType: 'custom',
      competitionIds: `${league},12102`,
    },
  ]);
});

test.each([
  ['a sport', 'soccer', { type: 'COMPETITION', sport: { name: 'Soccer' } }],
  ['a kind of bet', 'total points', { type: 'EVENT', display: [{ rows: [{}] }, {}, {}] }],
  ['who wins a league', 'larkspur winner', { title: 'Larkspur Open', display: [{ rows: [{}] }] }],
])('%s is found', async (_what, term, result) => {
  const { results } = await searchMethods(bench.api).getSearchTerm.fetch({}, 'nj', term).promise;
  expect(results[0]).toMatchObject(result);
});

test('odd terms stay terms', async () => {
  const { getSearchTerm } = searchMethods(bench.api);
  for (const [term, path] of [
    ['../trending?x=1', '/search/tabs/..%2Ftrending%3Fx%3D1'],
    ['..', '/search/tabs'],
    ['Zz&B + c', '/search/tabs/Zz%26B%20%2B%20c'],
  ] as const) {
    expect((await getSearchTerm.fetch({}, 'nj', term).promise).results).toEqual([]);
    expect((await lastRequest())?.path).toBe(path);
  }
});

test('of many players the one who is meant comes first', async () => {
  const { getSearchTerm } = searchMethods(bench.api);
  const findPlayers = async (term: string) => {
    const { results } = await getSearchTerm.fetch({ startIndex: 0, pageSize: 20 }, 'nj', term).promise;
    const rows = results.flatMap(({ display }) => display.flatMap((shown) => shown.rows ?? []));
    return rows.flatMap(({ scorerDisplay }) => scorerDisplay?.selectionRows?.map(({ runnerName }) => runnerName) ?? []);
  };
  const { markets } = await getSearchTerm.fetch({ startIndex: 0, pageSize: 20 }, 'nj', 'anytime touchdown').promise;
  const last = Object.values(markets)[0]?.runners?.at(-1)?.runnerName ?? '';
  expect((await findPlayers(last))[0]).toBe(last);
});

test('while a name is typed, names are proposed with what matches marked', async () => {
  const { getAutoComplete, getTrendingItems } = searchMethods(bench.api);
  const { trendingTerms = [] } = await getTrendingItems.fetch().promise;
  const typed = trendingTerms[0]?.slice(0, 4) ?? '';
  const { autocompleteResults } = await getAutoComplete.fetch({ q: typed, pageSize: 3 }).promise;
  expect(autocompleteResults).toContain(trendingTerms[0]?.replace(typed, `<em>${typed}</em>`));
});

test('an answer can do without everything but its results', () => {
  const competitions = { 7: { competitionId: 7, name: 'Without markets' } };
  const response = { attachments: { competitions }, results: [{ title: null }] };
  expect(parseSearchResponse({ data: { response } })).toMatchObject({
    tabs: null,
    competitions: {},
    results: [{ title: '', display: [] }],
    header: { pageSize: 20, totalResults: 0 },
  });
});

test('the navigation data knows competitions by name, their events, and markets by id', async () => {
  const { getCompetitionNameSearchData, getEventPageHeaderData, getMarkets } = mgaMethods(bench.api);
  const found = await getCompetitionNameSearchData.fetch('meridian-football-league', [football]).promise;
  expect(found).toMatchObject({
    competitionId: league,
    competitionName: 'Meridian Football League',
    eventTypeId: football,
  });
  const nothing = await getCompetitionNameSearchData.fetch('no-such-league', [football]).promise;
  expect(nothing).toMatchObject({ competitionId: 0, competitionName: '', allValues: [{ key: '' }] });

  const header = await getEventPageHeaderData.fetch({ competitionId: league }).promise;
  expect(header.competitionName).toBe('Meridian Football League');
  const events = Object.values(header.events);
  expect(new Set(events.map((event) => event?.inPlay))).toEqual(new Set([true, false]));

  const page = { startIndex: 0, pageSize: 20, expandedEvents: 5 };
  const term = 'meridian football league';
  const onOffer = await searchMethods(bench.api).getSearchTerm.fetch(page, 'nj', term, undefined).promise;
  const [marketId = ''] = Object.keys(onOffer.markets);
  const { markets, competitions, events: itsEvents } = await getMarkets.fetch([marketId, 'unknown']).promise;
  expect(Object.keys(markets)).toEqual([marketId]);
  expect(markets[marketId]?.runners?.[0]?.winRunnerOdds).toBeDefined();
  expect(Object.keys(competitions)).toEqual([String(league)]);
  expect(Object.values(itsEvents)).toMatchObject([{ competitionId: league, eventTypeId: football }]);
});
