/*
 * Renders the kit's controls in a browser and checks what a user would notice: calls to handlers,
 * form values, roles and text. Each test hands mocks to the controls, works them by pointer, key
 * or typed value and compares the recorded calls. A press that must do nothing shows up as a call
 * that is absent.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import {
  Button,
  Checkbox,
  DatePicker,
  FixedBanner,
  Pill,
  RadioButton,
  Switch,
  Tab,
  Tabs,
  Toast,
  ToggleButtonPrimitive,
} from './index';

test('a button reacts to pointer and keys in any element, unless it is off or busy', async () => {
  const onPress = vi.fn();
  const screen = await render(
    <>
      <Button label="Place bet" onPress={onPress} />
      <Button as="div" label="Drawn" onPress={onPress} />
      <Button as="a" label="No address" onPress={onPress} />
      <Button loading label="Busy" onPress={onPress} />
      <Button as="a" href="#elsewhere" disabled label="Off" onPress={onPress} />
    </>,
  );
  await screen.getByRole('button', { name: 'Place bet' }).click();
  screen.getByRole('button', { name: 'Drawn' }).element().focus();
  await userEvent.keyboard('{Enter} ');
  await screen.getByRole('button', { name: 'No address' }).click();
  // One click on the first button, Enter and space on the div, and one click on the anchor without
  // an address: 1 + 2 + 1.
  expect(onPress).toHaveBeenCalledTimes(4);

  // A pattern, because the loader within adds its own label to the button's name.
  const busy = screen.getByRole('button', { name: /Busy/ });
  await expect.element(busy).toHaveAttribute('aria-busy', 'true');
  // `force` skips the wait for the element to be enabled, which would otherwise hold up the press.
  await busy.click({ force: true });
  await screen.getByRole('link', { name: 'Off' }).click({ force: true });
  expect(onPress).toHaveBeenCalledTimes(4);
  // The fragment would show here if the disabled link had still been followed.
  expect(location.hash).toBe('');
});

test('a toggle stays as its caller wants it', async () => {
  const onChange = vi.fn();
  // `as` is taken out of the props because this child draws a button element itself, which has no
  // such attribute.
  const screen = await render(
    <ToggleButtonPrimitive selected onChange={onChange}>
      {({ isSelected }, { as: _as, ...props }) => (
        <button {...(props as object)}>{isSelected ? 'Following' : 'Follow'}</button>
      )}
    </ToggleButtonPrimitive>,
  );
  await screen.getByRole('button', { pressed: true }).click();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(false);
  // Nothing answers onChange with a new `selected`, so the text stays as well.
  await expect.element(screen.getByText('Following')).toBeVisible();
});

test('selection controls keep their value, submit it and ignore presses while they are off', async () => {
  const onChange = vi.fn();
  const screen = await render(
    <form data-testid="form">
      <Checkbox name="terms" value="yes" onChange={onChange}>
        Terms
      </Checkbox>
      <Checkbox disabled onChange={onChange}>
        Fixed
      </Checkbox>
      <RadioButton name="odds" value="american" label="American" defaultSelected onChange={onChange} />
      <Switch name="news" label="News" labelPosition="hidden" defaultOn onChange={onChange} />
    </form>,
  );
  // Entries are flattened to names and values in turn: [odds, american] and [news, on] give "odds
  // american news on". Unchecked controls are absent, as in a real submission.
  const values = () => [...new FormData(screen.getByTestId('form').element() as HTMLFormElement)].flat().join(' ');
  expect(values()).toBe('odds american news on');
  await screen.getByText('Terms').click();
  await screen.getByRole('checkbox', { name: 'Fixed' }).click({ force: true });
  await screen.getByRole('radio', { name: 'American' }).click();
  await screen.getByRole('switch', { name: 'News' }).click();
  // Terms turns on, the radio button reports true though it was already selected, and the switch
  // turns off; the disabled box adds nothing.
  expect(onChange.mock.calls).toEqual([[true], [true], [false]]);
  expect(values()).toBe('terms yes odds american');
  await expect.element(screen.getByRole('checkbox', { name: 'Terms' })).toBeChecked();
});

test('a date field starts with today and reports a change', async () => {
  const onValueChange = vi.fn();
  const screen = await render(<DatePicker label="From" errorMessage="Too early" onValueChange={onValueChange} />);
  const input = screen.getByLabelText('From');
  const now = new Date();
  // Built from local date parts, with getMonth counting from 0: 5 March 2026 becomes 2026, 03, 05.
  const today = [now.getFullYear(), now.getMonth() + 1, now.getDate()].map((part) => String(part).padStart(2, '0'));
  await expect.element(input).toHaveValue(today.join('-'));
  await input.fill('2026-01-31');
  expect(onValueChange).toHaveBeenLastCalledWith('2026-01-31');
  await expect.element(input).toHaveValue('2026-01-31');
});

test('a key press selects a tab once', async () => {
  const onTabSelect = vi.fn();
  const screen = await render(
    <Tabs selectedTab="0" onTabSelect={onTabSelect}>
      <Tab id="0">Box score</Tab>
      <Tab id="1">Play-by-play</Tab>
      <Tab>Odd</Tab>
    </Tabs>,
  );
  screen.getByRole('tab', { name: 'Play-by-play', selected: false }).element().focus();
  await userEvent.keyboard('{Enter}');
  await userEvent.keyboard(' ');
  await screen.getByRole('tab', { name: 'Odd' }).click();
  // Enter and space give one call each, not two. The second repeats the first because
  // `selectedTab` stays "0"; the tab without an id reports nothing.
  expect(onTabSelect.mock.calls).toEqual([['1'], ['1']]);
});

test('pills, banners and toasts react where they say so', async () => {
  const press = vi.fn();
  const screen = await render(
    <>
      <Pill id="live" count={0} onClick={press}>
        Live
      </Pill>
      <Pill disabled id="off" onClick={press}>
        Off
      </Pill>
      <FixedBanner onClick={press}>No action</FixedBanner>
      <Toast>Quiet</Toast>
      <Toast actionLabel="Open the bet" onClick={() => press('toast')}>
        Bet placed
      </Toast>
    </>,
  );
  for (const name of ['Live', 'Off', 'No action', 'Quiet', 'Bet placed'])
    await screen.getByText(name).click({ force: true });
  // A pill passes its id to onClick. The disabled pill, the banner and the first toast stay
  // silent.
  expect(press.mock.calls).toEqual([['live'], ['toast']]);
  expect(screen.getByRole('button').elements()).toHaveLength(3);
});
