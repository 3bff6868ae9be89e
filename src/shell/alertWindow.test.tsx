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

test('in a browser a click that was on its way when a question came agrees to nothing; keys answer at once', async () => {
  const onAnswer = vi.fn();
  const ask = () =>
    alertWindow('Cashout amount changed', '', [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Cashout $5.00', onPress: onAnswer },
    ]);
  ask();
  const button = page.getByRole('button', { name: 'Cashout' });
  const { x, y } = button.element().getBoundingClientRect();
  document.elementFromPoint(x + 5, y + 5)?.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  expect(onAnswer).not.toHaveBeenCalled();
  await userEvent.keyboard('{Tab}{Tab}{Enter}');
  expect(onAnswer).toHaveBeenCalledOnce();
  ask();
  await button.click();
  expect(onAnswer).toHaveBeenCalledTimes(2);
});
