import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, mergeConfig } from 'vite';
import { reactNativeInBrowser } from '../viteShared.ts';

/** Bundles a bench that works with modules of the app for Node, with the platform's parts as the browser has them. */
export async function loadAppBench(file: string): Promise<unknown> {
  const outDir = 'dist/bench';
  await build(
    mergeConfig(reactNativeInBrowser(false), {
      configFile: false,
      logLevel: 'error',
      build: { ssr: join(import.meta.dirname, file), outDir, emptyOutDir: false },
      ssr: { noExternal: true },
    }),
  );
  return import(pathToFileURL(join(outDir, file.replace(/ts$/, 'js'))).href);
}
