import { Activity } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { useOutsideState } from './useOutsideState';

test('who is drawn anew goes on listening, and who comes back into sight has what is so by now', async () => {
  let state = 'calm';
  const subscribe = vi.fn(() => () => undefined);
  const getState = () => state;
  const Weather = ({ town }: { town: string }) => `${town}: ${useOutsideState(subscribe, getState)}`;
  const Page = ({ town, isShown = true }: { town: string; isShown?: boolean }) => (
    <Activity mode={isShown ? 'visible' : 'hidden'}>
      <p>
        <Weather town={town} />
      </p>
    </Activity>
  );
  const screen = await render(<Page town="Ash" />);
  await screen.rerender(<Page town="Oak" />);
  expect(subscribe).toHaveBeenCalledOnce();
  await screen.rerender(<Page town="Oak" isShown={false} />);
  state = 'windy';
  await screen.rerender(<Page town="Oak" />);
  await expect.element(screen.getByText('Oak: windy')).toBeVisible();
});
