const Environment = require('@react-native/jest-preset/jest/react-native-env');

// The type of the message with which Jest ends a worker process. The process exits at once. On a busy
// machine, a normal exit can take longer than half a second, and Jest would then show a warning.
const END = 2;
process.on('message', (message) => {
  if (message?.[0] === END) process.exit();
});

/**
 * Clears the timers that tests of the whole app leave behind, some of them for an hour. They would still run
 * during the next test file, and Jest would wait for them at the end.
 */
module.exports = class extends Environment {
  timers = [];

  async setup() {
    await super.setup();
    for (const name of ['setTimeout', 'setInterval']) {
      this.global[name] = new Proxy(this.global[name], {
        apply: (start, _self, values) => {
          const timer = start(...values);
          this.timers.push(new WeakRef(timer));
          return timer;
        },
      });
    }
  }

  async teardown() {
    for (const timer of this.timers) clearTimeout(timer.deref());
    await super.teardown();
  }
};
