import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { LiveTime, type LiveTimeProps } from './LiveTime';

const count = { inning: '3rd', balls: 5, strikes: 1, outs: 2, bases: [true, false, true] } as const;

test.each<[shown: string, props: Omit<LiveTimeProps, 'tagText'>]>([
  ['Live', {}],
  ['Live4th 02:31', { time: '4th 02:31' }],
  ['Live2nd 12:08· 3rd & 8', { time: '2nd 12:08', footballTime: { downDescription: '3rd & 8' } }],
  ['Live', { time: '', footballTime: { redzone: true, downDescription: '3rd & 8' } }],
  ['Live 3rd BSO', { baseballData: { ...count, inningHalf: 'MIDDLE' } }],
  ['Live', { time: '2:10', baseballData: count }],
])('reads %j with %j', async (shown, props) => {
  const screen = await render(<LiveTime tagText="Live" {...props} />);
  expect(screen.container.textContent).toBe(shown);
});

test('says the count of a baseball game', async () => {
  const screen = await render(<LiveTime tagText="Live" baseballData={{ ...count, inningHalf: 'TOP' }} />);
  for (const label of ['top', 'runners on: first, third', 'balls: 5', 'strikes: 1', 'outs: 2']) {
    await expect.element(screen.getByLabelText(label)).toBeVisible();
  }
  const arrow = screen.getByLabelText('top').element().querySelector('path');
  // It points up: its upper corners are empty.
  expect(arrow?.isPointInFill(new DOMPoint(1, 1))).toBe(false);
});
