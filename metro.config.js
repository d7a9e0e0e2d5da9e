const { createHash } = require('node:crypto');
const { getDefaultConfig } = require('expo/metro-config');
const { requireBuildConfig } = require('./config/build-config');

requireBuildConfig();

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('wasm');

// Build configuration is written into the code, so the cache must not outlive a change of it.
const publicValues = Object.entries(process.env)
  .filter(([key]) => key.startsWith('EXPO_PUBLIC_'))
  .sort();
config.cacheVersion = createHash('sha1').update(JSON.stringify(publicValues)).digest('hex');

module.exports = config;
