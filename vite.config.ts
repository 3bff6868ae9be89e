import { fileURLToPath } from 'node:url';
import { defineConfig, mergeConfig } from 'vite';
import { reactNativeInBrowser } from './tools/viteShared.ts';

const folder = (path: string) => fileURLToPath(new URL(path, import.meta.url));

const phonePages = ['index', 'screen'].map((page) => folder(`phone/browser/${page}.html`));

/** Two targets: the phone in the browser (default) and the mobile web app (`--mode web`). */
export default defineConfig(({ command, mode }) => {
  const isWeb = mode === 'web';
  return mergeConfig(reactNativeInBrowser(command === 'build'), {
    root: folder(isWeb ? 'web' : 'phone/browser'),
    build: {
      rolldownOptions: { input: isWeb ? undefined : phonePages },
      outDir: folder(isWeb ? 'dist/web' : 'dist/phone'),
      emptyOutDir: true,
      chunkSizeWarningLimit: 4096,
    },
  });
});
