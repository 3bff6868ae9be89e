// `npm test`: every check of the project, side by side, with one summary at the end.
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { buildScreenTests } from './builtTests.ts';
import { run } from './run.ts';
import { sortTests } from './sortTests.ts';

interface Outcome {
  name: string;
  passed: number;
  failed: number;
  seconds: number;
  output: string;
}

const reports = mkdtempSync(join(tmpdir(), 'sportsbook-tests-'));

async function check(name: string, command: string): Promise<Outcome> {
  const { isGood, output, seconds } = await run(command);
  return report({ name, passed: isGood ? 1 : 0, failed: isGood ? 0 : 1, seconds, output });
}

interface Tests {
  name: string;
  /** With all that begin like it. */
  project: string;
  /** All of the project, if there are none. */
  files?: readonly string[];
  skippedFiles?: readonly string[];
  areBuilt?: boolean;
  /** Each file in a process of its own. */
  isApart?: boolean;
}

async function runTests({ name, project, files = [], skippedFiles = [], areBuilt = false, isApart }: Tests) {
  const file = join(reports, `${name.replaceAll(' ', '-')}.json`);
  rmSync(file, { force: true });
  const skip = skippedFiles.map((path) => `--exclude "${path}"`);
  const command = `vitest run --project "${project}*" --reporter=default --reporter=json --outputFile=${file}`;
  const { isGood, ...outcome } = await run(
    [command, ...files, ...skip, ...(isApart ? ['--isolate'] : [])].join(' '),
    areBuilt ? { BUILT_TESTS: '1' } : {},
  );
  const counts = countTests(file);
  // A run can fail with no failed test: a file that does not load, an error that nobody caught.
  return { name, ...outcome, ...counts, failed: isGood ? counts.failed : Math.max(counts.failed, 1) };
}

async function tests(wanted: Tests): Promise<Outcome> {
  const first = await runTests(wanted);
  const { passedFiles, failedFiles, seconds } = first;
  const isBrowserBroken = first.output.includes('Browser connection was closed');
  const isApart = wanted.project === 'unit' && failedFiles.length > 0;
  if (first.failed === 0 || !(isBrowserBroken || isApart)) return report(first);
  // What a broken browser owes gets another one; what failed among others is tried apart from them before it counts.
  const skippedFiles = [...(wanted.skippedFiles ?? []), ...Object.keys(passedFiles)];
  const rest = await runTests(isApart ? { ...wanted, files: failedFiles, isApart } : { ...wanted, skippedFiles });
  const passed = Object.values(passedFiles).reduce((total, count) => total + count, rest.passed);
  return report({ ...rest, passed, seconds: seconds + rest.seconds });
}

interface TestReport {
  numPassedTests: number;
  numFailedTests: number;
  numFailedTestSuites: number;
  testResults: { name: string; status: string; assertionResults: { status: string }[] }[];
}

function countTests(file: string) {
  try {
    const { numPassedTests, numFailedTests, numFailedTestSuites, testResults }: TestReport = JSON.parse(
      readFileSync(file, 'utf8'),
    );
    const passedFiles = testResults
      .filter(({ assertionResults }) => assertionResults.length > 0)
      .filter(({ assertionResults }) => assertionResults.every(({ status }) => status === 'passed'))
      .map(({ name, assertionResults }) => [relative('.', name), assertionResults.length] as const);
    return {
      passed: numPassedTests,
      failed: Math.max(numFailedTests, numFailedTestSuites > 0 ? 1 : 0),
      /** With the number of their tests. */
      passedFiles: Object.fromEntries(passedFiles),
      failedFiles: testResults.filter(({ status }) => status === 'failed').map(({ name }) => relative('.', name)),
    };
  } catch {
    return { passed: 0, failed: 1, passedFiles: {}, failedFiles: [] };
  }
}

function report(outcome: Outcome) {
  if (outcome.failed > 0) console.log(`\n--- ${outcome.name}\n${outcome.output.trimEnd()}\n`);
  console.log(`${outcome.failed > 0 ? 'FAILED' : 'ok    '} ${outcome.name} (${outcome.seconds.toFixed(0)} s)`);
  return outcome;
}

/** Built into one script where that is possible: it takes the browser less than half the work. */
const screenTestsBuild = buildScreenTests(sortTests('.test.tsx').plain).then(
  () => true,
  (error) => {
    console.log('The screen tests could not be built, and run from their source.', error);
    return false;
  },
);

const phoneInBrowser = check('phone in the browser builds', 'vite build --logLevel warn');
const webSite = check('web site builds', 'vite build --mode web --logLevel warn');
const androidBundle = check('Android bundle builds', 'tsx tools/buildAndroid.ts --headless');
const unitTests = tests({ name: 'unit', project: 'unit' });
const screenTests = screenTestsBuild.then((areBuilt) => tests({ name: 'screen', project: 'screen', areBuilt }));
// After the others: side by side they would wait for each other, and all of them take longer.
const walks = Promise.all([phoneInBrowser, webSite, unitTests, screenTests]).then(() =>
  tests({ name: 'walks', project: 'walks', skippedFiles: ['phone/headless/**'] }),
);

const outcomes = await Promise.all([
  phoneInBrowser,
  androidBundle,
  unitTests,
  screenTests,
  walks,
  webSite,
  check('format', 'oxfmt --check .'),
  check('lint', 'npm run lint'),
  check('types', 'tsc'),
  androidBundle.then(() => tests({ name: 'walks without a screen', project: 'walks', files: ['phone/headless'] })),
]);

rmSync(reports, { recursive: true });
const sum = (key: 'passed' | 'failed') => outcomes.reduce((total, outcome) => total + outcome[key], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') > 0 ? 1 : 0);
