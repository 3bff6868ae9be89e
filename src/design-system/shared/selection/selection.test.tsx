/*
 * Runs the radio group and the select inside the app's test wrapper. The group is pressed on
 * screen and judged by what its callback received. The select is pressed once to open; after that
 * the test takes the alert out of the store and calls its handler directly, which shows the order
 * of the callbacks without depending on how the sheet is drawn.
 */
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { Column } from '../../sportsbook/layout/Column';
import { RadioButtonGroup } from './RadioButtonGroup';
import { Select } from './Select';

test('a choice reports itself; disabled ones and plain lines don’t', async () => {
  const onInteraction = vi.fn();
  const items = [
    { id: 1, label: 'Bonus bet', value: 'a' },
    { id: 2, label: 'Profit boost', value: 'b' },
    { id: 3, label: 'Expired', disabled: true },
    { id: 4, label: 'More rewards below', noInteraction: true },
  ];
  const { screen } = await renderInApp(
    <Column height={400}>
      <RadioButtonGroup radioButtonData={items} checkedId={1} onInteraction={onInteraction} />
    </Column>,
  );
  // Three out of four items: the disabled one keeps its radio role, the plain line has none.
  expect(screen.getByRole('radio').elements()).toHaveLength(3);
  await expect.element(screen.getByRole('radio', { name: 'Bonus bet', checked: true })).toBeVisible();
  await screen.getByRole('radio', { name: 'Profit boost', checked: false }).click();
  // `force` skips the wait for the element to be enabled, which would otherwise hold up the click
  // on a disabled choice.
  await screen.getByText('Expired').click({ force: true });
  await screen.getByText('More rewards below').click({ force: true });
  // Only the second item's press came through, with its id and its value.
  expect(onInteraction.mock.calls).toEqual([[2, 'b']]);
});

test('a select asks for its options in a sheet and tells a choice from a cancel', async () => {
  const calls: unknown[][] = [];
  const spy =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  // The extra props are spread last, so a test can replace any of the defaults above them.
  const select = (props: object) => (
    <Select
      options={[{ id: 'short', text: 'Shorter than evens' }]}
      activeOptionTitle="Any odds"
      selectionPress={spy('press')}
      openAnalytic={spy('open')}
      selectionAppliedAnalytic={spy('applied')}
      selectionCancelledAnalytic={spy('cancelled')}
      {...props}
    />
  );
  const { screen, store } = await renderInApp(select({}));
  await screen.getByRole('button', { name: 'Any odds' }).click();
  const [sheet] = store.getState().alert.dialogQueue;
  expect(sheet).toMatchObject({
    id: 'DIALOG_ID_SELECT_LIST',
    contentStyle: 'ActionSheet',
    defaultValue: { shouldShow: true },
    buttons: [{ id: 'short' }, { id: 'close', text: 'Cancel' }],
  });
  sheet?.selectionPress?.('short');
  sheet?.selectionPress?.('close');
  // The choice itself comes before its analytics, and "close" is passed to `selectionPress` like
  // an ordinary id.
  expect(calls).toEqual([['open'], ['press', 'short'], ['applied', 'short'], ['press', 'close'], ['cancelled']]);
  // The first select has to go before the second is rendered, so that the search for a button
  // finds just one.
  await screen.unmount();

  const { screen: none, store: otherStore } = await renderInApp(select({ cancelOption: 'none' }));
  await none.getByRole('button').click();
  // Just the one option, without "close" after it.
  expect(otherStore.getState().alert.dialogQueue[0]?.buttons).toHaveLength(1);
});
