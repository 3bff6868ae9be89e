// `npm test`: every check of the project, side by side, with one summary at the end.
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';

interface Outcome {
  name: string;
  passed: number;
  failed: number;
  seconds: number;
  output: string;
}

const reports = mkdtempSync(join(tmpdir(), 'sportsbook-tests-'));

function run(command: string): Promise<{ isGood: boolean; output: string; seconds: number }> {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, env: { ...process.env, FORCE_COLOR: '0' } });
    let output = '';
    child.stdout.on('data', (chunk) => (output += chunk));
    child.stderr.on('data', (chunk) => (output += chunk));
    child.on('close', (code) => resolve({ isGood: code === 0, output, seconds: (Date.now() - started) / 1000 }));
  });
}

async function check(name: string, command: string): Promise<Outcome> {
  const { isGood, output, seconds } = await run(command);
  return report({ name, passed: isGood ? 1 : 0, failed: isGood ? 0 : 1, seconds, output });
}

async function runTests(project: string, skippedFiles: readonly string[] = []) {
  const file = join(reports, `${project}.json`);
  rmSync(file, { force: true });
  const skip = skippedFiles.map((path) => `--exclude ${path}`).join(' ');
  const command = `vitest run --project ${project} --reporter=default --reporter=json --outputFile=${file} ${skip}`;
  const { isGood, ...outcome } = await run(command);
  const counts = countTests(file);
  // A run can fail with no failed test: a file that does not load, an error that nobody caught.
  return { name: project, ...outcome, ...counts, failed: isGood ? counts.failed : Math.max(counts.failed, 1) };
}

async function tests(project: string): Promise<Outcome> {
  const first = await runTests(project);
  if (first.failed === 0 || !first.output.includes('Browser connection was closed')) return report(first);
  // The browser has broken down: the tests that it owes get another one.
  const { passedFiles, seconds } = first;
  const rest = await runTests(project, Object.keys(passedFiles));
  const passed = Object.values(passedFiles).reduce((total, count) => total + count, rest.passed);
  return report({ ...rest, passed, seconds: seconds + rest.seconds });
}

interface TestReport {
  numPassedTests: number;
  numFailedTests: number;
  numFailedTestSuites: number;
  testResults: { name: string; assertionResults: { status: string }[] }[];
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
    };
  } catch {
    return { passed: 0, failed: 1, passedFiles: {} };
  }
}

function report(outcome: Outcome) {
  if (outcome.failed > 0) console.log(`\n--- ${outcome.name}\n${outcome.output.trimEnd()}\n`);
  console.log(`${outcome.failed > 0 ? 'FAILED' : 'ok    '} ${outcome.name} (${outcome.seconds.toFixed(0)} s)`);
  return outcome;
}

const phoneBuilds = Promise.all([
  check('phone in the browser builds', 'vite build --logLevel warn'),
  check('mobile web builds', 'vite build --mode web --logLevel warn'),
  check('Android bundle builds', 'tsx tools/buildAndroid.ts --headless'),
]);

const outcomes = (
  await Promise.all([
    check('format', 'oxfmt --check .'),
    check('lint', 'npm run lint'),
    check('types', 'tsc'),
    tests('unit'),
    phoneBuilds,
    // Both drive Chromium: one after the other, so that neither waits for the processor.
    phoneBuilds.then(async () => [await tests('screen'), await tests('walks')]),
  ])
).flat();

rmSync(reports, { recursive: true });
const sum = (key: 'passed' | 'failed') => outcomes.reduce((total, outcome) => total + outcome[key], 0);
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`);
process.exit(sum('failed') > 0 ? 1 : 0);
