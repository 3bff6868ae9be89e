import { expect, test, vi } from 'vitest';
import { betslipActions } from '#/betslip/model/betslipSlice';
import { renderInApp } from '#/testing/renderInApp';
import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { GlobalRouterState } from '#/navigation/router/routerTypes';
import { accountActions } from '../model/accountSlice';
import { ActivitySessionExtensionOrchestration } from './useActivitySessionExtension';

const show = (name: string) => updateGlobalRouterState({ route: { name } } as GlobalRouterState);

test('each new screen of a customer and each step of a bet extends the session', async () => {
  const extendSession = vi.fn();
  show('HOME');
  const { store } = await renderInApp(<ActivitySessionExtensionOrchestration />, {
    dependencies: { accountManager: { extendSession } },
  });
  expect(extendSession).not.toHaveBeenCalled();
  store.dispatch(accountActions.setSessionDetails({ token: 'token', created: null }));
  await expect.poll(() => extendSession.mock.calls.length).toBe(1);
  show('HOME');
  show('EVENT');
  await expect.poll(() => extendSession.mock.calls.length).toBe(2);

  store.dispatch(accountActions.logout());
  show('HOME');
  store.dispatch(betslipActions.placeBetSuccess({ doc: { success: true, respCode: 'SUCCESS', results: [] } }));
  store.dispatch(accountActions.sessionExtension());
  store.dispatch(betslipActions.setAcceptLowerOdds(true));
  expect(extendSession).toHaveBeenCalledTimes(4);
});
