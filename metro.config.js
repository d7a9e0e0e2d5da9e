const { createHash } = require('node:crypto');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { requireBuildConfig } = require('./config/build-config');
const { splitScripts } = require('./config/splitScripts');

requireBuildConfig();

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('wasm');

// Build configuration is written into the code, so the cache must not outlive a change of it.
const publicValues = Object.entries(process.env)
  .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1').update(JSON.stringify(publicValues)).digest('hex');

// A module runs when something of it is first used: half of what a start imports never is.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformer.asyncRequireModulePath = path.join(__dirname, 'config/asyncRequire.js');

const serialize = config.serializer.customSerializer;
const serializeForBrowser = async (entry, preModules, graph, options) => {
  const bundle = await serialize(entry, preModules, graph, options);
  const { platform } = graph.transformOptions;
  if (platform !== 'web' || !bundle.artifacts || options.serializerOptions?.includeSourceMaps) {
    return bundle;
  }
  const context = { platform, environment: 'client' };
  return splitScripts(bundle, graph, (file) => options.createModuleId(file, context));
};
config.serializer.customSerializer = Object.assign(serializeForBrowser, serialize);

module.exports = config;
