import { expect, test } from 'vitest';
import { PlaceBetButtonState } from './placeBetButtonState';
import { isRead, type Offer } from './useReadOffer';

const { PLACE_BET, BETS_HAVE_CHANGES_TO_ACCEPT, INSUFFICIENT_FUNDS, WAGERED_BET_COUNT_ZERO } = PlaceBetButtonState;
const now: Offer = {
  placeBetState: BETS_HAVE_CHANGES_TO_ACCEPT,
  isDisabled: false,
  terms: '$5 on Bears -3.5',
  totalToWin: 8.06,
  decisions: '$5',
};

test.each<[string, Partial<Offer>, number, [boolean, boolean]]>([
  ['higher odds', { totalToWin: 8.4 }, 100, [false, true]],
  ['higher odds that went long before', { totalToWin: 8.4 }, 300, [true, true]],
  ['lower odds, and none to accept', { placeBetState: PLACE_BET, totalToWin: 8 }, 100, [true, true]],
  ['another line or reward', { terms: '$5 on Bears -3' }, 300, [false, false]],
  ['another amount', { terms: '$9 on Bears -3.5', totalToWin: 15, decisions: '$9' }, 100, [true, true]],
  ['no amount', { placeBetState: WAGERED_BET_COUNT_ZERO, isDisabled: true, decisions: '' }, 100, [true, true]],
  ['a deposit for another amount', { placeBetState: INSUFFICIENT_FUNDS, decisions: '$500' }, 100, [false, false]],
  ['no word of what it does', { showProgress: true }, 100, [false, false]],
])(
  'where the button has just shown %s, a press is heard or not, also for who accepts any odds',
  (_what, change, age, heard) => {
    const past = [{ ...now, ...change, age }];
    expect([isRead(now, past, false), isRead(now, past, true)]).toEqual(heard);
  },
);
