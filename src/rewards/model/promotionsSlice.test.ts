import { expect, test } from 'vitest';
import { PromotionHubTabKeys, promotionsActions, promotionsReducer, tabRecords } from './promotionsSlice';

const { receiveGetPromotions, selectTab, updateTabRecords } = promotionsActions;
const start = () => promotionsReducer(undefined, { type: 'start' });

test('pages of a container add up, each as it is now, until the customer logs in or out', () => {
  const listOf = (codes: string) => [...codes].map((promoCode) => ({ promoCode }));
  let state = start();
  const receive = (
    containerId: string,
    page: number,
    codes: string,
    loginStatus: 'LOGGED_IN' | 'LOGGED_OUT',
    pageCount = 2,
  ) => {
    const promoPlacements = [{ containerId, promotions: listOf(codes), totalPromotions: 4 }];
    state = promotionsReducer(state, receiveGetPromotions({ promoPlacements, loginStatus, page, pageCount }));
    return Object.entries(state.containers).map(([id, { ids }]) => `${id} ${ids.join('')}`);
  };
  receive('hub', 1, 'ab', 'LOGGED_OUT');
  receive('carousel', 1, 'x', 'LOGGED_OUT');
  expect(receive('hub', 2, 'bc', 'LOGGED_OUT')).toEqual(['hub abc', 'carousel x']);
  expect(receive('hub', 1, 'b', 'LOGGED_OUT')).toEqual(['hub bc', 'carousel x']);
  // Another visit begins with the first page.
  expect(receive('hub', 1, 'b', 'LOGGED_OUT', 1)).toEqual(['hub b', 'carousel x']);
  expect(receive('hub', 1, 'd', 'LOGGED_IN')).toEqual(['hub d']);
  expect(receive('hub', 1, '', 'LOGGED_IN')).toEqual(['hub ']);
});

test('offers that another page asks for again stay the same: nothing is drawn anew for them', () => {
  const answer = (name: string) =>
    receiveGetPromotions({
      promoPlacements: [{ containerId: 'hub', promotions: [{ promoCode: 'a' }, { promoCode: 'b', name }] }],
      loginStatus: 'LOGGED_OUT',
      page: 1,
      pageCount: 1,
    });
  const first = promotionsReducer(start(), answer('Boost'));
  expect(promotionsReducer(first, answer('Boost')).promotions).toBe(first.promotions);
  const changed = promotionsReducer(first, answer('Bonus')).promotions;
  expect([changed.a === first.promotions.a, changed.b?.name]).toEqual([true, 'Bonus']);
});

test('a tab that goes with the region leaves nobody behind', () => {
  const inCasino = promotionsReducer(start(), selectTab(PromotionHubTabKeys.CASINO));
  const { selectedTab } = promotionsReducer(inCasino, updateTabRecords(tabRecords.slice(0, 1))).promotionHubScreen;
  expect(selectedTab).toBe(PromotionHubTabKeys.SPORTSBOOK);
});
