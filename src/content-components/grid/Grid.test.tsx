import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { type ColumnDefinition, Grid } from './Grid';

test('a row that does not fit its columns stays empty and is told to the developer; the others are drawn', async () => {
  const tell = vi.spyOn(console, 'error').mockImplementation(() => undefined);
  const column: ColumnDefinition = { cellRenderer: ({ item }) => <Text>{String(item)}</Text> };
  const isText = (value: unknown) => ({ success: typeof value === 'string', error: 'no text' });
  const screen = await render(
    <Grid
      columnDefinition={[column, { ...column, schema: { safeParse: isText } }]}
      rowData={[['a'], [1, 'b'], [2, 3]]}
    />,
  );
  expect(tell.mock.calls.flat()).toEqual([
    'Invalid number of columns detected at row index: 0, col index: 0: ["a"]',
    'Invalid data detected at row index: 0, col index: 1: ["a"]; error: "no text"',
    'Invalid data detected at row index: 2, col index: 1: [2,3]; error: "no text"',
  ]);
  expect(screen.getByTestId('invalid').elements()).toHaveLength(2);
  expect(screen.container.textContent).toBe('1b');
  tell.mockRestore();
});
