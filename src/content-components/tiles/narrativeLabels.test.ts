import { expect, test } from 'vitest';
import { getExpandedNarrativeLabel, getNarrativeAccessibilityLabel } from './narrativeLabels';

test.each([
  ['A', 'D', 'N', 'A. Starts D. N.', 'A, N'],
  ['A', '', 'N', 'A. N.', 'A, N'],
  ['A', 'D', '', 'A. Starts D', 'A'],
  ['', 'D', 'N', 'Starts D. N.', 'N'],
  ['A', '', '', 'A', 'A'],
  ['', '', 'N', 'N.', 'N'],
  ['', 'D', '', 'Starts D', ''],
  [undefined, undefined, undefined, '', ''],
])('event %j, date %j and narrative %j read as %j and %j', (eventName, eventDate, narrative, expanded, short) => {
  expect(getExpandedNarrativeLabel(eventName, eventDate, narrative)).toBe(expanded);
  expect(getNarrativeAccessibilityLabel(eventName, narrative)).toBe(short);
});
