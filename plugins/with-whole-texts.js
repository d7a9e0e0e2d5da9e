// Texts are measured by the widths of their letters. Since Android 15 they are drawn by their ink: a
// line that just fits breaks, and its last word lies outside.
const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

const WHOLE = { name: 'WholeText', parent: 'android:Widget.TextView' };

const ITEMS = [
  { parent: getAppThemeGroup(), name: 'android:textViewStyle', value: `@style/${WHOLE.name}` },
  { parent: WHOLE, name: 'android:useBoundsForWidth', value: 'false' },
];

module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    for (const item of ITEMS) assignStylesValue(project.modResults, { add: true, ...item });
    return project;
  });
