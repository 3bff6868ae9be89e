import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { HeaderDoneButtonDepositTopup } from '#/account/webViews/screens/HeaderDoneButtonDepositTopup';
import { HeaderDoneButton } from './HeaderDoneButton';

test('the done button closes its screen and is easy to hit', async () => {
  const navigation = { pop: vi.fn() };
  const { screen, log } = await renderInApp(
    <>
      <HeaderDoneButton navigation={navigation} />
      <HeaderDoneButtonDepositTopup navigation={navigation} accessibilityLabel="Close deposit" />
    </>,
  );
  const done = screen.getByRole('button', { name: 'Close modal window' });
  expect(done.element().getBoundingClientRect().height).toBeGreaterThanOrEqual(44);
  await done.click();
  await screen.getByRole('button', { name: 'Close deposit' }).click();
  expect(navigation.pop).toHaveBeenCalledTimes(2);
  expect(log).not.toHaveBeenCalled();
});
