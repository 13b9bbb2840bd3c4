/** What the tests of both systems share. */
const shared = {
  resolver: 'react-native-reanimated/jest/resolver.js',
  // Nearly every package ships ES modules; only the heavy plain ones are left as they are.
  transformIgnorePatterns: ['node_modules/(react-dom|lodash|moment|moment-timezone|typescript)/'],
  moduleNameMapper: {
    '^#edition$': '<rootDir>/app/config/editions/orvane.ts',
    '^#/(.*)$': '<rootDir>/app/$1',
    '^axios$': require.resolve('axios/dist/node/axios.cjs'),
  },
  testEnvironment: '<rootDir>/jest/environment.js',
  setupFilesAfterEnv: ['<rootDir>/jest/complaints.ts'],
  setupFiles: ['<rootDir>/jest/nativeModules.ts'],
  // There are no snapshots, and these patterns would have Jest compile itself for their resolver.
  snapshotResolver: undefined,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/(dist|e2e|android|ios)/'],
};

/** @type {import('jest').Config} */
module.exports = {
  projects: [
    { ...shared, preset: 'jest-expo/ios' },
    // The systems differ in what they show.
    { ...shared, preset: 'jest-expo/android', testMatch: ['**/*.test.tsx'] },
  ],
  testTimeout: 120_000,
  // Workers that are never replaced grow to 2 GB each, more than many a laptop has.
  workerIdleMemoryLimit: '500MB',
  // A busy machine takes a while to free a worker's memory. Jest would call that a leak.
  workerGracefulExitTimeout: 10_000,
};
