import { AxiosError, type AxiosResponse } from 'axios';
import { expect, test } from 'vitest';
import type { Reward } from '#/rewards/model/rewardKinds';
import { getPlaceBetDocument } from './placeBetDocument';
import { listAdaptiveTags, mapReceiptBrandingAndExclusivity } from './receiptBranding';
import { spbMethods } from './spbMethods';

test.each([
  ['no code', {}, { success: false, respCode: 'NETWORK_FAILURE', results: [] }],
  ['no results', { respCode: 'SUCCESS', result: null }, { success: true, results: [] }],
  ['a record in place of the results', { respCode: 'SUCCESS', result: {} }, { success: true, results: [] }],
  [
    'a record in place of a bet’s code',
    { respCode: 'SUCCESS', result: [{ betNo: 1, resultCode: {} }] },
    { success: true, results: [{ betNo: 1, resultCode: undefined }] },
  ],
  [
    'nulls for what there is not',
    {
      respCode: 'SUCCESS',
      result: [{ betNo: 1, wallets: null, legs: [{ leg: { betRunners: null }, winOdds: null }] }],
    },
    { success: true, results: [{ betNo: 1, legs: [{ leg: {} }] }] },
  ],
  [
    'runners that it doesn’t name',
    { respCode: 'SUCCESS', result: [{ betNo: 1, runners: [{}], legs: [{ leg: { betRunners: [{}] } }] }] },
    { success: true, results: [{ betNo: 1, runners: [], legs: [{ leg: { betRunners: [] } }] }] },
  ],
  [
    'the reason of a refusal beside no runner',
    { respCode: 'FAILURE', result: [{ betNo: 1, runners: [{ failureCode: 'MARKET_SUSPENDED' }] }] },
    { success: false, results: [{ betNo: 1, runners: [{ failureCode: 'MARKET_SUSPENDED' }] }] },
  ],
])('an answer with %s is read', async (_name, data, expected) => {
  const { placeBet } = spbMethods({ post: async () => ({ status: 200, data }) } as never);
  expect(await placeBet.fetch([], false, false, {}, 'reference', {}).promise).toMatchObject(expected);
});

test('a refusal of bot defence is no silence: nothing was placed', async () => {
  const refusal = new AxiosError('refused', undefined, undefined, undefined, { status: 403 } as AxiosResponse);
  const { placeBet } = spbMethods({ post: async () => refusal } as never);
  await expect(placeBet.fetch([], false, false, {}, 'reference', {}).promise).rejects.toMatchObject({ status: 403 });
});

test('the receipt knows which rewards are exclusive or of the membership', () => {
  const rewards = {
    1: { exclusivity: { tag: 'QVPRO' }, entitlementTags: ['QVPRO'] },
    '2#7': { entitlementTags: ['QVPRO'] },
    3: { entitlementTags: null, description: 'Boost %QVP' },
    4: { entitlementTags: ['QVPRO'] },
    5: { entitlementTags: [], description: null },
  } as unknown as Record<string, Reward>;
  const bets = [
    {
      betNo: 1,
      wallets: [{ type: 'NO_SWEAT', walletId: 1 }],
      legs: [
        {
          edgeContexts: [
            { edge: 'PRICE_BOOST' as const, tokenId: '2#7' },
            { edge: 'PRICE_BOOST' as const, tokenId: 3 },
            { edge: 'TEASER' as const, tokenId: 4 },
            { edge: 'PRICE_BOOST' as const, tokenId: 5 },
            { edge: 'PRICE_BOOST' as const, tokenId: 99 },
          ],
        },
      ],
    },
  ];
  const exclusivityMap = { 1: { tag: 'QVPRO' } };
  expect(mapReceiptBrandingAndExclusivity(bets, rewards)).toEqual({ brandingMap: {}, exclusivityMap });
  expect(mapReceiptBrandingAndExclusivity(bets, rewards, true)).toEqual({
    brandingMap: { '2#7': 'qv_pro', 3: 'qv_pro' },
    exclusivityMap,
  });
});

test('an adaptive token is called by its own words, which the customer’s rewards bring', () => {
  const bets = [{ betNo: 1 }, { betNo: 2, appliedRewards: [{ rewardId: 7 }] }];
  const content = { group: { rewardUsedTag: 'Second chance' } };
  const adaptiveTags = listAdaptiveTags(bets, { 7: { id: 7, type: 'ADAPTIVE', numberOfTokens: 1, content } });
  const data = { result: bets.map(({ betNo }) => ({ betNo, resultCode: 'SUCCESS' as const })) };
  const { results } = getPlaceBetDocument({
    result: { data },
    liveProfitBoostMap: [],
    rewardBrandingMap: {},
    exclusivityMap: {},
    adaptiveTags,
  });
  expect(results.map(({ rewardUsed }) => rewardUsed)).toEqual([
    undefined,
    { type: 'ADAPTIVE', rewardUsedTag: 'Second chance' },
  ]);
});
