const vm = require("node:vm");
const PhoneEnvironment = require("@react-native/jest-preset/jest/react-native-env");

const never = new Promise(() => {});

/** A phone with a sandbox of its own, as `npm run android` and `npm run ios` start it. */
module.exports = class extends PhoneEnvironment {
  isOn = true;
  timers = [];

  /** In the context that Jest would make, each use of a global like `Object` is a slow call into Node. */
  constructor(...given) {
    const { createContext } = vm;
    vm.createContext = () => createContext(vm.constants.DONT_CONTEXTIFY);
    super(...given);
    vm.createContext = createContext;
  }

  async setup() {
    await super.setup();
    const { startPhoneSandbox } = await import("../../../tools/phoneSandbox.mjs");
    this.sandbox = await startPhoneSandbox({ isQuiet: true });
    this.global.process.env.EXPO_PUBLIC_SITE_URL = this.sandbox.url;
    this.global.outside = {
      fetch: (...request) => fetch(...request).finally(() => (this.isOn ? undefined : never)),
      loadJsdom: () => require("jsdom"),
    };
    for (const name of ["setTimeout", "setInterval", "setImmediate"])
      this.global[name] = this.whileOn(globalThis[name]);
  }

  /** An app never stops by itself: its timers end when the phone is switched off. */
  whileOn(start) {
    return (act, ...rest) => {
      const timer = start((...given) => this.isOn && act(...given), ...rest);
      if (start !== setImmediate) this.timers.push(timer);
      return timer;
    };
  }

  async teardown() {
    this.isOn = false;
    this.timers.forEach(clearTimeout);
    this.sandbox?.stop();
    await super.teardown();
  }
};
