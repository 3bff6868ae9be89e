/*
 * Checks which notice each betslip view gives for a situation, and how failed choices are put into
 * words. Each row of the table goes through `stateOf` into one state, which the three selectors
 * then read, so a row also shows where views differ. The fixtures above the table are shared and
 * are varied by copying, not by changing them.
 */
import { expect, test } from 'vitest';
import { multipleOf, openRunner, singleOf, stateOf, wagered } from '../../model/selectors/testBetslipState';
import { getBetslipErrorTextMain, getBetslipErrorTextRoundRobin, getBetslipErrorTextTeasers } from './betslipErrorText';
import { getErrorFromChoiceFailures } from './choiceFailures';

type Situation = Parameters<typeof stateOf>[0];

/**
 * With both flags off, trouble with a selection shows in the main view alone; `ticked` brings it
 * into the other two.
 */
const unticked = { includeInRoundRobin: false, includeInTeaser: false };
const singles = [singleOf('A-1', unticked), singleOf('B-1', unticked)];
const ticked = (single: (typeof singles)[number]) => ({ ...single, includeInRoundRobin: true, includeInTeaser: true });
const suspended = { ...openRunner, runnerStatus: 'SUSPENDED' as const };
const oddsUp = { ...openRunner, oddsChange: 'INCREASE' as const };
/**
 * Also carries `oddsChange: 'NONE'` from `openRunner`. Spread after `oddsUp` it wipes out the
 * price change, which is why the row with both sets `oddsChange` again.
 */
const lineUp = { ...openRunner, handicapChange: 'INCREASE' as const };
/**
 * The second WAGER replaces the one from `wagered(5)`, adding the error; TO_WIN stays valid, so a
 * single faulty amount is seen to suffice.
 */
const tooMuch = singleOf('A-1', {
  ...unticked,
  entryValue: { ...wagered(5), WAGER: { decimal: 5, error: 'Max wager $1.00' } },
});
const outOfFunds = { type: 'Error', code: 'INSUFFICIENT_LIVE_FUNDS' } as const;
/**
 * `multipleOf` sets the change to 'NONE', so it is overridden here. In its row both runners are
 * unchanged, and the notice can come only from the parlay.
 */
const sgpDown = { ...multipleOf(['A-1', 'B-1']), oddsChange: 'DECREASE' as const };
const sgp = { type: 'BETTABLE', eventId: 7, expanded: false, runnerConflicts: [], betWithOdds: sgpDown } as const;

/**
 * Written out in full and compared with the real copy, so a change of wording has to be made here
 * too.
 */
const funds = 'Insufficient funds to place bet';
const check = 'Check your betslip';
const unpriced = 'We couldn’t price your bets';
const gone = 'The availability of your selections has changed.';

// The expected texts stand in the order main, round robin, teasers. The first row has two failures
// on both counters yet expects nothing, because no selection is there. Where several things are
// wrong, the row fixes which comes first: with `others` at 2 and selections gone, the main view
// tells of prices, while round robins, at 1, tell of availability. The row with a price and a line
// shows that teasers pass over price changes.
test.each<[string, Situation, (string | undefined)[]]>([
  ['an empty betslip', { failedPricings: { roundRobins: 2, others: 2 } }, [undefined, undefined, undefined]],
  ['funds first', { singles, placingBetStatus: outOfFunds, runners: { 'A-1': suspended } }, [funds, funds, undefined]],
  [
    'amounts before availability',
    { singles: [tooMuch, singles[1]!], runners: { 'B-1': suspended } },
    [check, undefined, undefined],
  ],
  [
    'a suspended selection where it is part of',
    { singles: singles.map(ticked), runners: { 'A-1': suspended } },
    [gone, gone, gone],
  ],
  ['a selection without a price', { singles, runners: { 'A-1': undefined } }, [gone, undefined, undefined]],
  [
    'a second pricing in a row without an answer',
    { singles, failedPricings: { roundRobins: 1, others: 2 } },
    [unpriced, undefined, unpriced],
  ],
  [
    'prices that don’t come before selections that have gone',
    { singles, haveSelectionsGone: true, failedPricings: { roundRobins: 1, others: 2 } },
    [unpriced, gone, unpriced],
  ],
  [
    'one price',
    { singles, runners: { 'A-1': oddsUp } },
    ['Odds have increased for your selection', undefined, undefined],
  ],
  [
    'two prices, whichever way',
    { singles, runners: { 'A-1': oddsUp, 'B-1': oddsUp } },
    ['Odds have changed for some of your selections', undefined, undefined],
  ],
  [
    'price and line of one selection',
    { singles, runners: { 'A-1': { ...oddsUp, ...lineUp, oddsChange: 'INCREASE' } } },
    ['The line and odds have changed for your selection', undefined, undefined],
  ],
  [
    'a price here and a line there',
    { singles: singles.map(ticked), runners: { 'A-1': oddsUp, 'B-1': lineUp } },
    [
      'The line and odds have changed for some of your selections',
      undefined,
      'The line has increased for your selection',
    ],
  ],
  [
    'the price of a same game parlay',
    { singles, sameGameParlay: { 7: { ...sgp, runnerConflicts: [] } } },
    ['Odds have decreased for your selection', undefined, undefined],
  ],
])('the notice tells of %s', (_case, situation, expected) => {
  const state = stateOf(situation);
  const notices = [getBetslipErrorTextMain, getBetslipErrorTextRoundRobin, getBetslipErrorTextTeasers];
  // Only the text is compared, not the type of the notice. No notice gives `undefined`.
  expect(notices.map((getNotice) => getNotice(state)?.copy)).toEqual(expected);
});

test('choices that exclude each other are named; everything else is a matter of availability', () => {
  const clash = { failureCode: 'INVALID_COMBINABLE_CHOICE' };
  const closed = { failureCode: 'CHOICE_CLOSED' };
  // The first argument decides whether a clash is named: with `true` it becomes a matter of
  // availability. With `false` the clash wins even when it comes after a closed choice, and an
  // empty list gives no error.
  expect([
    getErrorFromChoiceFailures(true, [clash]),
    getErrorFromChoiceFailures(false, [closed, clash]),
    getErrorFromChoiceFailures(false, [closed]),
    getErrorFromChoiceFailures(false, []),
  ]).toEqual([gone, 'Some of your selections can’t be combined into a single parlay.', gone, undefined]);
});
