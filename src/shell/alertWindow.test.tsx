import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { alertWindow, cancelAlertWindow } from './alertWindow';

test('in a browser Escape and "back" cancel a question, and what has to be answered stays, however often they are pressed', async () => {
  const onCancel = vi.fn();
  const onAnswer = vi.fn();
  for (const cancel of [() => userEvent.keyboard('{Escape}'), cancelAlertWindow]) {
    onCancel.mockClear();
    alertWindow('Cashout?', '', [
      { text: 'Cashout $5.00', onPress: onAnswer },
      { text: 'Cancel', style: 'cancel', onPress: onCancel },
    ]);
    // A button would have a ring around it.
    await expect.element(page.getByRole('alertdialog')).toHaveFocus();
    await cancel();
    expect(onCancel).toHaveBeenCalledOnce();
    expect(onAnswer).not.toHaveBeenCalled();
    await expect.element(page.getByRole('alertdialog')).not.toBeInTheDocument();
  }

  alertWindow('Update the app', '', [{ text: 'Update', onPress: onAnswer }]);
  for (let press = 0; press < 4; press += 1) await userEvent.keyboard('{Escape}');
  expect(cancelAlertWindow()).toBe(false);
  await page.getByRole('button', { name: 'Update' }).click();
  expect(onAnswer).toHaveBeenCalledOnce();
});
