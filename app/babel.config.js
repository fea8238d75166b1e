// Compiles the app with the Expo preset, whose own worklets and Reanimated steps are off, so that
// the plugin listed here does that work once.
module.exports = {
  presets: [["babel-preset-expo", { worklets: false, reanimated: false }]],
  plugins: ["react-native-worklets/plugin"],
};
