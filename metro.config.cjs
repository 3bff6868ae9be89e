const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const source = path.join(__dirname, 'src');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  resolver: {
    resolveRequest: (context, name, platform) =>
      context.resolveRequest(context, name.startsWith('#/') ? path.join(source, name.slice(2)) : name, platform),
  },
});
