/*
 * Renders CurrencyInput beside ToWinLabel, under a small component that owns the text and the
 * focus. One test follows how edits are grouped or refused, the other how single key presses land
 * right after a new focus.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { CurrencyInput } from './CurrencyInput';
import { ToWinLabel } from './ToWinLabel';

/**
 * The error depends on the exact text "5", and the label goes from undefined to 0 with the first
 * text, so one component shows both the bare dollar sign and $0.00.
 */
function Pair() {
  const [text, setText] = useState('');
  const [isFocused, setIsFocused] = useState(false);
  return (
    <>
      <CurrencyInput
        label="Wager"
        accessibilityLabel="Enter wager amount"
        text={text}
        onChangeText={setText}
        isFocused={isFocused}
        setIsFocused={setIsFocused}
        errorLabel={text === '5' ? 'Minimum wager $10.00' : undefined}
      />
      <ToWinLabel value={text ? 0 : undefined} previousValue={12.5} accessibilityLabel="To win" />
    </>
  );
}

test('an amount is grouped as it is typed; what is none, or too long, is not taken', async () => {
  const { screen } = await renderInApp(<Pair />);
  const field = screen.getByRole('textbox', { name: 'Enter wager amount' });
  await expect.element(screen.getByLabelText('To win')).toHaveTextContent(/\$12\.50\$$/);
  await field.fill('5');
  await expect.element(screen.getByText('Minimum wager $10.00')).toBeVisible();
  // The order matters: the third edit is too long once grouped, so the field has to keep the
  // 1,234.55 of the row before.
  for (const [typed, shown] of [
    ['1234', '1,234'],
    ['1234.555', '1,234.55'],
    ['1234567890', '1,234.55'],
    ['12.', '12.'],
    ['12,50', '12.50'],
    ['20.109', '20.10'],
  ] as const) {
    await field.fill(typed);
    await expect.element(field).toHaveValue(shown);
  }
  await expect.element(screen.getByLabelText('To win')).toHaveTextContent(/\$0\.00$/);
});

test('digits typed on a page that is still busy with the focus take the place of the amount, and stay', async () => {
  const { screen } = await renderInApp(<Pair />);
  const field = screen.getByRole('textbox', { name: 'Enter wager amount' });
  await field.fill('20');
  const input = field.element() as HTMLInputElement;
  // Inserting through the browser's own editing replaces whatever is selected, as a real key press
  // would.
  function press(digit: string) {
    input.dispatchEvent(new KeyboardEvent('keydown', { key: digit, bubbles: true }));
    document.execCommand('insertText', false, digit);
  }
  input.blur();
  input.focus();
  press('1');
  // Leaves time for work that the focus has put off. If that selected the text again, the 5 would
  // replace the 1 and the field would end at "5" instead of "15".
  await new Promise((resolve) => setTimeout(resolve, 50));
  press('5');
  await expect.element(field).toHaveValue('15');
});
