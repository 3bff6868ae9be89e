/*
 * Builds the lint rules that keep the folders of src/ in layers, out of the ordered list of rooms.
 * A room's place in that list decides which others it may import from, so moving an entry changes
 * the rules for its neighbours. The list is first compared with the folders on disk, and linting
 * stops with an error where they differ. The generated rules then join the fixed ones in the
 * exported configuration.
 */
import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { rooms } from './tools/lint/rooms.js';

const names = rooms.map(([name]) => name);
/**
 * The store's place in the list: rooms down to it may use the models of rooms above them, those
 * below it may not.
 */
const floor = names.indexOf('store');

const folders = readdirSync(fileURLToPath(new URL('src', import.meta.url)), { withFileTypes: true })
  .filter((entry) => entry.isDirectory() && entry.name !== 'testing')
  .map((entry) => entry.name);
/**
 * Looks both ways: a room without a folder is a stray, and so is a folder that isn't listed.
 */
const strays = [...names.filter((name) => !folders.includes(name)), ...folders.filter((name) => !names.includes(name))];
if (strays.length > 0)
  throw new Error(`tools/lint/rooms.js and the folders of src/ don't agree on: ${strays.join(', ')}`);

/**
 * Imports of types pass, as they leave nothing behind at run time. The paths name single exports
 * of a package, the group whole patterns of addresses.
 */
const forbid = (group, message, paths = []) => ({
  'typescript/no-restricted-imports': ['error', { patterns: [{ group, allowTypeImports: true, message }], paths }],
});

const messages = {
  up: 'Imports point down the list in tools/lint/rooms.js. What must go up goes through the store, a message, or a part that the start hands in.',
  model: 'A model folder knows other models, the store and what lies below; nothing that draws, asks or decides.',
  testing: 'src/testing/ is for tests.',
  kits: 'The two kits have components of the same names: each index offers its own kit only.',
};

/** Above the design system, whose scroll view has the app's defaults. */
const ownScrollView = {
  name: 'react-native',
  importNames: ['ScrollView'],
  allowTypeImports: true,
  message: 'In that of the design system a press is heard while the keyboard is open.',
};

/**
 * One pattern for the alias and one for relative steps, so that neither spelling gets round the
 * rule.
 */
const inRoom = (name) => [`#/${name}/**`, `**/../${name}/**`];
const testing = inRoom('testing');
/**
 * For the third room, with two above it, this forbids both, then lets their model folders through
 * again if the store isn't higher up. The exceptions must follow the bans they lift, and they hold
 * for the alias only. The ban on testing comes last, so no exception touches it.
 */
const above = (index) => [
  ...names.slice(0, index).flatMap(inRoom),
  ...(index <= floor ? names.slice(0, index).map((name) => `!#/${name}/model/**`) : []),
  ...testing,
];

/**
 * The first room has nothing above it, so only testing is forbidden there, and the message says
 * so.
 */
const roomRules = names.map((name, index) => ({
  files: [`src/${name}/**`],
  rules: forbid(
    above(index),
    index === 0 ? messages.testing : messages.up,
    index < names.indexOf('design-system') ? [ownScrollView] : [],
  ),
}));

/** By their depth below `model/`, the steps that lead out of it. */
const modelRules = ['*', '*/*', '*/*/*'].map((path, depth) => ({
  files: [`src/*/model/${path}`],
  rules: forbid([...above(floor), `${'../'.repeat(depth + 1)}**`], messages.model),
}));

/** The build translates syntax for the oldest browsers (`tools/oldestBrowsers.ts`), but adds no function that they lack. */
const tooYoung = ['checkVisibility', 'canParse', 'groupBy', 'withResolvers'].map((property) => ({
  property,
  message: 'The oldest browsers lack it.',
}));

/**
 * The order of the overrides counts: where several match a file and set the same rule, the last
 * one stands. So model rules come after room rules, and the exemptions for tests come at the end.
 */
export default {
  plugins: ['typescript', 'react', 'import', 'unicorn', 'promise'],
  categories: { correctness: 'error' },
  rules: {
    'import/no-cycle': ['error', { ignoreTypes: true }],
    'typescript/no-explicit-any': 'error',
    'typescript/no-non-null-assertion': 'error',
    'typescript/consistent-type-imports': 'error',
    'react/rules-of-hooks': 'error',
    eqeqeq: ['error', 'always', { null: 'ignore' }],
    'no-console': 'off',
    'no-var': 'error',
    'prefer-const': 'error',
  },
  overrides: [
    ...roomRules,
    ...modelRules,
    {
      files: ['src/design-system/sportsbook/index.ts'],
      rules: forbid(['**/talvora/**', '**/browser-kit/**'], messages.kits),
    },
    { files: ['src/design-system/talvora/index.ts'], rules: forbid(['../**', '#/design-system/**'], messages.kits) },
    // Node.js and browsers have them, and so would hide that phones don't.
    { files: ['src/**'], rules: { 'no-restricted-globals': ['error', 'crypto', 'structuredClone', 'TextDecoder'] } },
    { files: ['src/**'], rules: { 'no-restricted-properties': ['error', ...tooYoung] } },
    {
      files: ['**/*.test.ts', '**/*.test.tsx', 'src/testing/**'],
      rules: {
        'no-restricted-globals': 'off',
        'no-restricted-properties': 'off',
        'typescript/no-restricted-imports': 'off',
        'typescript/no-non-null-assertion': 'off',
      },
    },
  ],
  ignorePatterns: ['dist', 'build', 'node_modules'],
};
