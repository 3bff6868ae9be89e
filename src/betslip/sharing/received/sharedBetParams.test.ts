import { expect, test } from 'vitest';
import { getQueryParamsFromUrl } from '#/navigation/urls/queryParams';
import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { buildShareableUrl } from '../shareLink';
import { buildDeepLink, rebuildLink } from './buildDeepLink';
import { getSelectionsFromParams } from './sharedBetParams';

test('a shared link brings the selections that it was made of', () => {
  createTestFlags({});
  const selections = [
    { marketId: '7.1', externalMarketId: '1.20', selectionId: 7 },
    { marketId: '7.2', externalMarketId: '1.23', selectionId: 5 },
  ];
  const { url } = buildShareableUrl('ann', selections, EnvironmentCountry.USA);
  const params = getQueryParamsFromUrl(url);
  expect(getSelectionsFromParams(params)).toEqual([
    { marketId: '1.20', selectionId: 7 },
    { marketId: '1.23', selectionId: 5 },
  ]);
  expect(rebuildLink(EnvironmentCountry.USA, params)).toBe(url);
});

test('a browser hands the app the same bet, and says that it was there first', () => {
  createTestFlags({});
  const params = {
    'marketId%5B0%5D': '1.20',
    'selectionId[0]': '7',
    shareBetId: 'ann_77',
    holdingVisited: 'false',
    other: 1,
  };
  const handedOn = getQueryParamsFromUrl(buildDeepLink(EnvironmentCountry.USA, params, '17'));
  expect(getSelectionsFromParams(handedOn)).toEqual([{ marketId: '1.20', selectionId: 7 }]);
  expect(handedOn).toMatchObject({ shareBetId: 'ann_77', holdingVisited: 'true', ampSessionId: '17' });
  expect(handedOn).not.toHaveProperty('other');
});

test.each([
  [{ marketId: '1.2', selectionId: '77' }, [{ marketId: '1.2', selectionId: 77 }]],
  [
    { marketId: ['1.2', '1.3', '1.4'], selectionId: [5, 6] },
    [5, 6].map((selectionId, i) => ({ marketId: `1.${i + 2}`, selectionId })),
  ],
  // With one plain selection id, its first digit is nobody's choice.
  [{ 'marketId[1]': '1.2', selectionId: '77' }, []],
  [{ 'marketId[4000000000]': '1.2', marketId: '1.3', selectionId: '7' }, [{ marketId: '1.3', selectionId: 7 }]],
  [{ marketId: '1.2', selectionId: 'abc' }, []],
  [{}, []],
])('%o names %o', (params, selections) => {
  expect(getSelectionsFromParams(params)).toEqual(selections);
});
