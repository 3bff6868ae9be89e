/*
 * Checks how the list of sports and the list of competitions combine into one answer.
 */
import { expect, test } from 'vitest';
import { isDynamicEventPageSupported } from './isDynamicEventPageSupported';

/**
 * Competition 7 is a number, so the text '7' in the table must not match it.
 */
const event = { eventTypeId: 6423, competitionId: 7 };

test.each([
  ['by sport', [6423], undefined, event, true],
  ['every competition', [], ['*'], event, true],
  ['a list of competitions decides alone', [6423], [8], event, false],
  ['ids compare as they are', [], ['7'], event, false],
  ['no document yet', [6423], ['*'], { eventTypeId: undefined, competitionId: undefined }, false],
])('%s', (_name, supportedEventTypeIds, supportedCompetitionIds, ids, expected) => {
  expect(isDynamicEventPageSupported({ supportedEventTypeIds, supportedCompetitionIds, ...ids })).toBe(expected);
});
