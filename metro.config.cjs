const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const source = path.join(__dirname, 'src');
// A real build's own settings in place of the dummy ones: a JSON file inside the repository, kept out of git.
const settingsFile = process.env.SETTINGS_FILE;

// The phone without a screen has no UI thread: there the animation libraries take their script-only twins.
const scriptOnlyTwins = {
  'react-native-reanimated': path.join(__dirname, 'phone/headless/reanimatedTwin.js'),
  'react-native-worklets': path.join(__dirname, 'node_modules/react-native-worklets/src/mock.ts'),
};
const isHeadless = process.env.HEADLESS_PHONE === '1';
const isInAnimationLibrary = /node_modules[\\/]react-native-(reanimated|worklets)[\\/]/;

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  cacheVersion: isHeadless ? 'headless' : 'android',
  resolver: {
    resolveRequest(context, name, platform) {
      if (settingsFile && name === '#/config/settings/buildSettings.json') {
        return { type: 'sourceFile', filePath: path.resolve(settingsFile) };
      }
      // Its other build exports whole namespaces, which the Babel preset doesn't know.
      if (name === 'htmlparser2') return { type: 'sourceFile', filePath: require.resolve('htmlparser2') };
      if (name.startsWith('#/')) return context.resolveRequest(context, path.join(source, name.slice(2)), platform);
      if (isHeadless && scriptOnlyTwins[name]) return { type: 'sourceFile', filePath: scriptOnlyTwins[name] };
      if (isHeadless && isInAnimationLibrary.test(context.originModulePath)) {
        return context.resolveRequest({ ...context, preferNativePlatform: false }, name, null);
      }
      return context.resolveRequest(context, name, platform);
    },
  },
});
