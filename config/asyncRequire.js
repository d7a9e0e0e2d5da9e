/** Stands behind every `import()`: loads the scripts that hold its code, then runs it. */
const asyncRequire = require('expo/internal/async-require-module');

const loading = new Map();

/** Named as the bundler names its own in development: by that the app blames the connection. */
const notLoaded = (file) =>
  Object.assign(new Error(`${file} could not be loaded`), { name: 'AsyncRequireError' });

function load(file) {
  if (!loading.has(file)) {
    const loaded = new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = file;
      script.onload = resolve;
      script.onerror = () => {
        script.remove();
        reject(notLoaded(file));
      };
      document.head.append(script);
    });
    loading.set(file, loaded);
    // The next import tries again.
    loaded.catch(() => loading.delete(file));
  }
  return loading.get(file);
}

/**
 * A module that throws as it first runs fails its import alone, as in browsers. A phone's loader
 * would tell `ErrorUtils`, which ends the app, and hand out an empty module.
 */
function importAtOnce(...module) {
  const { ErrorUtils } = globalThis;
  globalThis.ErrorUtils = undefined;
  try {
    return asyncRequire(...module);
  } catch (error) {
    return Promise.reject(error);
  } finally {
    globalThis.ErrorUtils = ErrorUtils;
  }
}

function importModule(number, paths, name) {
  // Only the browser's build is split; see `splitScripts.js`.
  const scripts = globalThis.scriptsOfImports?.[number];
  if (!scripts) return importAtOnce(number, paths, name);
  // Without its paths, the bundler does not take code that throws for code that is missing.
  return Promise.all(scripts.map(load)).then(() => asyncRequire(number, null, name));
}

module.exports = Object.assign(importModule, asyncRequire);
