const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { requireBuildConfig } = require('./config/build-config');
const { setUpOnDemand } = require('./config/setUpOnDemand');
const { splitScripts } = require('./config/splitScripts');

requireBuildConfig();

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('wasm');

const compilerOfPhones = path.join(__dirname, 'config/compileForPhones.js');

// Build configuration is written into the code, so the cache must not outlive a change of it, nor
// one of what compiles the code.
const publicValues = Object.entries(process.env)
  .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1')
  .update(JSON.stringify(publicValues))
  .update(readFileSync(compilerOfPhones))
  .digest('hex');

// A module runs when something of it is first used: half of what a start imports never is.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

config.transformerPath = compilerOfPhones;
config.transformer.asyncRequireModulePath = path.join(__dirname, 'config/asyncRequire.js');

const serialize = config.serializer.customSerializer;
const serializeApp = async (entry, preModules, graph, options) => {
  const bundle = await serialize(entry, preModules, graph, options);
  const { platform } = graph.transformOptions;
  if (!bundle.artifacts) return bundle;
  if (platform !== 'web') return setUpOnDemand(bundle);
  if (options.serializerOptions?.includeSourceMaps) return bundle;
  const context = { platform, environment: 'client' };
  return splitScripts(bundle, graph, (file) => options.createModuleId(file, context));
};
config.serializer.customSerializer = Object.assign(serializeApp, serialize);

module.exports = config;
