import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const rooms = ['src', 'phone', 'backend', 'tools', 'e2e'];
const endings = ['', '.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts'];
const isTest = (file: string) => /\.test\.tsx?$/.test(file);

/** Whatever is there when the code runs: types are checked by themselves. */
const importPattern =
  /(?:^|\n)(?:import|export)\s+(?!type\b)(?:[^'"]*?\sfrom\s+)?['"]([#.][^'"]+)['"]|import\(['"]([#.][^'"]+)['"]\)/g;

const listFiles = () =>
  rooms.flatMap((room) =>
    readdirSync(room, { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.tsx?$/.test(file))
      .map((file) => `${room}/${file.replaceAll('\\', '/')}`),
  );

/** Who imports each file. */
function findImporters(): Map<string, string[]> {
  const importers = new Map<string, string[]>();
  const files = new Set(listFiles());
  for (const importer of files) {
    for (const [, named, lazy = ''] of readFileSync(importer, 'utf8').matchAll(importPattern)) {
      const place = named ?? lazy;
      const path = place.startsWith('#/') ? `src/${place.slice(2)}` : join(dirname(importer), place);
      for (const ending of endings) {
        if (files.has(path + ending)) importers.set(path + ending, [...(importers.get(path + ending) ?? []), importer]);
      }
    }
  }
  return importers;
}

/** "src/betslip" */
const roomOf = (file: string) => file.split('/', 2).join('/');

const quotes = (file: string, texts: readonly string[]) => {
  const test = readFileSync(file, 'utf8');
  return texts.some((text) => test.includes(text));
};

/** Words that a test would quote: texts of the removed lines of a `git diff`. */
export function findRemovedTexts(diff: string): string[] {
  const removed = diff.split('\n').filter((line) => line.startsWith('-') && !line.startsWith('---'));
  const texts = removed.flatMap((line) =>
    [...line.matchAll(/(['"`])((?:(?!\1).)+)\1|>([^<>{}]+)</g)].map(([, , quoted, drawn = '']) => quoted ?? drawn),
  );
  // Names and keys are everywhere.
  return texts.filter((text) => /\S \S/.test(text));
}

/**
 * The tests that the files can reach: first those that quote a text that has gone, then those of the same room, and of
 * each kind the nearest first, which import the files themselves or what imports them.
 */
export function findNearTests(changed: readonly string[], removedTexts: readonly string[] = []): string[] {
  const importers = findImporters();
  const reached = new Set(changed.filter((file) => existsSync(file)));
  // A set goes on to what is added to it meanwhile.
  for (const file of reached) for (const importer of importers.get(file) ?? []) reached.add(importer);
  const changedRooms = new Set(changed.map(roomOf));
  const isOfRoom = (file: string) => changedRooms.has(roomOf(file));
  const tests = [...reached].filter(isTest);
  const quoting =
    removedTexts.length === 0 ? [] : listFiles().filter((file) => isTest(file) && quotes(file, removedTexts));
  return [...new Set([...quoting, ...tests.filter(isOfRoom), ...tests])];
}
