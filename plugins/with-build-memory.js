// The template's memory lasts for a debug build. One for members looks through the classes of every
// library at once, and hangs or fails for want of it.
const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'org.gradle.jvmargs';
const VALUE = '-Xmx4096m -XX:MaxMetaspaceSize=1536m';

module.exports = (config) =>
  withGradleProperties(config, (project) => ({
    ...project,
    modResults: [
      ...project.modResults.filter(({ key }) => key !== KEY),
      { type: 'property', key: KEY, value: VALUE },
    ],
  }));
