import { expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { alertWindow } from './alertWindow';

test('in a browser Escape cancels a question, and what has to be answered stays, however often it is pressed', async () => {
  const onCancel = vi.fn();
  const onAnswer = vi.fn();
  alertWindow('Cashout?', '', [
    { text: 'Cashout $5.00', onPress: onAnswer },
    { text: 'Cancel', style: 'cancel', onPress: onCancel },
  ]);
  await userEvent.keyboard('{Escape}');
  expect(onCancel).toHaveBeenCalledOnce();
  expect(onAnswer).not.toHaveBeenCalled();
  await expect.element(page.getByRole('alertdialog')).not.toBeInTheDocument();

  alertWindow('Update the app', '', [{ text: 'Update', onPress: onAnswer }]);
  for (let press = 0; press < 4; press += 1) await userEvent.keyboard('{Escape}');
  await page.getByRole('button', { name: 'Update' }).click();
  expect(onAnswer).toHaveBeenCalledOnce();
});
