import { expect, test } from 'vitest';
import { rootReducer } from '#/app/store/rootReducer';
import { EventNames } from '#/analytics';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { parseSearchResponse, type SearchAnswer } from '#/services/search/searchDocuments';
import { SupportedLinkTypes } from '#/store/static/linkTypes';
import type { RootState } from '#/store/storeTypes';
import { renderInApp } from '#/testing/renderInApp';
import { searchActions } from '../model/searchSlice';
import { SearchBanner } from './SearchBanner';

const image = 'data:,';
const linkTo = (appPageId: string) => ({
  id: 3,
  linkType: SupportedLinkTypes.IN_APP,
  linkIdentifier: { appPageId, options: { title: 'Take it' } },
});
const banner = { image, accessibilityLabel: 'All of football', link: linkTo(RouteNames.ALL_SPORTS) };
const promotions = { cmsPromotionId: 7 };

/** With a promotion that the home page has brought along. */
async function draw(response: Partial<SearchAnswer['response']>, flags = {}) {
  const { callSearchWithTerm, setShouldDoSearch, receiveSearchAnswer } = searchActions;
  const found = parseSearchResponse({ data: { response: { results: [], ...response } } });
  const answer = receiveSearchAnswer({ searchNumber: 1, response: found });
  const { cache, ...state } = [callSearchWithTerm('gales'), setShouldDoSearch(true), answer].reduce<RootState>(
    rootReducer,
    rootReducer(undefined, { type: 'start' }),
  );
  const cmsContent = {
    ...cache.cmsContent,
    cards: { 5: { id: 5, type: 'PROMOTION', title: 'Boost', link: 3, promotions: [{ id: 7 }] } },
    promotions: { 7: { backgroundImageURL: image } },
    links: { 3: linkTo(RouteNames.PROMOTIONS) },
  };
  return renderInApp(<SearchBanner />, {
    state: { ...state, cache: { ...cache, cmsContent } } as RootState,
    dependencies: { featureFlags: createTestFlags({ SOLVA_SEARCH_BANNER: true, ...flags }) },
  });
}

test.each<[string, Partial<SearchAnswer['response']>, string?, object?]>([
  ['the service’s own banner comes first', { banners: [banner], promotions }, 'All of football'],
  [
    'one that can’t be read out gives way to a promotion',
    { banners: [{ image, link: banner.link }], promotions },
    'Promotion: Boost, Take it',
  ],
  ['nothing is made up for an unknown promotion', { promotions: { cmsPromotionId: 8 } }],
  [
    'neither stands where banners are off',
    { banners: [banner], promotions },
    undefined,
    { SOLVA_SEARCH_BANNER: false },
  ],
])('%s', async (_case, response, label, flags) => {
  const { screen } = await draw(response, flags);
  const links = screen.getByRole('link').elements();
  expect(links.map((link) => link.getAttribute('aria-label') ?? undefined)).toEqual(label ? [label] : []);
});

test('a promotion’s press is told, and leads to it', async () => {
  const { screen, log, navigate } = await draw({ promotions });
  await screen.getByRole('link').click();
  expect(navigate.mock.lastCall?.[0]).toBe(RouteNames.PROMOTIONS);
  const [name, payload] = log.mock.lastCall ?? [];
  expect([name, payload()]).toEqual([
    EventNames.SEARCH_PROMOTION_BANNER_CLICKED,
    expect.objectContaining({ promotionId: '7', searchType: 'search', promotionTitle: 'Boost' }),
  ]);
});
