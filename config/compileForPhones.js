/**
 * Compiles each module. An export costs phones less as a plain value than as a getter, the bundler's
 * way to follow what is assigned later: a third of a start's work went into those.
 */
const { unstable_transformerPath } = require('expo/metro-config');
const { transform } = require(unstable_transformerPath);

/**
 * An `export let` may change later and stays a getter, and so does what is handed on: it then loads when
 * read. Names that are taken out of something with a default, or from deeper, would get lost as plain
 * values. `let x; export { x }` becomes one: it stays what it was when its module had run.
 */
const NEEDS_GETTERS =
  /^\s*export\s*(?:\*|\{[^}]*\}\s*from\b|let\b|var\b|const\s*[[{][^\]}]*[=[{])/m;

module.exports = {
  transform(config, root, file, data, options) {
    const isPlain = options.platform !== 'web' && !NEEDS_GETTERS.test(data);
    const custom = { ...options.customTransformOptions, ...(isPlain && { liveBindings: 'false' }) };
    return transform(config, root, file, data, { ...options, customTransformOptions: custom });
  },
};
