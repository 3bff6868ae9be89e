import { expect, test } from 'vitest';
import { afterReturn, atPress, dueAt, type Finding, follow, type Inquiry } from './inquiry';

const taken: Finding<string> = { type: 'Taken', answer: 'receipt' };
const refused: Finding<string> = { type: 'Refused', answer: 'no funds' };
const silence: Finding<string> = { type: 'Silence' };
const unlisted: Finding<string> = { type: 'Unlisted' };

const sendAgain = { step: 'Send', isRepeat: true };
const lookUp = { step: 'LookUp' };
const end = (outcome: object) => ({ step: 'End', outcome });
const notTaken = end({ type: 'NotTaken' });

test.each<[string, Inquiry<string>, [Finding<string>, ageInSeconds: number][], object]>([
  ['an answer ends it', atPress, [[taken, 1]], end(taken)],
  ['so does a refusal', atPress, [[refused, 1]], end(refused)],
  ['silence has the same bets sent again', atPress, [[silence, 29]], sendAgain],
  [
    'a repeat brings the receipt',
    atPress,
    [
      [silence, 1],
      [taken, 3],
    ],
    end(taken),
  ],
  [
    'nothing is sent once the customer no longer waits',
    atPress,
    [
      [silence, 10],
      [silence, 30],
    ],
    lookUp,
  ],
  [
    'a refused repeat says nothing of the first request',
    atPress,
    [
      [silence, 1],
      [refused, 2],
    ],
    { ...lookUp, refusal: refused },
  ],
  [
    'which may have been taken',
    atPress,
    [
      [silence, 1],
      [refused, 2],
      [taken, 3],
    ],
    end(taken),
  ],
  [
    'or not',
    atPress,
    [
      [silence, 1],
      [refused, 2],
      [silence, 3],
      [unlisted, 8],
    ],
    end(refused),
  ],
  [
    'after an answer that doesn’t tell, what the service holds does',
    atPress,
    [
      [{ type: 'Unclear', answer: 'broken down' }, 1],
      [silence, 2],
      [unlisted, 3],
    ],
    end({ type: 'Refused', answer: 'broken down' }),
  ],
  [
    'a bet on its way may still be taken',
    atPress,
    [
      [silence, 30],
      [unlisted, 89],
    ],
    lookUp,
  ],
  [
    'but not for ever',
    atPress,
    [
      [silence, 30],
      [unlisted, 89],
      [unlisted, 90],
    ],
    notTaken,
  ],
  ['without the list nothing is known', afterReturn, [[silence, 9_999]], lookUp],
  ['nothing is sent after a restart', afterReturn, [[silence, 5]], lookUp],
  ['a clock that was set back keeps nobody waiting', afterReturn, [[unlisted, -5]], notTaken],
  ['nor does it have old bets sent', atPress, [[silence, -5]], lookUp],
])('%s', (_rule, start, findings, expected) => {
  const inquiry = findings.reduce(
    (state, [finding, age]) => dueAt(age * 1000, follow(state, finding, age * 1000)),
    start,
  );
  expect(inquiry).toEqual(expected);
});
