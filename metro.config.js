const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the modules that read them: what was built with other settings mustn't be taken again.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

config.resolver.resolveRequest = (context, name, platform) => {
  // styled-components requires all of React Native at once. On phones its components load on use; in browsers they don't.
  if (
    name === 'react-native-web/dist/index' &&
    context.originModulePath.includes('styled-components')
  )
    return { type: 'sourceFile', filePath: require.resolve('./scripts/lazyReactNative.web.js') };
  // Redux Toolkit both imports and re-exports Immer. Two copies wouldn't know each other's drafts.
  if (name === 'immer')
    return context.resolveRequest({ ...context, isESMImport: true }, name, platform);
  return context.resolveRequest(context, name, platform);
};

// A module runs when it is first used, not when it is imported: the first screen needs few of them.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

module.exports = config;
