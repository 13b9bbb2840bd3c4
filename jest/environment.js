// The environment of all tests.
const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment.js');

/** What Node has and the phones' engine (Hermes, as React Native 0.88 ships it) lacks. */
const MISSING_ON_PHONES = {
  'Array.prototype': ['toSorted'],
  'Int8Array.prototype.__proto__': ['toSorted', 'toReversed', 'with'],
  Array: ['fromAsync'],
  Intl: [
    'DisplayNames',
    'DurationFormat',
    'ListFormat',
    'Locale',
    'PluralRules',
    'RelativeTimeFormat',
    'Segmenter',
    'supportedValuesOf',
  ],
};

module.exports = class Environment extends NativeEnvironment {
  timers = [];
  isOver = false;

  async setup() {
    await super.setup();
    for (const [owner, names] of Object.entries(MISSING_ON_PHONES)) {
      const object = owner.split('.').reduce((value, name) => value[name], this.global);
      for (const name of names) delete object[name];
    }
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
