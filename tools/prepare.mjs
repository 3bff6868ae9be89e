// Runs before everything else, on a machine that may hold nothing but Node.js: so plain JavaScript, no packages.
// Installs the locked packages when they are missing or stale; with --browser also finds or fetches Chromium.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';

const repository = fileURLToPath(new URL('..', import.meta.url));
process.chdir(repository);

const oldestNode = JSON.parse(readFileSync('package.json', 'utf8')).engines.node.replace('>=', '');
if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
  console.error(`Node.js ${oldestNode} or newer is needed; this is ${process.version}.`);
  process.exit(1);
}

const readPackages = (lockFile) => JSON.parse(readFileSync(lockFile, 'utf8')).packages;

/** npm notes what it has installed, whoever asked for it. Packages for other systems are missing there. */
function isInstalled() {
  const note = 'node_modules/.package-lock.json';
  if (!existsSync(note)) return false;
  const installed = readPackages(note);
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { version, optional, devOptional }]) =>
      path === '' || optional || devOptional || installed[path]?.version === version,
  );
}

if (!isInstalled()) {
  console.log('Installing the locked packages ...');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed: see the lines above.');
    process.exit(1);
  }
}

function isOnPath(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.some((folder) => names.some((name) => existsSync(join(folder, name))));
}

function hasChromium() {
  if (process.env.CHROMIUM_PATH) return existsSync(process.env.CHROMIUM_PATH);
  return (
    isOnPath('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome') || hasTestToolsOwn()
  );
}

function hasTestToolsOwn() {
  const script = "import('playwright').then(({ chromium }) => process.stdout.write(chromium.executablePath()))";
  try {
    return existsSync(execFileSync(process.execPath, ['-e', script], { encoding: 'utf8' }));
  } catch {
    return false;
  }
}

function runs(command, parameters) {
  return spawnSync(command, parameters, { stdio: ['ignore', 'ignore', 'ignore'] }).status === 0;
}

const isDebianRoot = process.getuid?.() === 0 && isOnPath('apt-get');

function installs(debianPackage) {
  const install = () => runs('apt-get', ['install', '-y', debianPackage]);
  return isDebianRoot && (install() || (runs('apt-get', ['update']) && install()));
}

// The Chromium that draws no window takes the tests half the time of the whole one.
const hasShell = () => Boolean(process.env.CHROMIUM_PATH) || isOnPath('chromium-headless-shell');
if (process.argv.includes('--browser') && !hasShell() && !installs('chromium-headless-shell') && !hasChromium()) {
  console.log('Fetching Chromium for the tests ...');
  installs('chromium');
  if (!hasChromium()) runs(process.execPath, ['node_modules/playwright/cli.js', 'install', 'chromium']);
  if (!hasChromium()) {
    console.error('The tests need Chromium: install it (Debian: apt install chromium) or set CHROMIUM_PATH to it.');
    process.exit(1);
  }
}
