// The environment of all tests.
const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');

module.exports = class Environment extends NativeEnvironment {
  timers = [];
  isOver = false;

  async setup() {
    await super.setup();
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name];
      this.global[name] = (...clock) => {
        const timer = start(...clock);
        // An answer that comes at the very end would keep the process for minutes.
        if (this.isOver) clearTimeout(timer);
        else this.timers.push(timer);
        return timer;
      };
    }
  }

  /** The app's clocks run for as long as the app: here until the file's last test has ended. */
  async teardown() {
    this.isOver = true;
    this.timers.forEach(clearTimeout);
    await super.teardown();
  }
};
