// What app.json cannot say by itself.
const { resolve } = require("node:path");
const { withAndroidManifest, withGradleProperties } = require("expo/config-plugins");
const { withGatewayHttp } = require("./native/gatewayHttp");
const { withOwnHttpClient } = require("./native/httpClient");
const { withOwnMainActivity } = require("./native/mainActivity");
const { buildNumbers } = require("./native/release");
const { withOwnWebPermissions } = require("./native/webPermissions");

// Another one that is read here belongs into `tools/nativeProject.mjs`, too: a change has the projects generated anew.
const { GOOGLE_MAPS_API_KEY, GOOGLE_SERVICES_JSON, IOS_SIMULATOR } = process.env;

/** Given as a path from where the command was typed, which npm keeps. */
const googleServicesFile = GOOGLE_SERVICES_JSON && resolve(process.env.INIT_CWD ?? "", GOOGLE_SERVICES_JSON);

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

/** Permissions for camera and microphone count as a need for both: stores would hide the app from who lacks one. */
const withOptionalHardware = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    modResults.manifest["uses-feature"] = ["camera", "camera.autofocus", "microphone"].map((name) => ({
      $: { "android:name": `android.hardware.${name}`, "android:required": "false" },
    }));
    return { modResults, ...rest };
  });

/** A release with all of these libraries takes more than the template gives Gradle. */
const withRoomForGradle = (config) =>
  withGradleProperties(config, (mod) => {
    const jvm = mod.modResults.find(({ key }) => key === "org.gradle.jvmargs");
    jvm.value = jvm.value.replace(/MaxMetaspaceSize=\w+/, "MaxMetaspaceSize=1024m");
    return mod;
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
    ios: {
      ...config.ios,
      ...ios,
      // For these even a simulator's build is signed, which takes a certificate from Apple.
      ...(IOS_SIMULATOR && { associatedDomains: undefined }),
    },
    // Without Google's file Android gives no address for pushes.
    android: { ...config.android, googleServicesFile, ...android },
    // Android's maps end an app that has no key for them.
    extra: { hasMapKey: Boolean(GOOGLE_MAPS_API_KEY) },
    plugins: [
      ...config.plugins,
      withGatewayHttp,
      withOwnHttpClient,
      withOwnMainActivity,
      withOwnWebPermissions,
      withOptionalHardware,
      withRoomForGradle,
      ["expo-font", { android: { fonts: androidFonts } }],
      ["react-native-maps", { androidGoogleMapsApiKey: GOOGLE_MAPS_API_KEY }],
    ],
  });
};
