import { NativeModules } from 'react-native';
import { expect, test, vi } from 'vitest';
import { guardedModule } from './guardedModule';

test('what fails in a module is reported without what it was given, and stops nobody', async () => {
  const report = vi.spyOn(console, 'error').mockReturnValue();
  NativeModules.Frail = {
    count: 2,
    double(this: { count: number }) {
      return this.count * 2;
    },
    tell(token: string) {
      throw new Error(token);
    },
    ask: async (token: string) => Promise.reject(new Error(token)),
  };
  const frail = guardedModule<{ double(): number; tell(token: string): void; ask(token: string): Promise<void> }>(
    'Frail',
  );
  expect([frail?.double(), frail?.tell('secret'), await frail?.ask('secret')]).toEqual([4, undefined, undefined]);
  expect(report.mock.calls).toEqual([['Frail.tell has failed'], ['Frail.ask has failed']]);
  expect(guardedModule('Missing')).toBeUndefined();
});
