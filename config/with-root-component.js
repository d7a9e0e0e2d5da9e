// The phones' projects start the app by the name under which `src/app/entry.tsx` registers it.
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const replaced = require('./replaced');

const FACTORY = 'var reactNativeFactory: RCTReactNativeFactory?';

module.exports = function withRootComponent(config, { name }) {
  const withAndroid = withMainActivity(config, (project) => ({
    ...project,
    modResults: replaced(
      project.modResults,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    ),
  }));
  // The delegate of the iPhone's scene starts the app, and asks this one for the name.
  return withAppDelegate(withAndroid, (project) => ({
    ...project,
    modResults: replaced(
      project.modResults,
      FACTORY,
      `${FACTORY}\n  let reactNativeFactoryModuleName = "${name}"`,
    ),
  }));
};
