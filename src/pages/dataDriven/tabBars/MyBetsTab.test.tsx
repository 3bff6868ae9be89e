/*
 * Checks when MyBetsTab appears, when it leaves and when it presses itself. The helper open puts
 * one event's record in the store and returns the two spies with the pending render, so a test can
 * await it and see which callback ran.
 */
import { expect, test, vi } from 'vitest';
import { accountActions } from '#/account/model/accountSlice';
import { rootReducer } from '#/app/store/rootReducer';
import { BETS_TAB_ID } from '#/event/model/betsTab';
import type { EventContentRecord } from '#/event/model/content/eventContentRecords';
import { renderInApp } from '#/testing/renderInApp';
import { MyBetsTab } from './MyBetsTab';

const start = rootReducer(undefined, { type: 'start' });

const open = (bets: number, selectedTab = '') => {
  const eventBets = { activeBets: Array.from({ length: bets }, () => ({})), settledBets: [] };
  const record = { eventBets, selectedTab, tabs: { tabRecords: [] } } as unknown as EventContentRecord;
  const leave = vi.fn();
  const press = vi.fn();
  const tab = { id: 'own', label: 'My Bets', eventIds: [7] };
  // The key 7 matches the tab's eventIds, by which MyBetsTab finds its record.
  const state = { ...start, cache: { ...start.cache, eventRecords: { 7: record } } };
  // With BETS_TAB_ID in the record the tab is drawn as not yet selected, which leaves it something
  // to follow.
  return {
    leave,
    press,
    drawn: renderInApp(<MyBetsTab tab={tab} isSelected={!selectedTab} press={press} leave={leave} />, { state }),
  };
};

test('the tab of own bets is there for who has any; whoever logs out on it is led away', async () => {
  const without = await open(0).drawn;
  expect(without.screen.getByText('My Bets').query()).toBeNull();
  await without.screen.unmount();

  const { leave, drawn } = open(2);
  const { screen, store } = await drawn;
  await expect.element(screen.getByText('2')).toBeVisible();
  expect(leave).not.toHaveBeenCalled();
  store.dispatch(accountActions.logout());
  await vi.waitFor(() => expect(leave).toHaveBeenCalledOnce());
});

test('a link to the customer’s bets opens their tab; so does a press after another link has led away from it', async () => {
  const { press, drawn } = open(1, BETS_TAB_ID);
  const { screen } = await drawn;
  await vi.waitFor(() => expect(press).toHaveBeenCalledOnce());
  // The record names the bets tab already, so nothing changes for the effect; open calls press
  // itself, which makes the second call.
  await screen.getByRole('tab').click();
  expect(press).toHaveBeenCalledTimes(2);
});
