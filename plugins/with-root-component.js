// The phones' projects start the app by the name under which `src/app/entry.tsx` registers it.
const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const replacing = require('./replacing');

const FACTORY = 'var reactNativeFactory: RCTReactNativeFactory?';

module.exports = function withRootComponent(config, { name }) {
  const withAndroid = replacing(
    withMainActivity,
    'getMainComponentName(): String = "main"',
    `getMainComponentName(): String = "${name}"`,
  );
  // The delegate of the iPhone's scene starts the app, and asks this one for the name.
  const withIphone = replacing(
    withAppDelegate,
    FACTORY,
    `${FACTORY}\n  let reactNativeFactoryModuleName = "${name}"`,
  );
  return withIphone(withAndroid(config));
};
