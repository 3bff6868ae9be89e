/*
 * Checks which choices are named when marks move, by comparing two looks at the same four choices
 * of three games, with game 1 on screen.
 */
import { expect, test } from 'vitest';
import { getChoicesWithHwmChanges, getInterestedEvents } from './changedMarks';

const choiceOf = (sportexEventId: string) => ({ id: '', sportexEventId });
const event = (hwm: string, statusHwm: string | null = null) => ({ hwm, statusHwm }) as never;
const interest = {
  choices: { a: choiceOf('1'), b: choiceOf('1'), c: choiceOf('2'), d: choiceOf('3') },
  selectedChoices: ['b', 'c', 'd'],
  currentExperienceEventId: '1',
  choiceIdsFromCurrentExperience: ['a', 'b'],
};
const look = (activeEvents: Record<string, never>) => getInterestedEvents({ ...interest, activeEvents });

test('of the game on screen all choices are followed, of others those on the betslip', () => {
  const before = look({ '1': event('5', '1'), '2': event('5', '1') });
  const changes = (now: Record<string, never>) =>
    getChoicesWithHwmChanges({ interestedEvents: look(now), previousInterestedEvents: before });
  // Game 1 went from hwm 5 to 6, which names both its choices, even a, which isn't selected. Game
  // 2 moved only its statusHwm from 1 to 2, which names c.
  expect(changes({ '1': event('6', '1'), '2': event('5', '2') })).toEqual({
    hwmChangedChoices: ['a', 'b'],
    statusHwmChangedChoices: ['c'],
  });
  // A game that is new here has nothing that could have moved.
  expect(changes({ '1': event('5', '1'), '3': event('9', '9') })).toEqual({
    hwmChangedChoices: [],
    statusHwmChangedChoices: [],
  });
});
