module.exports = (api) => {
  // Functions of the UI thread carry their own source along, which a browser has no use for.
  const worklets = { omitNativeOnlyData: api.caller((caller) => caller?.platform === 'web') };
  // The plugin gathers notes in its own options. Where Jest sees them, it takes every file for a
  // new one and compiles everything again in each run.
  Object.defineProperty(worklets, 'importForwarding', { enumerable: false, writable: true });

  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', worklets]],
  };
};
