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

/**
 * The tests that the files can reach: first those of the same room, and of each kind the nearest first, which import the
 * files themselves or what imports them.
 */
export function findNearTests(changed: readonly string[]): string[] {
  const importers = findImporters();
  const reached = new Set(changed.filter((file) => existsSync(file)));
  // A set goes on to what is added to it meanwhile.
  for (const file of reached) for (const importer of importers.get(file) ?? []) reached.add(importer);
  const changedRooms = new Set(changed.map(roomOf));
  const isOfRoom = (file: string) => changedRooms.has(roomOf(file));
  const tests = [...reached].filter(isTest);
  return [...tests.filter(isOfRoom), ...tests.filter((file) => !isOfRoom(file))];
}
