import { expect, test } from 'vitest';
import { PlaceBetButtonState } from './placeBetButtonState';
import { isRead, type Offer, type OfferedBet } from './useReadOffer';

const { PLACE_BET, BETS_HAVE_CHANGES_TO_ACCEPT, INSUFFICIENT_FUNDS, WAGERED_BET_COUNT_ZERO } = PlaceBetButtonState;
const bears: OfferedBet = { isWanted: true, odds: 1.9, lines: '-3.5', isRewardLost: false };
const offer = (change: Partial<OfferedBet>, others: Partial<Offer> = {}): Offer => ({
  placeBetState: PLACE_BET,
  isDisabled: false,
  selected: 'bears, bulls',
  bets: { bears: { ...bears, ...change }, bulls: { ...bears, isWanted: false } },
  ...others,
});
const both = (bulls: OfferedBet) => offer({}, { bets: { bears, bulls } });
const toAccept = { placeBetState: BETS_HAVE_CHANGES_TO_ACCEPT };
const noAmount = { placeBetState: WAGERED_BET_COUNT_ZERO, isDisabled: true };

test.each<[string, Offer, Offer, number, [boolean, boolean]]>([
  ['higher odds', offer({ odds: 2 }), offer({}, toAccept), 100, [false, true]],
  ['higher odds that went long before', offer({ odds: 2 }), offer({}, toAccept), 350, [true, true]],
  ['the same odds, otherwise reckoned', offer({ odds: 1.9000000000000004 }), offer({}), 100, [true, true]],
  ['lower odds', offer({ odds: 1.8 }), offer({}, toAccept), 100, [true, true]],
  ['another line', offer({ lines: '-3' }), offer({}, toAccept), 350, [false, false]],
  ['the reward', offer({}, toAccept), offer({ isRewardLost: true }, toAccept), 100, [false, false]],
  ['no amount', offer({ isWanted: false }, noAmount), offer({}), 100, [true, true]],
  ['higher odds and no amount', offer({ isWanted: false, odds: 2 }, noAmount), offer({}), 100, [false, true]],
  ['a deposit for a larger amount', offer({}, { placeBetState: INSUFFICIENT_FUNDS }), offer({}), 100, [false, false]],
  ['another bet', offer({}, { bets: { bulls: bears } }), offer({}), 100, [false, false]],
  [
    'one bet more, which has stopped',
    both(bears),
    both({ ...bears, isWanted: false, isStopped: true }),
    100,
    [false, false],
  ],
  ['one bet more, which has gone', both(bears), offer({}, { bets: { bears } }), 100, [false, false]],
  [
    'one that the customer has taken off',
    both(bears),
    offer({}, { selected: 'bears', bets: { bears } }),
    100,
    [true, true],
  ],
  ['a bet without what is selected now', offer({}, { selected: 'bulls', bets: {} }), offer({}), 100, [true, true]],
  ['another bet that nobody could place', offer({}, { ...noAmount, bets: {} }), offer({}), 100, [true, true]],
])('where the button has just shown %s, a press is heard or not, also for who accepts any odds', (...row) => {
  const [, former, now, age, heard] = row;
  const past = [{ ...former, age }];
  expect([isRead(now, past, false), isRead(now, past, true)]).toEqual(heard);
});
