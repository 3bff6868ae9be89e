import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';

const root = fileURLToPath(new URL('..', import.meta.url));

/** How the code names a module, a view or an event of the shell. */
const names = [
  /\b(?:guardedModule|nativeModule|nativeView)(?:<[^(]*>)?\('([\w-]+)'/g,
  /\bNativeModules\.(\w+)/g,
  /_NATIVE_VIEW = '(\w+)'/g,
  /safeNativeEventEmitter\([^)]*\)*\.addListener(?:<[^(]*>)?\(\s*'([\w-]+)'/g,
];

test('whoever builds the shell finds all that the app asks of it', () => {
  const guide = readFileSync(`${root}docs/SHELL.md`, 'utf8');
  const sources = readdirSync(`${root}src`, { recursive: true, encoding: 'utf8' }).filter(
    (path) => /\.tsx?$/.test(path) && !/\.(test|web)\.|^testing/.test(path),
  );
  const asked = new Set(
    sources.flatMap((path) => {
      const source = readFileSync(`${root}src/${path}`, 'utf8');
      return names.flatMap((pattern) => [...source.matchAll(pattern)].map(([, name = '']) => name));
    }),
  );
  expect(asked.size).toBeGreaterThan(40);
  expect(
    [...asked].filter((name) => !guide.includes(`\`${name}\``)),
    'Give each of these its line in docs/SHELL.md',
  ).toEqual([]);
});
