/*
 * Feeds a list of actions through the reducer without a store, first with one customer who logs
 * out and in again, then with another, and compares the saved content.
 */
import { expect, test } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { saveBetActions, savedBetsReducer } from './savedBetsSlice';

/**
 * The cast lets the test give only the user id out of the customer's details.
 */
const logIn = (userId: string) =>
  accountActions.setUserDetails({ userId } as Parameters<typeof accountActions.setUserDetails>[0]);
const save = saveBetActions.saveContent({ savedBetKey: '1-7', betLegs: [], savedTime: 1 });

test('bets kept on the device stay for their customer and go when another one logs in', () => {
  const kept = [save, logIn('ann'), accountActions.logout(), logIn('ann')].reduce(
    savedBetsReducer,
    savedBetsReducer(undefined, { type: 'start' }),
  );
  expect(Object.keys(kept.savedContent)).toEqual(['1-7']);
  expect(savedBetsReducer(kept, logIn('bob')).savedContent).toEqual({});
});
