import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
// As phones draw it: in a page, one element shows pictures of all kinds.
import { RemoteDrawing } from './RemoteDrawing.tsx';

const drawing = '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path d="M0 0H8V8H0Z"/></svg>';
const photo = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const drawingAddress = `data:image/svg+xml;base64,${btoa(drawing)}`;
const photoAddress = `data:image/png;base64,${photo}`;

test.each([
  ['a drawing', drawingAddress, 'path', 0],
  ['a photo whose address doesn’t say so', photoAddress, 'img', 1],
  ['a photo whose address does', `${photoAddress}#logo.png`, 'img', 0],
  ['a page in place of a picture', 'data:text/html,<p>Log in to this network</p>', '[dir=auto]', 1],
])('a phone shows %s', async (_kind, src, shown, timesRead) => {
  const read = vi.spyOn(globalThis, 'fetch');
  const { container } = await render(<RemoteDrawing src={src} width={20} height={20} fallback={<Text>MFL</Text>} />);
  await expect.poll(() => container.querySelector(shown)).not.toBeNull();
  // What couldn't be shown has gone.
  await expect.poll(() => container.querySelectorAll('path, img, [dir=auto]').length).toBe(1);
  expect(read.mock.calls.filter(([address]) => address === src)).toHaveLength(timesRead);
  read.mockRestore();
});
