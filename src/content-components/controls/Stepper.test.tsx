import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Stepper } from './Stepper';

test('steps from one end of its values to the other, also when they become fewer', async () => {
  const onChange = vi.fn();
  const draw = (values: number[], disabled = false) => (
    <Stepper values={values} startIndex={1} disabled={disabled} onChange={onChange} />
  );
  const screen = await render(draw([22.5, 23.5, 24.5]));
  const less = screen.getByRole('button', { name: 'Decrease' });
  const more = screen.getByRole('button', { name: 'Increase' });
  await more.click();
  await expect.element(more).toBeDisabled();
  expect(onChange.mock.calls).toEqual([[24.5]]);

  await screen.rerender(draw([22.5, 23.5]));
  await expect.element(screen.getByText('23.5')).toBeVisible();
  await less.click();
  await expect.element(less).toBeDisabled();
  expect(onChange).toHaveBeenLastCalledWith(22.5);

  await screen.rerender(draw([22.5, 23.5], true));
  await expect.element(more).toBeDisabled();
});
