// A restored app can use nothing of what was saved, yet libraries' records of the member would lie
// in their account. `allowBackup` ends that, but not the copy that moves to a new Android phone.
const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const NAME = 'no_transfer';

const PRIVATE = ['root', 'file', 'database', 'sharedpref'];
const FOLDERS = [...PRIVATE, ...PRIVATE.map((name) => `device_${name}`), 'external'];

// Without a path the whole folder is meant. With one, the check of a build for members refuses the
// folders of the device, for it knows fewer than Android.
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <device-transfer>
${FOLDERS.map((name) => `    <exclude domain="${name}"/>`).join('\n')}
  </device-transfer>
</data-extraction-rules>
`;

module.exports = function withNoBackup(config) {
  const withRules = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(path.join(folder, `${NAME}.xml`), RULES);
      return project;
    },
  ]);
  return withAndroidManifest(withRules, (project) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    app.$['android:dataExtractionRules'] = `@xml/${NAME}`;
    // A library says the opposite, which ends the build unless it is overruled.
    AndroidConfig.Manifest.ensureToolsAvailable(project.modResults);
    app.$['tools:replace'] = 'android:allowBackup';
    return project;
  });
};
