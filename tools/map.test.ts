/*
 * Holds the Markdown guides against the folders and files that exist, and `docs/MAP.md` against
 * the folders inside the rooms of `src/`. The tree is listed once at load; each test collects all
 * misses before it compares them with an empty list, so one failure names them all.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';

const root = fileURLToPath(new URL('..', import.meta.url));
const read = (path: string) => readFileSync(join(root, path), 'utf8');
const foldersIn = (path: string) =>
  readdirSync(join(root, path), { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => `${path}/${name}`);

const parts = ['src', 'phone', 'backend', 'e2e', 'tools', 'docs', 'web'];
const everything = parts.flatMap((part) =>
  readdirSync(join(root, part), { recursive: true, encoding: 'utf8' }).map((path) => `${part}/${path}`),
);
/**
 * `src/config/dates` adds itself, `config/dates` and `dates`, so a shortened path matches whole
 * names only.
 */
const endings = new Set(
  everything.flatMap((path) => path.split('/').map((_name, index, names) => names.slice(index).join('/'))),
);

/** Paths are written in full, or from a folder that the sentence has named: then some path has to end like that. */
function exists(path: string): boolean {
  const name = path.replace(/^#\//, 'src/').replace(/\/$/, '');
  // A path that starts with one of the parts counts as full and gets no second chance as an
  // ending.
  return parts.includes(name.split('/')[0] ?? '') ? existsSync(join(root, name)) : endings.has(name);
}

/**
 * Picks paths out of all quoted code: `check.ts` is one, `npm test` isn't. What lies in `dist/` is
 * built and may be absent.
 */
const isPath = (text: string) =>
  /^(#\/)?[\w.-]+(\/[\w.-]+)*\/?$/.test(text) && /\/|\.(tsx?|m?js|json|md)$/.test(text) && !text.startsWith('dist/');

function deadPaths(file: string): string[] {
  // Fenced blocks go first, since their backticks would upset the pairing below.
  const text = read(file).replace(/^ *```[^]*?^ *```/gm, '');
  const named = [...text.matchAll(/`([^`\n]+)`/g)].map(([, path = '']) => path).filter(isPath);
  // Links with a colon or `#` don't match, which leaves out web addresses and anchors. The others
  // start from the guide's own folder.
  const linked = [...text.matchAll(/\]\(([^):#]+)\)/g)].map(([, path = '']) => path);
  return [
    ...named.filter((path) => !exists(path)),
    ...linked.filter((path) => !existsSync(join(root, dirname(file), path))),
  ].map((path) => `${file}: ${path}`);
}

test('what the guides name is there', () => {
  const guides = ['README.md', 'ARCHITECTURE.md', ...everything.filter((path) => path.endsWith('.md'))];
  expect(guides.flatMap(deadPaths), 'These paths are gone: write where their things lie now').toEqual([]);
});

test('every folder of a room stands in the map', () => {
  const map = read('docs/MAP.md');
  // Applied twice, this gives the second level, such as `src/config/dates`. A row for something
  // deeper inside a folder covers it too.
  const missing = foldersIn('src')
    .flatMap(foldersIn)
    .filter((folder) => !map.includes(`| \`${folder}\` |`) && !map.includes(`| \`${folder}/`));
  expect(
    missing,
    'Give each of these folders its line in docs/MAP.md, in words that a customer would search for',
  ).toEqual([]);
});
