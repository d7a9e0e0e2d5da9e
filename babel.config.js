module.exports = (api) => {
  const isBrowser = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    // Functions of the UI thread carry their own source along, which a browser has no use for.
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: isBrowser }]],
  };
};
