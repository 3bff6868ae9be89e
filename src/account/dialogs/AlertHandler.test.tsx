/*
 * Renders the handler, which draws nothing, and watches what it does to the navigation, the device
 * settings and the alert state. Button presses are dispatched straight to the store, so no dialog
 * has to be open.
 */
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { alertActions } from '#/navigation/model/alertSlice';
import { updateGlobalRouterState } from '#/navigation/model/globalRouterState';
import type { GlobalRouterState } from '#/navigation/router/routerTypes';
import { supportChatOpenedEmitter } from '#/navigation/urls/supportChat';
import { AlertHandler } from './AlertHandler';

test('dialogs without a sender of their own are answered', async () => {
  const openAppSettings = vi.fn(async () => undefined);
  const { store, navigate } = await renderInApp(<AlertHandler />, {
    dependencies: { deviceSettings: { openAppSettings } },
  });
  const press = (dialogId: string, buttonId: string) =>
    store.dispatch(alertActions.actionAlert({ dialogId, buttonId }));
  // Only the positive button leads to the login; the neutral one must leave the customer where
  // they are.
  press('DIALOG_ID_SESSION_TIMEOUT', 'neutral');
  expect(navigate).not.toHaveBeenCalled();
  press('DIALOG_ID_SESSION_TIMEOUT', 'positive');
  expect(navigate).toHaveBeenCalledExactlyOnceWith('login', {}, { force: true });
  press('DIALOG_ID_NATIVE_LOCATION_PRECISE_ERROR', 'positive');
  await vi.waitFor(() => expect(openAppSettings).toHaveBeenCalledOnce());
});

test('who comes back from the support chat is asked how it was', async () => {
  // Sets the route by hand, as the test checks calls of navigate and doesn't rely on them to
  // change the page.
  const show = (name: string) => updateGlobalRouterState({ route: { name, params: {} } } as GlobalRouterState);
  show('home');
  const { store, navigate } = await renderInApp(<AlertHandler />, {
    dependencies: { runtimeEnv: { getHost: () => 'https://account.example' } },
  });
  // The survey may still wait in the queue or be the open dialog already; either counts.
  const getSurvey = () => store.getState().alert.dialogQueue[0] ?? store.getState().alert.dialog;
  supportChatOpenedEmitter();
  expect(navigate).toHaveBeenCalledWith('support');
  // Arriving at the chat must not bring up the survey yet: it is due on leaving.
  show('support');
  expect(getSurvey()).toBeUndefined();
  show('home');
  expect(getSurvey()?.buttons?.[0]?.link).toMatchObject({
    details: { href: 'https://account.example/support/survey/chat' },
  });
});
