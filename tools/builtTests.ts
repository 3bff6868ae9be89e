import { fileURLToPath } from 'node:url';
import { build, mergeConfig, type Plugin, type UserConfig } from 'vite';
import { reactNativeInBrowser } from './viteShared.ts';

const repository = fileURLToPath(new URL('..', import.meta.url));
const folder = `${repository}dist/tests`;
const setup = 'tools/screenSetup.ts';
const scriptOf = (file: string) => file.replace(/\.tsx?$/, '.js');

/** All their modules in one script, in which a test still runs none but those that it imports, in their order. */
export function buildScreenTests(files: readonly string[]) {
  const name = (file: string) => scriptOf(file).slice(0, -'.js'.length);
  const entries = new Set([setup, ...files].map((file) => repository + file));
  return build({
    configFile: false,
    mode: 'development',
    logLevel: 'error',
    ...mergeConfig(reactNativeInBrowser(false), {
      publicDir: false,
      build: {
        outDir: folder,
        emptyOutDir: true,
        target: 'esnext',
        minify: false,
        modulePreload: false,
        cssCodeSplit: false,
        reportCompressedSize: false,
        rolldownOptions: {
          input: Object.fromEntries([setup, ...files].map((file) => [name(file), file])),
          external: /^vitest($|\/)/,
          output: {
            entryFileNames: '[name].js',
            assetFileNames: 'assets/[name][extname]',
            paths: (id: string) => `/@id/${id}`,
            strictExecutionOrder: true,
            codeSplitting: { groups: [{ debugName: 'app', name: (id: string) => (entries.has(id) ? null : 'app') }] },
          },
        },
      },
    } satisfies UserConfig),
  });
}

const runBuilt: Plugin = {
  name: 'run-built-tests',
  enforce: 'pre',
  load(id) {
    const file = id.replace(/\?.*/, '').replace(repository, '');
    if (file !== setup && !file.endsWith('.test.tsx')) return undefined;
    // With its origin, the address is left as it is: the script needs nothing more done to it.
    const script = `await import(/* @vite-ignore */ location.origin + '/${scriptOf(file)}');`;
    if (file !== setup) return script;
    return `
      const styles = Object.assign(document.createElement('link'), { rel: 'stylesheet', href: '/assets/style.css' });
      const areLoaded = new Promise((resolve, reject) => Object.assign(styles, { onload: resolve, onerror: reject }));
      document.head.append(styles);
      await areLoaded;
      ${script}`;
  },
};

/** For the test server, in place of what the tests' source needs. */
export const builtTests: UserConfig = {
  cacheDir: 'node_modules/.vite-built-tests',
  publicDir: folder,
  plugins: [runBuilt],
  optimizeDeps: { noDiscovery: true },
};
