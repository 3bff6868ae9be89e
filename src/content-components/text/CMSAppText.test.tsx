/*
 * Renders small portable texts through `CMSAppText` and compares the lines of words that come out.
 * The builders make plain blocks and list points, and `linesOf` draws them under the light theme.
 * The tests therefore check words and their order, not sizes or colours.
 */
import type { PortableTextBlock } from '@portabletext/react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { ComponentThemeProvider, ThemeOptions } from '../theme/ComponentThemeProvider';
import { CMSAppText } from './CMSAppText';

const block = (text: string, others: Partial<PortableTextBlock> = {}, marks: string[] = []): PortableTextBlock => ({
  _type: 'block',
  children: [{ _type: 'span', text, marks }],
  ...others,
});
const point = (text: string, listItem: string, level = 1) => block(text, { listItem, level });

async function linesOf(text: PortableTextBlock[]) {
  const { container } = await render(
    <ComponentThemeProvider theme={ThemeOptions.LIGHT}>
      <CMSAppText text={text} />
    </ComponentThemeProvider>,
  );
  // `innerText` follows the layout, so blocks come out on lines of their own. A run of breaks
  // counts as one, or gaps between blocks would give empty entries.
  return container.innerText.split(/\n+/);
}

test('steps keep their numbers around the points of a step', async () => {
  const steps = [
    point('Open a game', 'number'),
    point('Add selections', 'number'),
    point('a winner', 'bullet', 2),
    point('a total', 'bullet', 2),
    point('Place the bet', 'number'),
  ];
  // The level 2 bullets nest inside the second step, so the count goes on to 3. Their marker is an
  // icon and adds no text.
  expect(await linesOf(steps)).toEqual([
    '1:',
    'Open a game',
    '2:',
    'Add selections',
    'a winner',
    'a total',
    '3:',
    'Place the bet',
  ]);
});

test('what the app has no drawing for keeps its words; lines break where the editor broke them', async () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  const text = [
    block('One bet.\nEnds on Sunday.'),
    block('Pull quote', { style: 'pull-quote' }),
    block('marked', {}, ['highlight']),
    point('first', 'square'),
    point('second', 'square'),
    { _type: 'chart', value: 3 } as unknown as PortableTextBlock,
  ];
  expect(await linesOf(text)).toEqual(['One bet.', 'Ends on Sunday.', 'Pull quote', 'marked', 'first', 'second']);
});
