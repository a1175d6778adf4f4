/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo',
  moduleNameMapper: {
    '^#/platform/build$': '<rootDir>/src/testing/build.ts',
    '^#/(.*)$': '<rootDir>/src/$1',
  },
  testMatch: ['<rootDir>/{src,local,tools}/**/*.test.{ts,tsx}'],
}
