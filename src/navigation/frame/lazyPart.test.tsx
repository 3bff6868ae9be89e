// In the browser that runs the test, code that fails to load would have the whole page load anew.
import '#/shell/testAndroidShell';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { lazyPart } from './lazyPart';

const Loading = () => <Text>loading</Text>;
const Greeting = ({ name }: { name: string }) => <Text>{`Hello ${name}`}</Text>;

test('a part draws as soon as its code is there, and at once when it was there before', async () => {
  let arrive = () => {};
  const load = () => new Promise<typeof Greeting>((resolve) => (arrive = () => resolve(Greeting)));
  const Part = lazyPart(load, { Loading });
  const first = await render(<Part name="Ada" />);
  await expect.element(first.getByText('loading')).toBeVisible();

  const start = performance.now();
  arrive();
  await vi.waitFor(() => expect(first.getByText('Hello Ada').query()).not.toBeNull(), { interval: 5 });
  expect(performance.now() - start).toBeLessThan(150);

  const drawn: string[] = [];
  const Watched = lazyPart(async () => Greeting, { Loading: () => (drawn.push('loading'), null) });
  await Watched.preload();
  const second = await render(<Watched name="Grace" />);
  expect(second.getByText('Hello Grace').query()).not.toBeNull();
  expect(drawn).toEqual([]);
});

test('code that could not be loaded leaves its place empty, and is asked for again the next time', async () => {
  const load = vi.fn<() => Promise<typeof Greeting>>(async () => Greeting).mockRejectedValueOnce(new Error('offline'));
  const Part = lazyPart(load, { Loading });
  const first = await render(<Part name="Ada" />);
  await expect.poll(() => first.container.textContent).toBe('');
  await first.unmount();
  const second = await render(<Part name="Ada" />);
  await expect.element(second.getByText('Hello Ada')).toBeVisible();
});

test('code that the way has swallowed fails after a while, and draws once it has come after all', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  let arrive = () => {};
  const load = () => new Promise<typeof Greeting>((resolve) => (arrive = () => resolve(Greeting)));
  const Part = lazyPart(load, { Loading });
  const first = await render(<Part name="Ada" />);
  await vi.advanceTimersByTimeAsync(30_000);
  await vi.waitFor(() => expect(first.container.textContent).toBe(''));
  arrive();
  await vi.waitFor(() => expect(first.container.textContent).toBe('Hello Ada'));
  const second = await render(<Part name="Grace" />);
  await vi.waitFor(() => expect(second.container.textContent).toBe('Hello Grace'));
});
