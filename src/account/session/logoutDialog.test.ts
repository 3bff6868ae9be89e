/*
 * Checks against a real store which dialog a session's end puts in the queue, and at what moment.
 * A new store is made before each test; `endSession` dispatches the thunk and hands back the head
 * of the queue, whose texts and buttons are then compared. The cases with a bet move its status
 * along with store actions and look at the queue both before and after that status is reset.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Dependencies } from '#/app/dependencies';
import { obpActions } from '#/bet-builder/model/obpSlice';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { createTestFlags } from '#/config/flags/testFlags';
import { createTestStorage } from '#/config/storage/testStorage';
import { appStateActions } from '#/navigation/model/appStateSlice';
import { SessionEndedReason } from '#/services/http/session/sessionEndedReason';
import { createAppStore } from '#/app/store/createAppStore';
import { staticActions } from '#/store/static/staticSlice';
import type { AppStore } from '#/store/storeTypes';
import { accountActions } from '../model/accountSlice';
import { logoutDialogThunk } from './logoutDialogThunk';

let store: AppStore;
beforeEach(() => {
  // Only what these tests touch is filled in. The thunk takes `store` from its third argument when
  // it has to wait for a bet, so the object is completed once the store exists.
  const dependencies = { storage: createTestStorage() } as unknown as Dependencies;
  store = createAppStore(dependencies, 'NJ', 'US', {}, null);
  dependencies.store = store;
});

const endSession = (reason: SessionEndedReason) => {
  store.dispatch(logoutDialogThunk(createTestFlags(), reason));
  return store.getState().alert.dialogQueue[0];
};
const buttonsOf = (dialog: ReturnType<typeof endSession>) => dialog?.buttons?.map(({ text }) => text);

test('a session that ran out offers to log back in; outside the sportsbook that is the only way on', () => {
  const dialog = endSession(SessionEndedReason.SESSION_TIMEOUT);
  expect(dialog).toMatchObject({ id: 'DIALOG_ID_SESSION_TIMEOUT', title: 'Log back in?' });
  // Nothing here sets a session date, so the short responsible gaming text follows the blank line,
  // without a session duration.
  expect(dialog?.message).toMatch(/^Your session has ended\. .*\n\nGambling Problem\?/);
  expect(buttonsOf(dialog)).toEqual(['Log back in', 'Dismiss']);

  store.dispatch(appStateActions.setCurrentProduct('CASINO'));
  expect(buttonsOf(endSession(SessionEndedReason.SESSION_TIMEOUT))).toEqual(['Log back in']);
});

test('a logout is confirmed, even while a bet is on its way; a silent end shows nothing', () => {
  // The queue is still empty, so its head is undefined.
  expect(endSession(SessionEndedReason.SILENT)).toBeUndefined();
  store.dispatch(betslipActions.placeBet({}));
  const dialog = endSession(SessionEndedReason.MANUAL_LOG_OUT);
  expect(dialog).toMatchObject({ id: 'DIALOG_ID_LOGOUT_SUCCESS', title: 'Youʼre logged out' });
  expect(buttonsOf(dialog)).toEqual(['Got it']);
});

const { placeBet, placeBetSuccess, placeBetError, resetPlacingBetStatus } = betslipActions;
const receipt = placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } });

// Columns: the case, the press that starts the bet, its answer, the action that resets its status,
// and the number of dialogs expected after that. The refusal expects 0 because UNAUTHORIZED ends
// the wait without a dialog, and the later reset doesn't start another.
test.each([
  ['a placed bet, once its receipt is closed', placeBet({}), receipt, resetPlacingBetStatus(), 1],
  ['a bet without an answer', obpActions.placingObpBet(), undefined, obpActions.notPlacingObpBet(), 1],
  ['a refusal that says so itself', placeBet({}), placeBetError({ code: 'UNAUTHORIZED' }), resetPlacingBetStatus(), 0],
])('the end of a session that a bet was on its way in is told after %s', async (_case, press, answer, end, dialogs) => {
  const listDialogs = async () => {
    // The thunk goes on in a promise callback; a timer lets those callbacks run before the queue
    // is read.
    await new Promise((resolve) => setTimeout(resolve));
    return store.getState().alert.dialogQueue;
  };
  store.dispatch(press);
  endSession(SessionEndedReason.SESSION_TIMEOUT);
  // The thunk looks again at the login status after its wait: without this action no case would
  // show a dialog.
  store.dispatch(accountActions.logout());
  if (answer) store.dispatch(answer);
  expect(await listDialogs()).toEqual([]);
  store.dispatch(end);
  expect(await listDialogs()).toHaveLength(dialogs);
});

test('the dialog says how long the session was, and when the one before it began, if there was one', () => {
  const responsibleGamingMessage = { logout: [{ copy: 'Help is there.' }] };
  store.dispatch(
    staticActions.receiveSportsbookStates({
      NJ: { code: 'NJ', name: 'New Jersey', version: '2', responsibleGamingMessage },
    }),
  );
  const logOut = (priorSessionTime?: string) => {
    store.dispatch(accountActions.setSessionDetails({ created: new Date(), priorSessionTime }));
    return endSession(SessionEndedReason.MANUAL_LOG_OUT)?.message;
  };
  // The session was created a moment ago, hence a duration of zero. Without a prior session both
  // the last login and the separator are left out.
  expect(logOut()).toBe('Help is there.\n\nSession Duration 00:00:00');
  expect(logOut('2026-09-01T08:00:00.000Z')).toMatch(
    /^Help is there\.\n\nLast Login: Sep 1, 2026.* \| Session Duration /,
  );
});
