import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { UserConfig } from 'vite';

const repository = fileURLToPath(new URL('..', import.meta.url));
const webFirst = ['.web.tsx', '.web.ts', '.web.jsx', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];

/** What every browser build of the app needs: React Native drawn by react-native-web. */
export function reactNativeInBrowser(isProduction: boolean): UserConfig {
  return {
    plugins: [react({ compiler: true })],
    define: {
      __DEV__: JSON.stringify(!isProduction),
      global: 'globalThis',
      'process.env.NODE_ENV': JSON.stringify(isProduction ? 'production' : 'development'),
    },
    resolve: {
      extensions: webFirst,
      alias: [
        { find: /^react-native$/, replacement: 'react-native-web' },
        { find: /^#\//, replacement: `${repository}src/` },
      ],
      dedupe: ['react', 'react-dom', 'react-native-web'],
    },
    optimizeDeps: {
      rolldownOptions: { moduleTypes: { '.js': 'jsx' }, resolve: { extensions: webFirst } },
    },
  };
}
