import { readdirSync, readFileSync } from 'node:fs';

const rooms = ['src', 'phone', 'backend', 'tools', 'e2e'];
const replacement = /\bvi\.(mock|unmock|doMock|doUnmock|hoisted|importActual|importMock|resetModules)\b/;

/** The others, with this ending, can share what is loaded: that takes half the time. Those that replace modules can't. */
export function sortTests(ending: '.test.ts' | '.test.tsx') {
  const files = rooms.flatMap((room) =>
    readdirSync(room, { recursive: true, encoding: 'utf8' })
      .filter((file) => file.endsWith(ending))
      .map((file) => `${room}/${file.replaceAll('\\', '/')}`),
  );
  const replacesModules = (file: string) => replacement.test(readFileSync(file, 'utf8'));
  return { replacing: files.filter(replacesModules), plain: files.filter((file) => !replacesModules(file)) };
}
