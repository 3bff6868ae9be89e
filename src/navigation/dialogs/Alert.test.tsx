import '#/testing/withPages';
import { Linking } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { renderInApp } from '#/testing/renderInApp';
import { appStateActions, QVAppStateStatus } from '../model/appStateSlice';
import { Alert } from './Alert';
import { alertActions, type DialogButton, type DialogConfig, DialogContentStyle } from '../model/alertSlice';
import { DialogConstants, GeneralDialogConstants } from '../model/DialogConstants';
import { useAlert } from './useAlerts';

const okay: DialogButton = { id: 'neutral', text: 'Okay' };

function ask(id: string, buttons: DialogButton[] = [okay]): DialogConfig {
  return { id, title: `Title of ${id}`, contentStyle: DialogContentStyle.Alert, buttons };
}

// A window of the platform outlives the app that opened it.
afterEach(() => document.querySelectorAll('dialog').forEach((window) => window.remove()));

async function openQueue() {
  const app = await renderInApp(<Alert />);
  const { screen, store } = app;
  return {
    ...app,
    show: (dialog: DialogConfig) => store.dispatch(alertActions.showAlert(dialog)),
    titles: () =>
      screen
        .getByRole('heading')
        .elements()
        .map(({ textContent }) => textContent),
    press: (name: string) => screen.getByRole('button', { name }).click(),
  };
}

test('dialogs show one at a time and in order, whether anyone listens to their buttons or not', async () => {
  const { show, titles, press, store } = await openQueue();
  show(ask('first'));
  show(ask('removed'));
  show(ask('second'));
  await vi.waitFor(() => expect(titles()).toEqual(['Title of first']));
  store.dispatch(alertActions.alertRemoveIds(['removed']));

  await press('Okay');
  await vi.waitFor(() => expect(titles()).toEqual(['Title of second']));
  await press('Okay');
  await vi.waitFor(() => expect(titles()).toEqual([]));
  expect(store.getState().alert).toMatchObject({ dialogQueue: [], action: { dialogId: 'second' } });
});

test('Escape says "Okay" to a notice and declines an offer', async () => {
  const { show, titles, store } = await openQueue();
  const decline: DialogButton = { id: 'neutral', style: 'naked', text: 'Cancel' };
  show(ask('notice'));
  show(ask('offer', [{ id: 'positive', text: 'Cashout $27.80' }, decline]));
  for (const dialogId of ['notice', 'offer']) {
    await vi.waitFor(() => expect(titles()).toEqual([`Title of ${dialogId}`]));
    await userEvent.keyboard('{Escape}');
    await vi.waitFor(() => expect(store.getState().alert.action).toEqual({ dialogId, buttonId: 'neutral' }));
  }
});

test('a dialog asked for in the background waits for the customer', async () => {
  const { show, titles, store } = await openQueue();
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.BACKGROUND));
  show(ask('late'));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(titles()).toEqual([]);
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ACTIVE));
  await vi.waitFor(() => expect(titles()).toEqual(['Title of late']));
});

test('who agrees to something after the app that asked has ended reads that it was not done', async () => {
  const { show, titles, press, store, screen } = await openQueue();
  show(ask('offer', [{ id: 'positive', text: 'Cashout $27.80' }, okay]));
  await vi.waitFor(() => expect(titles()).toEqual(['Title of offer']));
  store.dispatch(appStateActions.updateAppState(QVAppStateStatus.ENDED));
  await press('Cashout $27.80');
  await expect.element(screen.getByText(/“Cashout \$27\.80” was not carried out/)).toBeVisible();
  expect(store.getState().alert.action).toBeUndefined();
});

test('an alert window has its buttons in the order of the platform and follows their links', async () => {
  const { show, press, screen, navigate } = await openQueue();
  const help = { kind: 'HyperLinkQuickLink', details: { href: '/help', title: 'Help' } };
  const rules = { kind: 'HyperLinkQuickLink', details: { href: 'https://rules.example/' } };
  const limits = { kind: 'NavLinkQuickLink', details: { route: 'limits', parameters: { tab: 'stake' } } };
  const buttons = [
    { id: 'positive', text: 'Limits', link: limits },
    { id: 'other', text: 'Nowhere' },
    { id: 'neutral', text: 'Help', link: help },
    { id: 'negative', text: 'Rules', link: rules },
  ];
  show(ask('first', buttons));
  show(ask('second', buttons));
  show(ask('third', buttons));
  await expect.element(screen.getByRole('button', { name: 'Help' })).toBeVisible();
  expect(
    screen
      .getByRole('button')
      .elements()
      .map(({ textContent }) => textContent),
  ).toEqual(['Help', 'Rules', 'Limits']);

  await press('Help');
  expect(navigate).toHaveBeenLastCalledWith('web-view-modal', { title: 'Help', uri: '/help', exit: 'betslip' });
  const openURL = vi.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await press('Rules');
  expect(openURL).toHaveBeenCalledExactlyOnceWith('https://rules.example/');
  openURL.mockRestore();
  await press('Limits');
  expect(navigate).toHaveBeenLastCalledWith('limits', { tab: 'stake' });
});

test('in a large window a dialog has the buttons that are meant for it', async () => {
  await page.viewport(1200, 800);
  const { show, screen } = await openQueue();
  show({ ...ask('limit'), desktopButtons: [{ id: 'neutral', text: 'Dismiss' }] });
  await expect.element(screen.getByRole('button', { name: 'Dismiss' })).toBeVisible();
  expect(screen.getByRole('button').elements()).toHaveLength(1);
  await page.viewport(390, 844);
});

test('the choice of an action sheet may ask for the next dialog', async () => {
  const { show, press, titles, store } = await openQueue();
  const choose = vi.fn(() => void show(ask('next')));
  show({
    id: GeneralDialogConstants.DIALOG_ID_SELECT_LIST,
    contentStyle: DialogContentStyle.ActionSheet,
    defaultValue: { shouldShow: true },
    buttons: [{ id: 'decimal', text: 'Decimal odds' }],
    selectionPress: choose,
  });
  await press('Decimal odds');
  expect(choose).toHaveBeenCalledExactlyOnceWith('decimal');
  await vi.waitFor(() => expect(titles()).toEqual(['Title of next']));
  expect(store.getState().alert.action).toBeUndefined();
});

test('the offer of the location plug-in consists of its buttons', async () => {
  const retry = vi.fn();
  function Retry() {
    useAlert(DialogConstants.DIALOG_ID_GEOCOMPLY_DOWNLOAD, 'neutral', retry);
    return <Alert />;
  }
  const { screen, store } = await renderInApp(<Retry />);
  store.dispatch(
    alertActions.showAlert({
      id: DialogConstants.DIALOG_ID_GEOCOMPLY_DOWNLOAD,
      contentStyle: DialogContentStyle.Modal,
      buttons: [{ id: 'neutral', text: 'Try again', title: 'Look for the plug-in again', style: 'secondary' }],
    }),
  );
  await screen.getByRole('button', { name: 'Look for the plug-in again' }).click();
  expect(retry).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(screen.getByRole('dialog').query()).toBeNull());
});
