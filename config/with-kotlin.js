const { mkdirSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** Puts Kotlin code of our own into the Android app, as `app.<name>`. */
module.exports = (config, name, code) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/java/app');
      mkdirSync(folder, { recursive: true });
      writeFileSync(path.join(folder, `${name}.kt`), `package app\n\n${code}`);
      return project;
    },
  ]);
