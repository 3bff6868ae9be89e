/*
 * Renders conflict groups in the app and checks what can be read and pressed. Both tests share the
 * legs and one onDeleteLeg mock, but only the first looks at its calls.
 */
import { expect, test, vi } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { BetslipConflicts } from './BetslipConflicts';

const onDeleteLeg = vi.fn();
const legs = ['Otters', 'Foxes'].map((description) => ({ id: description, description, onDeleteLeg }));

test('legs that exclude each other say their place, and go one by one', async () => {
  const { screen } = await renderInApp(<BetslipConflicts conflictType="Uncombinable" legs={legs} />);
  await expect.element(screen.getByLabelText('Selection 2 of 2: Foxes')).toBeVisible();
  await screen.getByRole('button', { name: 'Remove Foxes' }).click();
  // The leg reports its removal from the deletion wrapper's completion, so the calls are polled,
  // not read right after the click.
  await expect.poll(() => onDeleteLeg.mock.calls).toMatchObject([[{ id: 'Foxes' }]]);
});

test('legs that nobody can bet on say so; without any there is no warning', async () => {
  const { screen } = await renderInApp(
    <>
      <BetslipConflicts conflictType="Unavailable" legs={legs} />
      <BetslipConflicts conflictType="Uncombinable" legs={[]} />
    </>,
  );
  expect(screen.getByText('Suspended').elements()).toHaveLength(2);
  expect(screen.getByText(/can’t be combined/).elements()).toHaveLength(0);
});
