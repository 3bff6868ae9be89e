import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { holdPresses } from '#/testing/holdPresses';
import { alertWindow } from '#/shell/alertWindow';
import { Switch } from '../sportsbook/inputs/Switch';
import { Column } from '../sportsbook/layout/Column';
import { Touchable } from '../sportsbook/press/Touchable';
import { Text } from '../sportsbook/text/Text';
import { DOUBLE_PRESS_IN_MS, noteAnswer, noteNewGround, notePress, noteSlowGround } from './doublePress';
import { holdFocus } from './holdFocus';
import { SecondPressGuard } from './SecondPressGuard';

test('the second press counts only on what took the first, wherever on it', async () => {
  const wait = holdPresses();
  const onPress = vi.fn();
  function Page() {
    const [count, setCount] = useState(0);
    return (
      <SecondPressGuard>
        {count === 3 && (
          <Touchable accessibilityRole="button" height={60} onInteraction={onPress}>
            <Text>News</Text>
          </Touchable>
        )}
        <Touchable accessibilityRole="button" height={60} onInteraction={() => setCount(count + 1)}>
          <Text key={count}>More {count}</Text>
        </Touchable>
      </SecondPressGuard>
    );
  }
  const screen = await render(<Page />);
  const press = () => userEvent.click(document.elementFromPoint(20, 20) ?? document.body);
  for (const count of [1, 2, 3]) {
    await press();
    await expect.element(screen.getByText(`More ${count}`)).toBeVisible();
  }
  await press();
  expect(onPress).not.toHaveBeenCalled();
  wait(DOUBLE_PRESS_IN_MS);
  await press();
  expect(onPress).toHaveBeenCalledOnce();
});

test('the second press on an answer reaches neither the next question nor the page that has been uncovered', async () => {
  const onPress = vi.fn();
  const answers: string[] = [];
  const ask = (question: string, next?: () => void) =>
    alertWindow(question, '', [
      {
        text: 'Cancel',
        onPress() {
          answers.push(question);
          noteAnswer();
          next?.();
        },
      },
    ]);
  await render(
    <SecondPressGuard>
      <button type="button" style={{ position: 'fixed', inset: 0 }} onClick={onPress} />
    </SecondPressGuard>,
  );
  ask('Sure?', () => ask('Really?'));
  const { x, y } = document.querySelector('dialog button')?.getBoundingClientRect() ?? new DOMRect();
  const place = { clientX: x + 5, clientY: y + 5 };
  const createPress = () => new MouseEvent('click', { ...place, detail: 1, bubbles: true, cancelable: true });
  const findTarget = () => document.elementFromPoint(place.clientX, place.clientY);
  const press = (event = createPress()) => findTarget()?.dispatchEvent(event);
  for (const asked of [['Sure?'], ['Sure?', 'Really?']]) {
    await expect.poll(() => findTarget()?.matches('dialog button')).toBe(true);
    // At once, however slow the machine is.
    press();
    press();
    expect(answers).toEqual(asked);
  }
  const heardLate = createPress();
  await new Promise((resolve) => setTimeout(resolve, DOUBLE_PRESS_IN_MS));
  press(heardLate);
  expect(onPress).not.toHaveBeenCalled();
  await vi.waitFor(() => {
    press();
    expect(onPress).toHaveBeenCalled();
  });
});

test('where a press is slow to bring the next bet, a second one that is as slow places nothing', () => {
  const start = performance.now();
  const pressAfter = (delay: number) => notePress({ pageX: 5_000, pageY: 0, time: start + delay });
  expect(pressAfter(0)).toBe(false);
  noteSlowGround();
  noteNewGround();
  expect([pressAfter(900), pressAfter(2 * DOUBLE_PRESS_IN_MS)]).toEqual([true, false]);
});

test.each([
  ['a page or a dialog has closed', () => holdFocus()()],
  ['a question has been answered', noteAnswer],
])('once %s, Enter and Space buy nothing more: Tab leads back to the button', async (_what, giveFocusBack) => {
  const onPress = vi.fn();
  const screen = await render(
    <Touchable accessibilityRole="button" ignoresSecondPress onInteraction={onPress}>
      <Text>Place $5 bet</Text>
    </Touchable>,
  );
  screen.getByRole('button').element().focus();
  giveFocusBack();
  await userEvent.keyboard('{Enter} ');
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.keyboard('{Tab}{Enter}');
  expect(onPress).toHaveBeenCalledOnce();
});

test('two controls side by side can be pressed one right after the other', async () => {
  holdPresses();
  const onPress = vi.fn();
  const screen = await render(
    <SecondPressGuard>
      <Column>
        {['Less', 'More'].map((name) => (
          <Touchable
            key={name}
            accessibilityRole="button"
            height={20}
            // Phones round where things lie.
            style={{ marginTop: -0.02 }}
            onInteraction={() => onPress(name)}
          >
            <Text>{name}</Text>
          </Touchable>
        ))}
      </Column>
    </SecondPressGuard>,
  );
  for (const name of ['Less', 'More', 'Less']) await screen.getByRole('button', { name }).click();
  expect(onPress.mock.calls.flat()).toEqual(['Less', 'More', 'Less']);
});

test('a press that nothing has taken, such as one that stops a list, is no first one', async () => {
  holdPresses();
  const onPress = vi.fn();
  const onChange = vi.fn();
  const screen = await render(
    <SecondPressGuard>
      <Column alignChildren="start">
        <Text>Moneyline</Text>
        <Touchable accessibilityRole="button" accessibilityState={{ selected: false }} onInteraction={onPress}>
          <Text>+110</Text>
        </Touchable>
        <Column height={60} />
        <Switch checked={false} onValueChange={onChange} accessibilityLabel="Bonus funds" />
      </Column>
    </SecondPressGuard>,
  );
  await screen.getByText('Moneyline').click({ position: { x: 15, y: 10 } });
  await screen.getByRole('button').click();
  expect(onPress).toHaveBeenCalledOnce();
  await screen.getByRole('button').click();
  expect(onPress).toHaveBeenCalledOnce();

  const bonus = screen.getByRole('switch');
  await bonus.click();
  await bonus.click();
  expect(onChange).toHaveBeenCalledOnce();
});
