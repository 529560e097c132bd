const Environment = require('@react-native/jest-preset/jest/react-native-env');

// How Jest tells a worker to end. It then waits for half a second, which a busy machine may need.
const END = 2;
process.on('message', (message) => {
  if (message?.[0] === END) process.exit();
});

/**
 * Apps that were tested as a whole leave timers for as long as an hour. They would run on into the next
 * file, and Jest would wait for them after the last one.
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
