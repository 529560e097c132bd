module.exports = {
  preset: 'jest-expo',
  testMatch: ['<rootDir>/{src,packages,school,gallery,scripts}/**/*.test.{ts,tsx}'],
  testEnvironment: '<rootDir>/scripts/jest-environment.js',
  testTimeout: 90_000,
  setupFilesAfterEnv: ['<rootDir>/scripts/jest-setup.ts'],
  // Jest loads packages with `require`, for which the package.json of constate has no entry.
  moduleNameMapper: { '^constate$': '<rootDir>/node_modules/constate/dist/index.js' },
  transformIgnorePatterns: [
    // Packages that are published untranspiled. All others are used as they are.
    '/node_modules/(?!(.pnpm|react-native|@react-native|@react-native-community|expo|@expo|@react-navigation|react-navigation|@sentry|styled-components|constate|intl-pluralrules|markdown-it|entities|htmlparser2|domhandler|domutils|domelementtype|dom-serializer|linkify-it|mdurl|uc.micro|punycode.js)[/@-]?)',
  ],
};
