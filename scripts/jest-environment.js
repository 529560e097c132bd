const Environment = require('@react-native/jest-preset/jest/react-native-env');

// Jest gives a worker half a second to end, and freeing all that the tests left takes longer.
process.once('beforeExit', () => process.exit());

module.exports = Environment;
