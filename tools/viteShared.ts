import { resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import type { Plugin, UserConfig } from 'vite';

/** A real build's own settings in place of the dummy ones: a JSON file inside the repository, kept out of git. */
const settingsFile = process.env.SETTINGS_FILE;
const repository = fileURLToPath(new URL('..', import.meta.url));
const webFirst = ['.web.tsx', '.web.ts', '.web.jsx', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.mjs', '.json'];

/**
 * The library for gestures takes all of the library for animations with a `require`, of which nothing can be left out. It
 * uses four things.
 */
const animationsByName: Plugin = {
  name: 'animations-by-name',
  apply: 'build',
  enforce: 'pre',
  transform: {
    filter: { id: /react-native-gesture-handler.*\/reanimatedWrapper\.js$/ },
    handler: (code) =>
      `import animated, { setGestureState, useEvent, useSharedValue } from 'react-native-reanimated';
      ${code.replace(/require\('react-native-reanimated'\)/, '{ default: animated, setGestureState, useEvent, useSharedValue }')}`,
  },
};

/**
 * A view that asks for its place gets the one within its parent. The library reads its place on the page, too, which takes
 * six questions to each view above it, and asks after others have changed the page again.
 */
const placeWithinParent: Plugin = {
  name: 'place-within-parent',
  apply: 'build',
  enforce: 'pre',
  transform: {
    filter: { id: /react-native-web.*\/useElementLayout\/index\.js$/ },
    handler: (code) =>
      `${code.replace('UIManager.measure(', 'measure(')}
      function measure(node, callback) {
        const { parentElement: parent, offsetLeft, offsetTop, offsetWidth, offsetHeight } = node;
        if (!parent || node.offsetParent !== parent) return UIManager.measure(node, callback);
        const x = offsetLeft + parent.clientLeft - parent.scrollLeft;
        const y = offsetTop + parent.clientTop - parent.scrollTop;
        setTimeout(() => node.isConnected && callback(x, y, offsetWidth, offsetHeight), 0);
      }`,
  },
};

/** What every browser build of the app needs: React Native drawn by react-native-web. */
export function reactNativeInBrowser(isProduction: boolean): UserConfig {
  const define = {
    __DEV__: JSON.stringify(!isProduction),
    global: 'globalThis',
    'process.env.NODE_ENV': JSON.stringify(isProduction ? 'production' : 'development'),
  };
  return {
    plugins: [react({ compiler: true }), animationsByName, placeWithinParent],
    define,
    resolve: {
      extensions: webFirst,
      alias: [
        { find: /^react-native$/, replacement: 'react-native-web' },
        ...(settingsFile ? [{ find: '#/config/settings/buildSettings.json', replacement: resolve(settingsFile) }] : []),
        { find: /^#\//, replacement: `${repository}src/` },
      ],
      dedupe: ['react', 'react-dom', 'react-native-web'],
    },
    optimizeDeps: {
      // Found only while the first screen test draws them; the reload that follows would break that test.
      include: [
        '@apollo/client',
        '@apollo/client/react',
        '@gorhom/bottom-sheet',
        '@portabletext/react',
        '@react-navigation/bottom-tabs',
        '@react-navigation/native',
        '@react-navigation/native-stack',
        '@shopify/flash-list',
        '@tanstack/react-query',
        'date-fns',
        'graphql',
        'react-native-gesture-handler',
        'react-native-reanimated',
        'react-native-safe-area-context',
        'react-native-svg',
        'react-native-worklets',
      ],
      rolldownOptions: {
        moduleTypes: { '.js': 'jsx' },
        resolve: { extensions: webFirst },
        // In screen tests no page script defines them. The animation library asks for the last one while it loads.
        transform: { define: { ...define, 'process.env.JEST_WORKER_ID': 'undefined' } },
      },
    },
  };
}
