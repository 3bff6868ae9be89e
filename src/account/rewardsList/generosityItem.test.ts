import { beforeEach, expect, test } from 'vitest';
import { createTestFlags } from '#/config/flags/testFlags';
import { findFirstToExpire, mapGenerosityDetails } from './generosityItem';

const sweepstake = {
  account: { heading: 'Golden Tickets', amountSingular: '', amount: '' },
  betslip: { label: '', drawer: { sectionHeading: '', rowTitle: '' } },
  rewardHelpModal: { title: '', rows: {} },
  rewardsSheet: { label: '', title: '' },
  tag: '',
  iconName: 'Any',
  staticPromoCode: '',
  pillLabel: '',
};
const useSweepstake = (payload: Readonly<Record<string, unknown>> | false) => {
  globalThis.QVFeatureFlags = createTestFlags({ FEZZA_SWEEP: payload });
};
beforeEach(() => useSweepstake(false));

const map = (type: string, numOfRewards: number, details: object = {}) => {
  const item = mapGenerosityDetails({ type, numOfRewards, moduleName: 'account', ...details });
  return [item.primaryHeading, item.secondaryLabel, item.tertiaryInfo, item.route];
};
const group = (groupTitle: string) => ({ adaptiveTokenGroupDetails: { groupTitle, iconUrl: '' } });

test.each([
  ['BONUS_BET', 1, { dollarAmount: '$5.00', bonusBetDescription: 'soon' }, ['$5.00', '1 Bonus Bet', 'soon', undefined]],
  ['PROFIT_BOOST', 0, {}, ['Profit Boosts', '0 Profit Boosts', undefined, undefined]],
  ['ADAPTIVE', 3, group('Boost'), ['Boosts', '3 Boosts', undefined, undefined]],
  ['ADAPTIVE', 1, group('Odds Boosts'), ['Odds Boosts', '1 Odds Boosts', undefined, undefined]],
  ['USER_CASINO_BONUS', 1, { dollarAmount: '$25.00' }, ['$25.00', 'Casino Bonus', undefined, 'casino']],
])('a row for %s, %i', (type, count, details, expected) => {
  expect(map(type, count, details)).toEqual(expected);
});

test('a sweepstake is worded by its promotion, unless a text is missing', () => {
  useSweepstake(sweepstake);
  expect(map('SWEEPSTAKE', 2).slice(0, 2)).toEqual(['Golden Tickets', '2 Golden Tickets']);
  useSweepstake({ ...sweepstake, pillLabel: undefined });
  expect(map('SWEEPSTAKE', 2).slice(0, 2)).toEqual(['Sweepstakes Entries', '2 Sweepstakes Entries']);
});

test('rewards lead to their hub when that is on; a bonus wallet keeps its own way', () => {
  const routeOf = (type: string) => mapGenerosityDetails({ type, numOfRewards: 1, moduleName: 'account' }, true).route;
  expect([routeOf('BET_BACK'), routeOf('USER_RACING_BONUS')]).toEqual(['promotions', 'racing']);
});

test('the first to expire: of equals the earlier in the list, before them one without an expiry', () => {
  const now = Date.parse('2026-09-01T00:00:00Z');
  const token = (id: number, expiry?: string) => ({ id, expiry });
  const tokens = [token(1, '2026-09-11'), token(2, '2026-09-03'), token(3, '2026-09-03')];
  expect(findFirstToExpire(tokens, now)?.id).toBe(2);
  expect(findFirstToExpire([...tokens, token(4)], now)?.id).toBe(4);
});
