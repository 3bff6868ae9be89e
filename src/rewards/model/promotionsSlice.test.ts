import { expect, test } from 'vitest';
import { PromotionHubTabKeys, promotionsActions, promotionsReducer, tabRecords } from './promotionsSlice';

const { receiveGetPromotions, selectTab, updateTabRecords } = promotionsActions;
const start = () => promotionsReducer(undefined, { type: 'start' });

test('pages of a container add up until it begins anew, or the customer logs in or out', () => {
  const page = (containerId: string, codes: string, totalPromotions: number) => ({
    containerId,
    promotions: [...codes].map((promoCode) => ({ promoCode })),
    totalPromotions,
  });
  const answers = [
    { promoPlacements: [page('hub', 'ab', 3), page('carousel', 'x', 1)], loginStatus: 'LOGGED_OUT' as const },
    { promoPlacements: [page('hub', 'bc', 4)], loginStatus: 'LOGGED_OUT' as const },
    { promoPlacements: [page('hub', 'd', 1), page('casino', '', 0)], loginStatus: 'LOGGED_IN' as const },
    { promoPlacements: [page('hub', 'e', 1)], loginStatus: 'LOGGED_IN' as const, page: 1 },
  ];
  const [, second, third, fourth] = answers.map((_answer, index) =>
    answers
      .slice(0, index + 1)
      .reduce((state, answer) => promotionsReducer(state, receiveGetPromotions(answer)), start()),
  );
  expect(second?.containers).toEqual({
    hub: { ids: ['a', 'b', 'c'], totalPromotions: 4 },
    carousel: { ids: ['x'], totalPromotions: 1 },
  });
  expect(third?.containers).toEqual({
    hub: { ids: ['d'], totalPromotions: 1 },
    casino: { ids: [], totalPromotions: 0 },
  });
  expect(fourth?.containers.hub).toEqual({ ids: ['e'], totalPromotions: 1 });
});

test('offers that another page asks for again stay the same: nothing is drawn anew for them', () => {
  const answer = (name: string) =>
    receiveGetPromotions({
      promoPlacements: [{ containerId: 'hub', promotions: [{ promoCode: 'a' }, { promoCode: 'b', name }] }],
      loginStatus: 'LOGGED_OUT',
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
