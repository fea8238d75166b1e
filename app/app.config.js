// What app.json cannot say by itself.
const { withAndroidManifest } = require("expo/config-plugins");

/** Android tells only an app that asks beforehand whether something can dial, text, mail, show a map or a store page. */
const withQueries = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    modResults.manifest.queries.push({
      intent: ["tel", "sms", "mailto", "market", "geo"].map((scheme) => ({
        action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
        data: [{ $: { "android:scheme": scheme } }],
      })),
    });
    return { modResults, ...rest };
  });

module.exports = ({ config }) =>
  withQueries({
    ...config,
    plugins: [
      ...config.plugins,
      // Maps on Android need a key of their maker's.
      ["react-native-maps", { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY }],
    ],
  });
