// Texts are measured by the widths of their letters. Since Android 15 they are drawn by their ink: a
// line that just fits breaks, and its last word lies outside.
const { withAndroidStyles } = require('expo/config-plugins');

const NAME = 'WholeText';

const item = (name, value) => ({ $: { name }, _: value });

/** Made again in a project that has it, nothing may stand there twice. */
const put = (entry, entries) => [...entries.filter(({ $ }) => $.name !== entry.$.name), entry];

module.exports = (config) =>
  withAndroidStyles(config, (project) => {
    const { resources } = project.modResults;
    const theme = resources.style.find(({ $ }) => $.name === 'AppTheme');
    theme.item = put(item('android:textViewStyle', `@style/${NAME}`), theme.item);
    const style = {
      $: { name: NAME, parent: 'android:Widget.TextView' },
      item: [item('android:useBoundsForWidth', 'false')],
    };
    resources.style = put(style, resources.style);
    return project;
  });
