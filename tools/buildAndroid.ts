// `npm run build:android`: the Android bundle and its bytecode. With --headless, the bundle that the phone without a
// screen runs: the same source, with the animation libraries' script-only twins.
import { spawnSync } from 'node:child_process';
import { mkdirSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';

const isHeadless = process.argv.includes('--headless');
const folder = isHeadless ? 'dist/headless' : 'dist/android';
const bundle = join(folder, 'index.bundle');
const scriptMap = `${bundle}.map`;

function run(command: string, parameters: string[], environment: Record<string, string> = {}) {
  const { status, stdout, stderr } = spawnSync(command, parameters, {
    encoding: 'utf8',
    maxBuffer: 256 * 1024 * 1024,
    env: { ...process.env, ...environment },
  });
  if (status === 0) return;
  // The compiler quotes whole minified lines.
  const lines = `${stdout}${stderr}`.split('\n').map((line) => line.slice(0, 300));
  console.error(lines.slice(-40).join('\n'));
  process.exit(1);
}

mkdirSync(folder, { recursive: true });
run(
  process.execPath,
  `node_modules/react-native/cli.js bundle --platform android --dev false --entry-file src/index.ts`
    .split(' ')
    .concat('--bundle-output', bundle, '--assets-dest', join(folder, 'assets'))
    // Nobody downloads the headless one. It is built beside other checks: each further worker would cost them more than it helps.
    .concat(isHeadless ? ['--minify', 'false', '--max-workers', '3'] : ['--sourcemap-output', scriptMap]),
  isHeadless ? { HEADLESS_PHONE: '1' } : {},
);

if (!isHeadless) {
  const compiler = dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json'));
  const system = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as string];
  if (!system) throw new Error(`No bytecode compiler for ${process.platform}`);
  const bytecode = join(folder, 'index.hbc');
  run(
    join(compiler, 'hermesc', system, 'hermesc'),
    '-w -O -emit-binary -output-source-map -out'.split(' ').concat(bytecode, bundle),
  );
  // Reported errors name places in the bytecode: this leads from there to the source.
  const compose = 'node_modules/react-native/scripts/compose-source-maps.js';
  run(process.execPath, [compose, scriptMap, `${bytecode}.map`, '-o', join(folder, 'index.map')]);
  console.log(`${bytecode}: ${(statSync(bytecode).size / 1024 / 1024).toFixed(1)} MB`);
}
