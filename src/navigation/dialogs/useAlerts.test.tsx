import { useState } from 'react';
import { Button } from 'react-native';
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { alertActions, DialogContentStyle } from '../model/alertSlice';
import { useAlerts } from './useAlerts';

const submitted = vi.fn();

function CashOutRow({ bet, dialog }: { bet: string; dialog: string }) {
  useAlerts([dialog], ['positive'], () => submitted(bet));
  return null;
}

/** One row, recycled for another bet at each press of the button. */
function BetList({ rows }: { rows: { bet: string; dialog: string }[] }) {
  const [index, setIndex] = useState(0);
  const row = rows[index];
  return (
    <>
      {row && <CashOutRow {...row} />}
      <Button title="Scroll" onPress={() => setIndex(index + 1)} />
    </>
  );
}

test('a recycled row hears presses for the bet that it shows, and none from before or after', async () => {
  const rows = [
    { bet: 'A', dialog: 'confirm-A' },
    { bet: 'A', dialog: 'confirm-B' },
    { bet: 'B', dialog: 'confirm-C' },
  ];
  const { store, screen } = await renderInApp(<BetList rows={rows} />);
  const press = (dialogId: string, buttonId = 'positive') =>
    store.dispatch(alertActions.actionAlert({ dialogId, buttonId }));
  const scroll = () => screen.getByRole('button', { name: 'Scroll' }).click();

  press('confirm-A', 'neutral');
  expect(store.getState().alert.action).toMatchObject({ buttonId: 'neutral' });
  press('confirm-A');
  expect(store.getState().alert.action).toBeUndefined();
  expect(submitted.mock.calls).toEqual([['A']]);

  // Another dialog with the same callback.
  await scroll();
  press('confirm-A');
  expect(submitted).toHaveBeenCalledTimes(1);
  press('confirm-B');
  expect(submitted).toHaveBeenCalledTimes(2);

  // The press that nobody heard is still there when the row shows the next bet.
  press('confirm-C');
  await scroll();
  expect(submitted).toHaveBeenCalledTimes(2);
  press('confirm-C');
  expect(submitted).toHaveBeenLastCalledWith('B');

  await scroll();
  press('confirm-C');
  expect(submitted).toHaveBeenCalledTimes(3);
});

test('a late press on the window of a dialog that was taken back is heard, and leaves the next dialog on show', async () => {
  const { store } = await renderInApp(<CashOutRow bet="A" dialog="taken-back" />);
  const next = { id: 'next', contentStyle: DialogContentStyle.Alert };
  store.dispatch(alertActions.promoteToVisible(next));
  store.dispatch(alertActions.actionAlert({ dialogId: 'taken-back', buttonId: 'positive' }));
  expect(submitted).toHaveBeenLastCalledWith('A');
  expect(store.getState().alert).toMatchObject({ dialog: next, action: undefined });
});
