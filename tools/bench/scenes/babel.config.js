module.exports = (api) => {
  const platform = api.caller((caller) => caller?.platform);
  return {
    presets: [["babel-preset-expo", { worklets: false, reanimated: false }]],
    // Phones run worklets on a thread of their own and need their source as text; the browser would only carry it.
    plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: platform === "web" }]],
  };
};
