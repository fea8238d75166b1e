// What app.json cannot say by itself.
const { withAndroidManifest } = require("expo/config-plugins");
const { withGatewayHttp } = require("./native/gatewayHttp");
const { withOwnHttpClient } = require("./native/httpClient");
const { withOwnMainActivity } = require("./native/mainActivity");
const { buildNumbers } = require("./native/release");
const { withOwnWebPermissions } = require("./native/webPermissions");

const { GOOGLE_MAPS_API_KEY, GOOGLE_SERVICES_JSON } = process.env;

/** Android tells only an app that asks beforehand whether something can dial, text, mail, show a map or a store page, or is Tovrin, Domivo or Vexlon. */
const withQueries = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    modResults.manifest.queries.push({
      intent: ["tel", "sms", "mailto", "market", "geo", "tovrin", "domivo", "com.vexlon.security"].map(
        (scheme) => ({
          action: [{ $: { "android:name": "android.intent.action.VIEW" } }],
          data: [{ $: { "android:scheme": scheme } }],
        }),
      ),
    });
    return { modResults, ...rest };
  });

/** On Android a face that is loaded at run time serves no bold style: titles would fall back to the phone's own typeface. */
const androidFonts = [
  { face: "Regular", path: "400Regular/Geist_400Regular.ttf", weight: 400 },
  { face: "Medium", path: "500Medium/Geist_500Medium.ttf", weight: 500 },
  { face: "Bold", path: "700Bold/Geist_700Bold.ttf", weight: 700 },
].map(({ face, path, weight }) => ({
  fontFamily: `QUARVELTovaneSans-${face}`,
  fontDefinitions: [{ path: `@expo-google-fonts/geist/${path}`, weight }],
}));

module.exports = ({ config }) => {
  const { ios, android } = buildNumbers(process.env);
  return withQueries({
    ...config,
    ios: { ...config.ios, ...ios },
    // Without Google's file Android gives no address for pushes.
    android: { ...config.android, googleServicesFile: GOOGLE_SERVICES_JSON, ...android },
    // Android's maps end an app that has no key for them.
    extra: { hasMapKey: Boolean(GOOGLE_MAPS_API_KEY) },
    plugins: [
      ...config.plugins,
      withGatewayHttp,
      withOwnHttpClient,
      withOwnMainActivity,
      withOwnWebPermissions,
      ["expo-font", { android: { fonts: androidFonts } }],
      ["react-native-maps", { androidGoogleMapsApiKey: GOOGLE_MAPS_API_KEY }],
    ],
  });
};
