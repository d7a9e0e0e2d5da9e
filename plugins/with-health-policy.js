// What the page of the health records' policy in `modules/corvia-native` reads of the configuration.
const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

const { addMetaDataItemToMainApplication, getMainApplicationOrThrow } = AndroidConfig.Manifest;

module.exports = (config, { address, ground }) =>
  withAndroidManifest(config, (project) => {
    const app = getMainApplicationOrThrow(project.modResults);
    addMetaDataItemToMainApplication(app, 'app.corvia.POLICY_ADDRESS', address);
    // Android hands it on as a number.
    addMetaDataItemToMainApplication(app, 'app.corvia.POLICY_GROUND', ground);
    return project;
  });
