const Environment = require('@react-native/jest-preset/jest/react-native-env');

/** For test files whose phone is an hour behind Brasília: `@jest-environment ./config/in-manaus` */
module.exports = class extends Environment {
  home = process.env.TZ;

  async setup() {
    process.env.TZ = 'America/Manaus';
    await super.setup();
  }

  async teardown() {
    process.env.TZ = this.home;
    await super.teardown();
  }
};
