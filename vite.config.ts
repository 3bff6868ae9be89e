import { fileURLToPath } from 'node:url';
import { defineConfig, mergeConfig, type Plugin } from 'vite';
import { reactNativeInBrowser } from './tools/viteShared.ts';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const phonePages = ['index', 'screen'].map((page) => folder(`phone/browser/${page}.html`));

/** The navigation library's files for a page deal with the browser's history; a phone has a back button in its place. */
const nativeNavigation: Plugin = {
  name: 'native-navigation',
  enforce: 'pre',
  resolveId(source, importer) {
    const hasNativeTwin = /^\.\/(useBackButton|useDocumentTitle|useLinking)$/.test(source);
    return hasNativeTwin ? this.resolve(`${source}.native.js`, importer) : undefined;
  },
};

/** Two targets: the phone in the browser (default) and the mobile web app (`--mode web`). */
export default defineConfig(({ command, mode }) => {
  const isWeb = mode === 'web';
  const phonePlugins = isWeb ? [] : [nativeNavigation];
  return mergeConfig(reactNativeInBrowser(command === 'build'), {
    plugins: phonePlugins,
    optimizeDeps: { rolldownOptions: { plugins: phonePlugins } },
    root: folder(isWeb ? 'web' : 'phone/browser'),
    build: {
      rolldownOptions: { input: isWeb ? undefined : phonePages },
      outDir: folder(isWeb ? 'dist/web' : 'dist/phone'),
      emptyOutDir: true,
      chunkSizeWarningLimit: 4096,
    },
  });
});
