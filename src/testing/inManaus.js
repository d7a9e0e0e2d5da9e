const Environment = require('@react-native/jest-preset/jest/react-native-env');

/** For tests an hour behind Brasília: `@jest-environment ./src/testing/inManaus.js` */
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
