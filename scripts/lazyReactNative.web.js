// React Native as styled-components gets it in a browser (see metro.config.js): each export loads on use, as on phones.
const modules = require.context(
  '../node_modules/react-native-web/dist/exports',
  true,
  /^\.\/\w+\/index\.js$/,
);

for (const path of modules.keys()) {
  Object.defineProperty(exports, path.split('/')[1], { get: () => modules(path).default });
}
