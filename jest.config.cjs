const { transformIgnorePatterns } = require('jest-expo/jest-preset')

/** Packages without a form that Jest can read as it is. */
const translated = [
  '@sentry',
  'htmlparser2',
  'entities',
  'domhandler',
  'domutils',
  'domelementtype',
  'dom-serializer',
  'qr',
]

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: ['<rootDir>/src/testing/gestures.ts', '<rootDir>/src/testing/timers.ts'],
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!(', `(?!(${translated.join('|')}|`),
  ),
  moduleNameMapper: {
    // What it gives to phones is not compiled for tests.
    '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
    '^react-native-maps$': '<rootDir>/src/testing/maps.tsx',
    '^#/platform/build$': '<rootDir>/src/testing/build.ts',
    '^#/(.*)$': '<rootDir>/src/$1',
  },
  // Some draw dozens of screens or start services, and the machine may be busy.
  testTimeout: 60_000,
  testMatch: ['<rootDir>/{src,local,tools}/**/*.test.{ts,tsx}'],
}
