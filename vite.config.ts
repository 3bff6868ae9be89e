import { fileURLToPath } from 'node:url';
import { defineConfig, mergeConfig, type Plugin } from 'vite';
import { oldestBrowsers, refuseLookbehinds } from './tools/oldestBrowsers.ts';
import { compileAhead, preloadStart, startFiles } from './tools/startFiles.ts';
import { reactNativeInBrowser } from './tools/viteShared.ts';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const phonePages = ['index', 'screen'].map((page) => folder(`phone/browser/${page}.html`));

/** The steps of the phone's start, as its first module takes them. */
const phoneStart = {
  device: [folder('phone/browser/screen/main.ts')],
  platform: [folder('phone/browser/screen/completeReactNative.ts')],
  shell: [folder('phone/browser/screen/nativeViews.tsx'), folder('phone/browser/screen/drawShellLayer.tsx')],
  texts: [folder('src/config/copy/QVLocalisedString.ts')],
  start: [folder('phone/browser/screen/appWindow.ts'), folder('src/index.ts')],
  app: [folder('src/app/sportsbook.ts')],
  home: [folder('src/pages/home/Home.tsx')],
  background: [folder('src/app/tasks/BackgroundTasks.tsx')],
};
const webStart = {
  start: [folder('web/main.ts'), folder('src/index.web.ts')],
  app: [folder('src/app/sportsbook.ts')],
  home: [folder('src/pages/home/Home.tsx')],
  background: [folder('src/app/tasks/BackgroundTasks.tsx')],
};

/** The navigation library's files for a page deal with the browser's history; a phone has a back button in its place. */
const nativeNavigation: Plugin = {
  name: 'native-navigation',
  enforce: 'pre',
  resolveId(source, importer) {
    const hasNativeTwin = /^\.\/(useBackButton|useDocumentTitle|useLinking)$/.test(source);
    return hasNativeTwin ? this.resolve(`${source}.native.js`, importer) : undefined;
  },
};

/** The app's stacks are drawn by the phone, where screens take a moment to close. */
const closingStack: Plugin = {
  name: 'closing-stack',
  enforce: 'pre',
  resolveId: (source) =>
    source === '../views/NativeStackView' ? folder('phone/browser/screen/ClosingStack.tsx') : undefined,
};

/** Two targets: the phone in the browser (default) and the mobile web app (`--mode web`). */
export default defineConfig(({ command, mode }) => {
  const isWeb = mode === 'web';
  const start = isWeb ? webStart : phoneStart;
  const phonePlugins = isWeb ? [] : [nativeNavigation, closingStack];
  return mergeConfig(reactNativeInBrowser(command === 'build'), {
    plugins: [...phonePlugins, preloadStart(start), compileAhead(start), refuseLookbehinds],
    optimizeDeps: { rolldownOptions: { plugins: phonePlugins } },
    root: folder(isWeb ? 'web' : 'phone/browser'),
    build: {
      rolldownOptions: {
        input: isWeb ? undefined : phonePages,
        // One character beyond ASCII, and the browser keeps the whole file in two bytes for each.
        output: { charset: 'ascii', codeSplitting: startFiles(start) },
      },
      // Left to itself, the build tool takes browsers that grow younger with its versions.
      target: oldestBrowsers,
      outDir: folder(isWeb ? 'dist/web' : 'dist/phone'),
      emptyOutDir: true,
      chunkSizeWarningLimit: 4096,
    },
  });
});
