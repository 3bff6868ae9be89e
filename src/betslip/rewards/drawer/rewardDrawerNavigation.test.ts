/*
 * Checks the drawer's transitions by replaying lists of events from the open drawer and comparing
 * the state they end in.
 */
import { expect, test } from 'vitest';
import { type DrawerEvent, navigateDrawer } from './rewardDrawerNavigation';

// Rows that extend an earlier row's events carry its story one step further, so the first one to
// fail shows where the path breaks.
test.each<[string, DrawerEvent[], string]>([
  ['help opens once the drawer has gone', ['infoWanted', 'drawerClosed'], 'INFO'],
  ['the drawer comes back once help has gone', ['infoWanted', 'drawerClosed', 'infoLeft'], 'OPENING_REWARDS_DRAWER'],
  ['and is there again', ['infoWanted', 'drawerClosed', 'infoLeft', 'infoClosed'], 'REWARDS_DRAWER'],
  ['legs are chosen in the drawer', ['legsWanted'], 'EARLY_WIN'],
  ['and it goes on', ['legsWanted', 'legsLeft'], 'REWARDS_DRAWER'],
  ['who has left comes back for nothing', ['drawerLeft', 'infoWanted', 'legsWanted', 'drawerClosed'], 'NONE'],
  ['a press on a drawer that makes room for help leaves nothing', ['infoWanted', 'drawerLeft'], 'OPENING_INFO'],
])('%s', (_name, events, state) => {
  expect(events.reduce(navigateDrawer, 'REWARDS_DRAWER')).toBe(state);
});
