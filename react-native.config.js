/** Each system has a push kit of its own; the other's stays out (see also `expo.autolinking` in package.json). */
module.exports = {
  dependencies: { '@react-native-firebase/messaging': { platforms: { ios: null } } },
};
