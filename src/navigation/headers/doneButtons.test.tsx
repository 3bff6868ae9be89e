import { expect, test, vi } from 'vitest';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';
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

test('in the search the done button is quiet, whatever colour it was given', async () => {
  const { screen } = await renderInApp(
    <HeaderDoneButton navigation={{ pop: vi.fn() }} screenSource={ModuleNames.SEARCH} textColor="copy" />,
  );
  const { color, fontFamily } = getComputedStyle(screen.getByText('Done').element());
  expect([color, fontFamily]).toEqual(['rgb(6, 99, 112)', 'Inter']);
});
