const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the modules that read them: what was built with other settings mustn't be taken again.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// styled-components requires all of React Native at once. On phones its components load on use; in browsers they don't.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'react-native-web/dist/index' && context.originModulePath.includes('styled-components')
    ? { type: 'sourceFile', filePath: require.resolve('./scripts/lazyReactNative.web.js') }
    : context.resolveRequest(context, name, platform);

module.exports = config;
