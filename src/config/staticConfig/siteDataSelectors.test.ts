/*
 * Runs the selectors against one hand-built site with three regions. The session's region decides
 * whose content comes back, and the second test covers the filtered products, the way from a
 * market to its teaser competition, and the fallbacks for missing entries.
 */
import { expect, test } from 'vitest';
import type { RootState } from '#/store/storeTypes';
import * as selectors from './siteDataSelectors';
import type { SiteData } from './siteDataTypes';

const site: SiteData = {
  dataLoading: false,
  networkError: false,
  maintenance: { maintenanceMode: false, casinoEnabled: true },
  states: {
    NJ: {
      code: 'NJ',
      name: 'New Jersey',
      version: '2',
      crossSell: { casino: { transfer: { into: { holdForMs: 3000 } } } },
    },
    OH: { code: 'OH', name: 'Ohio', version: '2', crossSell: { casino: false } },
    PA: { code: 'PA', name: 'Pennsylvania', version: '1', responsibleGamingMessage: { simple: 'Play responsibly' } },
  },
  multiProductHeader: [
    { title: 'Racing', icon: 'racing', productId: 'racing', isDisabled: true, links: {} },
    { title: 'Casino', icon: 'casino', productId: 'casino', links: {} },
  ],
  teaserCompetitions: { 12282733: { name: 'NFL', startingSpread: 6 } },
  obpMapping: { supportedRouteTabs: { event: { 'same-game-parlay': 'Kelvora' } } },
};

/**
 * Holds just the slices that these selectors read, hence the cast. Market 734.1 points to
 * competition 12282733, the key of the one teaser competition above.
 */
const stateIn = (sportsbookRegion: string) => {
  const cache = { cmsContent: { markets: { '734.1': { competitionId: 12282733 } } } };
  return { session: { sportsbookRegion }, static: site, cache } as unknown as RootState;
};

test('texts, logos and cross-sell are those of the customer region', () => {
  expect(selectors.getCasinoCrossSell(stateIn('NJ'))?.transfer?.into?.holdForMs).toBe(3000);
  // OH says `casino: false` and PA has no `crossSell` at all; both must come out as no cross-sell.
  expect(['NJ', 'OH', 'PA'].map((region) => selectors.hasCasinoCrossSell(stateIn(region)))).toEqual([
    true,
    false,
    false,
  ]);
  expect(selectors.getResponsibleGamingMessageSimple(stateIn('PA'))).toBe('Play responsibly');
  expect(selectors.getFooterLinks(stateIn('OH'))).toBeUndefined();
  expect(selectors.getKnownStateByCode(selectors.getKnownStates(stateIn('NJ')), 'nj')?.name).toBe('New Jersey');
});

test('products, teasers and bet-builder tabs keep their identity from call to call', () => {
  const state = stateIn('NJ');
  // Racing is marked disabled and drops out; Casino has no `isDisabled`, which counts as open.
  expect(selectors.getAvailableMultiProductHeader(state).map(({ title }) => title)).toEqual(['Casino']);
  // The spread makes a new root object around the same `static` slice. The memoised selector sees
  // the same input array and must return the same result, which `toBe` compares by reference.
  expect(selectors.getAvailableMultiProductHeader({ ...state })).toBe(selectors.getAvailableMultiProductHeader(state));
  expect(selectors.getTeaserCompetitionName(state, '734.1')).toBe('NFL');
  // No such market is cached, so the competition id is undefined and the lookup finds nothing.
  expect(selectors.getTeaserCompetitionName(state, '734.2')).toBeUndefined();
  expect(selectors.getTeaserCompetitions(undefined)).toEqual({});
  expect(selectors.createGetSupportedObpRouteMappingForRoute(state, 'event')).toEqual({
    'same-game-parlay': 'Kelvora',
  });
  expect(selectors.createGetSupportedObpRouteMappingForRoute(state, 'home')).toEqual({});
});
