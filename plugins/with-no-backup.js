// A restored app can use nothing of what was saved, yet libraries' records of the member would lie
// in their account. `allowBackup` ends that, but not the copy that moves to a new Android phone: that
// is for the rules in `modules/corvia-native`.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

module.exports = (config) =>
  withAndroidManifest(config, (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['android:dataExtractionRules'] = '@xml/no_transfer';
    // A library says the opposite, which ends the build unless it is overruled.
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    app.$['tools:replace'] = 'android:allowBackup';
    return project;
  });
