/*
 * Renders the inputs in a real browser and checks them by role, name and pointer position, as a
 * user meets them. The tests cover what the controls report to their callers, what disabled and
 * loading hold back, and touches that land just outside a control.
 */
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Box } from '../layout/Box';
import { Button } from './Button';
import { Checkbox } from './Checkbox';
import { RadioButton } from './RadioButton';
import { Switch } from './Switch';
import { TextField } from './TextField';

test('only a button that is ready reacts, and loading keeps its size', async () => {
  const onPress = vi.fn();
  const button = (props: { disabled?: boolean; loading?: boolean }) => (
    <Button label="Place bet" onPress={onPress} {...props} />
  );
  const screen = await render(button({}));
  const placeBet = screen.getByRole('button', { name: 'Place bet' });
  // Measured while the button is ready, as the width that the loading and disabled ones must
  // match.
  const { width } = placeBet.element().getBoundingClientRect();
  await placeBet.click();
  for (const props of [{ loading: true }, { disabled: true }]) {
    await screen.rerender(button(props));
    await expect.element(placeBet).toBeDisabled();
    // `force` clicks without waiting for the button to be enabled, which would never happen here.
    await placeBet.click({ force: true });
    expect(placeBet.element().getBoundingClientRect().width).toBe(width);
  }
  // Three clicks were made; the one on the ready button is the one that counts.
  expect(onPress).toHaveBeenCalledOnce();
});

test('a small button takes touches from around it', async () => {
  const onPress = vi.fn();
  const screen = await render(<Button size="small" label="Share" style={{ margin: 20 }} onPress={onPress} />);
  // A `y` of -3 lies 3 pixels above the button's top edge, inside its `hitSlop`. The margin of 20
  // leaves room on the page for that point.
  await screen.getByRole('button').click({ position: { x: 20, y: -3 }, force: true });
  expect(onPress).toHaveBeenCalledOnce();
});

test('check boxes and switches ask for the opposite value and wait for the caller', async () => {
  const onChange = vi.fn();
  const screen = await render(
    <>
      <Checkbox onChange={onChange}>Accept better odds</Checkbox>
      <Checkbox checked disabled onChange={onChange}>
        Fixed
      </Checkbox>
      <Switch on label="Notifications" labelPosition="hidden" onChange={onChange} />
    </>,
  );
  await screen.getByRole('checkbox', { name: 'Accept better odds', checked: false }).click();
  await screen.getByRole('checkbox', { name: 'Fixed', checked: true, disabled: true }).click({ force: true });
  await screen.getByRole('switch', { name: 'Notifications' }).click();
  // The unchecked box asks for true and the switch that is on asks for false. The disabled box
  // adds no call, although it was clicked between them.
  expect(onChange.mock.calls).toEqual([[true], [false]]);
  // The caller never passed the new value back, so the box must still be unchecked.
  await expect.element(screen.getByRole('checkbox', { name: 'Accept better odds' })).not.toBeChecked();
  // The switch was found by this name above, so a hidden label reaches screen readers without
  // being drawn as text.
  expect(screen.getByText('Notifications').query()).toBeNull();
});

test('a touch just beside a switch turns it once, unless it is disabled', async () => {
  const onChange = vi.fn();
  const screen = await render(
    <Box p={20} gap={40}>
      <Switch label="Sounds" onChange={onChange} />
      <Switch label="Fixed" disabled onChange={onChange} />
    </Box>,
  );
  for (const name of ['Sounds', 'Fixed']) {
    // The point is 6 pixels above the switch, so the area around it has to take the touch.
    await screen.getByRole('switch', { name }).click({ position: { x: 20, y: -6 }, force: true });
  }
  // Both the switch and the area around it are given `onChange`; a single call shows that one
  // touch isn't reported twice. The disabled switch adds nothing.
  expect(onChange.mock.calls).toEqual([[true]]);
});

test('one radio button of a group is selected', async () => {
  // Plays the caller's part: one state holds the chosen name, so selecting `Decimal` also clears
  // `American`.
  function OddsFormats() {
    const [format, setFormat] = useState('American');
    return ['American', 'Decimal'].map((name) => (
      <RadioButton key={name} label={name} selected={name === format} onChange={() => setFormat(name)} />
    ));
  }
  const screen = await render(<OddsFormats />);
  await screen.getByRole('radio', { name: 'Decimal' }).click();
  await expect.element(screen.getByRole('radio', { name: 'Decimal' })).toBeChecked();
  await expect.element(screen.getByRole('radio', { name: 'American' })).not.toBeChecked();
});

test('a press anywhere on a field starts the typing', async () => {
  const onChangeText = vi.fn();
  const screen = await render(<TextField label="Promo code" errorMessage="Unknown code" onChangeText={onChangeText} />);
  const input = screen.getByRole('textbox', { name: 'Promo code' });
  // `isInvalid` isn't given, so the error message alone must set this.
  await expect.element(input).toHaveAttribute('aria-invalid', 'true');
  // The click lands on the label, outside the input, and focus has to get there through the press
  // area.
  await screen.getByText('Promo code').click();
  await expect.element(input).toHaveFocus();
  await input.fill('SUMMER');
  expect(onChangeText).toHaveBeenLastCalledWith('SUMMER');
  await expect.element(screen.getByText('Unknown code')).toBeVisible();
});
