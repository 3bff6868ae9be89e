import { expect, test } from 'vitest';
import { afterReturn, atNextPress, atPress, dueAt, type Finding, follow, type Inquiry } from './inquiry';

const taken: Finding<string> = { type: 'Taken', answer: 'receipt' };
const refused: Finding<string> = { type: 'Refused', answer: 'no funds' };
const unheard: Finding<string> = { type: 'Unheard', answer: 'session over' };
const unclear: Finding<string> = { type: 'Unclear', answer: 'broken down' };
const silence: Finding<string> = { type: 'Silence' };
const unlisted: Finding<string> = { type: 'Unlisted' };

const end = (outcome: object) => ({ step: 'End', outcome });

type FindingsByAge = readonly (readonly [Finding<string>, ageInSeconds: number])[];

test.each<[string, Inquiry<string>, FindingsByAge, object]>([
  ['an answer ends it', atPress, [[taken, 1]], end(taken)],
  ['so does a refusal', atPress, [[refused, 1]], end(refused)],
  ['silence has the same bets sent again', atPress, [[silence, 29]], atNextPress],
  ['a repeat brings the receipt', atNextPress, [[taken, 3]], end(taken)],
  ['nothing is sent once the customer no longer waits', atNextPress, [[silence, 30]], afterReturn],
  [
    'a refused repeat says nothing of the first request',
    atNextPress,
    [[refused, 2]],
    { ...afterReturn, refusal: refused },
  ],
  [
    'which may have been taken',
    atNextPress,
    [
      [refused, 2],
      [taken, 3],
    ],
    end(taken),
  ],
  [
    'or not',
    atNextPress,
    [
      [refused, 2],
      [silence, 3],
      [unlisted, 8],
    ],
    end(refused),
  ],
  ['a request that nobody has looked at is refused', atPress, [[unheard, 1]], end({ ...unheard, type: 'Refused' })],
  ['but its repeat tells nothing', atNextPress, [[unheard, 2]], atNextPress],
  [
    'not even with the list',
    atNextPress,
    [
      [unheard, 31],
      [unlisted, 32],
    ],
    afterReturn,
  ],
  [
    'after an answer that doesn’t tell, what the service holds does',
    atPress,
    [
      [unclear, 1],
      [silence, 2],
      [unlisted, 3],
    ],
    end({ ...unclear, type: 'Refused' }),
  ],
  ['a bet on its way may still be taken', afterReturn, [[unlisted, 9_999]], afterReturn],
  ['but not for ever', afterReturn, [[unlisted, 86_400]], end({ type: 'NotTaken' })],
  ['without the list nothing is known', afterReturn, [[silence, 99_999]], afterReturn],
  ['what the service holds may rule that out', afterReturn, [[refused, 99]], end(refused)],
  ['a clock that was set back has no old bets sent', atPress, [[silence, -5]], afterReturn],
])('%s', (_rule, start, findings, expected) => {
  const inquiry = findings.reduce(
    (state, [finding, age]) => dueAt(age * 1000, follow(state, finding, age * 1000)),
    start,
  );
  expect(inquiry).toEqual(expected);
});
