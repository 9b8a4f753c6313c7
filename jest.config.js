const preset = require('jest-expo/jest-preset');

/** Packages that ship untranslated modules, beside those that the preset knows. */
const translated = 'immer|@reduxjs|react-redux|redux|reselect|styled-components|@stripe|cookie';

const withoutCookies = '<rootDir>/journeys/support/withoutCookies.ts';

const logic = {
  displayName: 'logic',
  preset: 'jest-expo',
  testEnvironment: '<rootDir>/scripts/jestEnvironment.js',
  testMatch: ['<rootDir>/{src,server,scripts}/**/*.test.{ts,tsx}'],
  setupFilesAfterEnv: ['<rootDir>/scripts/jestSetup.js'],
  // The phone is played by fakes that a test can steer.
  moduleNameMapper: { '^@/platform/(\\w+)$': '<rootDir>/src/platform/$1/fake' },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(.pnpm|', `(.pnpm|${translated}|`),
  ),
};

/** The whole app with one system's branches and components. */
const phone = (system) => {
  const { watchPlugins, ...systemPreset } = require(`jest-expo/${system}/jest-preset`);
  const scripts = '\\.[jt]sx?$';
  const [, { caller }] = systemPreset.transform[scripts];
  return {
    ...systemPreset,
    displayName: system,
    testEnvironment: logic.testEnvironment,
    testMatch: ['<rootDir>/phones/**/*.phone.{ts,tsx}'],
    setupFilesAfterEnv: [
      ...logic.setupFilesAfterEnv,
      withoutCookies,
      '<rootDir>/phones/support/setUp.tsx',
    ],
    moduleNameMapper: { ...logic.moduleNameMapper, ...systemPreset.moduleNameMapper },
    transformIgnorePatterns: logic.transformIgnorePatterns,
    transform: {
      ...systemPreset.transform,
      // These presets name no Babel preset, and leave out the React Compiler unless told.
      [scripts]: [
        'babel-jest',
        { presets: ['babel-preset-expo'], caller: { ...caller, supportsReactCompiler: true } },
      ],
    },
  };
};

module.exports = {
  reporters: ['default', './scripts/testReporter.js'],
  projects: [
    logic,
    phone('android'),
    phone('ios'),
    {
      displayName: 'journeys',
      testMatch: ['<rootDir>/journeys/**/*.journey.ts'],
      setupFilesAfterEnv: [withoutCookies],
      globalSetup: '<rootDir>/journeys/support/setUp.ts',
      globalTeardown: '<rootDir>/journeys/support/tearDown.ts',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      // Settings of the build reach the server's modules through one of Expo's own.
      transform: { '\\.tsx?$|expo/virtual/': ['babel-jest', { presets: ['babel-preset-expo'] }] },
      transformIgnorePatterns: ['/node_modules/(?!expo/virtual/)'],
    },
  ],
  // A whole purchase takes about 40 s on a busy machine. Each action has a short limit of its own.
  testTimeout: 180_000,
};
