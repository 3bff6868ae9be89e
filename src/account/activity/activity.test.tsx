import { expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { renderInApp } from '#/testing/renderInApp';
import { goTo } from '#/testing/goTo';
import { accountActions } from '../model/accountSlice';
import { ActivitySessionExtensionOrchestration } from './useActivitySessionExtension';

test('each new screen of a customer and each step of a bet extends the session', async () => {
  const extendSession = vi.fn();
  goTo('HOME');
  const { store } = await renderInApp(<ActivitySessionExtensionOrchestration />, {
    dependencies: { accountManager: { extendSession } },
  });
  expect(extendSession).not.toHaveBeenCalled();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await expect.poll(() => extendSession.mock.calls.length).toBe(1);
  goTo('HOME');
  goTo('EVENT');
  await expect.poll(() => extendSession.mock.calls.length).toBe(2);

  store.dispatch(accountActions.logout());
  goTo('HOME');
  store.dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  store.dispatch(accountActions.sessionExtension());
  store.dispatch(betslipActions.setAcceptLowerOdds(true));
  expect(extendSession).toHaveBeenCalledTimes(4);
});
