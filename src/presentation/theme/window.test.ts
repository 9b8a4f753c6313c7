test('sizes are those of an upright phone, even if it lay on its side when a message started the app', () => {
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native') as typeof import('react-native');
    const onItsSide = { width: 844, height: 390, scale: 3, fontScale: 1 };
    Dimensions.set({ window: onItsSide, screen: onItsSide });
    const { appWindow } = require('./window') as typeof import('./window');
    const { moderateScale } = require('./scaling') as typeof import('./scaling');
    expect(appWindow).toEqual({ width: 390, height: 844 });
    expect(moderateScale(100)).toBe(104);
  });
});
