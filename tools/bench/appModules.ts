import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, mergeConfig } from 'vite';
import { reactNativeInBrowser } from '../viteShared.ts';

/** Bundles a module of the app for Node, with the platform's parts as the browser has them, and loads it. */
export async function loadAppModule<Module>(name: string): Promise<Module> {
  const outDir = 'dist/bench';
  await build(
    mergeConfig(reactNativeInBrowser(false), {
      configFile: false,
      logLevel: 'error',
      build: { ssr: join(import.meta.dirname, `${name}.ts`), outDir, emptyOutDir: false },
      ssr: { noExternal: true },
    }),
  );
  return (await import(pathToFileURL(join(outDir, `${name}.js`)).href)) as Module;
}
