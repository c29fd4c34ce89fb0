const shared = {
  setupFiles: ['./jest.setup.js'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [
    '/node_modules/(?!(@?expo|@?react-native|@react-navigation|react-redux|standard-navigation))',
  ],
};

// The file name selects the platform: x.test.ts runs on iOS, x.android.test.ts on Android and
// x.web.test.ts in the browser preset. Tests in these folders run on both iOS and Android.
const bothPhones = ['src/shell', 'src/platform'];

module.exports = {
  // On a busy machine, a file's first test can wait this long for its modules to be compiled.
  testTimeout: 30_000,
  projects: [
    {
      ...shared,
      displayName: 'ios',
      preset: 'jest-expo/ios',
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', '\\.(android|web)\\.test\\.'],
    },
    {
      ...shared,
      displayName: 'android',
      preset: 'jest-expo/android',
      testMatch: [
        '<rootDir>/src/**/*.android.test.{ts,tsx}',
        ...bothPhones.map(folder => `<rootDir>/${folder}/**/*.test.{ts,tsx}`),
      ],
      testPathIgnorePatterns: ['/node_modules/', '\\.(ios|web)\\.test\\.'],
    },
    {
      ...shared,
      displayName: 'web',
      preset: 'jest-expo/web',
      testMatch: ['<rootDir>/src/**/*.web.test.{ts,tsx}'],
    },
    {
      displayName: 'sandbox',
      testEnvironment: 'node',
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      moduleNameMapper: shared.moduleNameMapper,
      testMatch: ['<rootDir>/{art,config,sandbox,scripts}/**/*.test.ts'],
    },
    {
      displayName: 'e2e',
      testEnvironment: 'node',
      transform: { '\\.[jt]sx?$': 'babel-jest' },
      moduleNameMapper: shared.moduleNameMapper,
      setupFilesAfterEnv: ['./e2e/harness/setup.ts'],
      testMatch: ['<rootDir>/e2e/**/*.test.ts'],
    },
  ],
};
