// The phones' projects start the app by the name under which `src/app/entry.tsx` registers it.
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const replaced = require('./replaced');

module.exports = function withRootComponent(config, { name }) {
  const withAndroid = withMainActivity(config, (project) => ({
    ...project,
    modResults: replaced(
      project.modResults,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    ),
  }));
  return withAppDelegate(withAndroid, (project) => ({
    ...project,
    modResults: replaced(project.modResults, 'withModuleName: "main"', `withModuleName: "${name}"`),
  }));
};
