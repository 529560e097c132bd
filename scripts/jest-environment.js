const Environment = require('@react-native/jest-preset/jest/react-native-env');

// How Jest tells a worker to end. It then waits for half a second, but apps that were tested as a
// whole leave timers for as long as an hour.
const END = 2;
process.on('message', (message) => {
  if (message?.[0] === END) process.exit();
});

module.exports = Environment;
