// `npm run check`: for what has changed since the last commit, in seconds the best part of what `npm test` does in
// minutes. It runs the tests that are nearest to the change.
import { execFileSync } from 'node:child_process';
import { buildScreenTests } from './builtTests.ts';
import { findNearTests } from './nearTests.ts';
import { run } from './run.ts';
import { sortTests } from './sortTests.ts';

/** As many as a machine with nothing else to do runs in some ten seconds. */
const mostUnitTests = 20;
const mostScreenTests = 8;

const changed = execFileSync('git', ['status', '--porcelain', '--untracked-files=all', '--no-renames'], {
  encoding: 'utf8',
})
  .split('\n')
  .map((line) => line.slice(3));

const near = findNearTests(changed);
const isInBrowser = (file: string) => file.endsWith('.tsx');
// In those of the services and in `e2e/` whole days of the sports world pass.
const isLong = (file: string) => /^(backend|e2e)\//.test(file);
const isOfChange = (file: string) => changed.some((path) => path.split('/')[0] === file.split('/')[0]);
const unitTests = near
  .filter((file) => !isInBrowser(file) && (!isLong(file) || isOfChange(file)))
  .slice(0, mostUnitTests);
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
  return check('screen tests', `vitest run --project "screen*" ${screenTests.join(' ')}`, { BUILT_TESTS: '1' });
}

const results = await Promise.all([
  check('format', 'oxfmt --check .'),
  check('lint', 'npm run lint'),
  check('types', 'tsc'),
  unitTests.length === 0 || check('unit tests', `vitest run --project "unit*" ${unitTests.join(' ')}`),
  screenTests.length === 0 || checkScreens(),
]);

const left = near.length - unitTests.length - screenTests.length;
if (left > 0) console.log(`\n\`npm test\` runs ${left} more test files that the change reaches, and the walks.`);
process.exit(results.every(Boolean) ? 0 : 1);
