// `npm run check`: for what has changed since the last commit, in seconds the best part of what `npm test` does in
// minutes. It runs the tests that are nearest to the change.
import { execFileSync } from 'node:child_process';
import { buildScreenTests } from './builtTests.ts';
import { findNearTests, findRemovedTexts } from './nearTests.ts';
import { run } from './run.ts';
import { sortTests } from './sortTests.ts';

/** As many as a machine with nothing else to do runs in some ten seconds. */
const mostUnitTests = 20;
const mostScreenTests = 8;

const git = (...command: string[]) => execFileSync('git', command, { encoding: 'utf8', maxBuffer: 2 ** 28 });
const changed = git('status', '--porcelain', '--untracked-files=all', '--no-renames')
  .split('\n')
  .map((line) => line.slice(3));

const near = findNearTests(changed, findRemovedTexts(git('diff', 'HEAD', '--unified=0')));
const isInBrowser = (file: string) => file.endsWith('.tsx');
// In those of the services and in `e2e/` whole days of the sports world pass.
const isLong = (file: string) => /^(backend|e2e)\//.test(file);
const isOfChange = (file: string) => changed.some((path) => path.split('/')[0] === file.split('/')[0]);
/** Hold what is written down against the whole tree, and take no time. */
const always = ['tools/documents.test.ts', 'tools/map.test.ts', 'tools/shell.test.ts'];
const unitTests = [
  ...new Set([...always, ...near.filter((file) => !isInBrowser(file) && (!isLong(file) || isOfChange(file)))]),
].slice(0, mostUnitTests);
const screenTests = near.filter(isInBrowser).slice(0, mostScreenTests);

async function check(name: string, command: string, settings?: Record<string, string>): Promise<boolean> {
  const { isGood, output, seconds } = await run(command, settings);
  if (!isGood) console.log(`\n--- ${name}\n${output.trimEnd()}\n`);
  console.log(`${isGood ? 'ok    ' : 'FAILED'} ${name} (${seconds.toFixed(0)} s)`);
  return isGood;
}

async function checkScreens(): Promise<boolean> {
  const { plain } = sortTests('.test.tsx');
  await buildScreenTests(screenTests.filter((file) => plain.includes(file)));
  // Who waits for the answer gets it at the first failure; `npm test` gives a busy machine its time.
  const impatient = '--retry 0 --testTimeout 12000';
  return check('screen tests', `vitest run --project "screen*" ${impatient} ${screenTests.join(' ')}`, {
    BUILT_TESTS: '1',
  });
}

const results = await Promise.all([
  check('format', 'oxfmt --check .'),
  check('lint', 'npm run lint'),
  check('types', 'tsc'),
  check('unit tests', `vitest run --project "unit*" ${unitTests.join(' ')}`),
  screenTests.length === 0 || checkScreens(),
]);

const left = near.filter((file) => ![...unitTests, ...screenTests].includes(file)).length;
const furtherTests = left > 0 ? `${left} more test files that the change reaches, and ` : '';
console.log(`\n\`npm test\` runs ${furtherTests}the walks.`);
process.exit(results.every(Boolean) ? 0 : 1);
