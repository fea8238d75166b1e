// What app.json cannot say by itself.
const { mkdirSync, writeFileSync } = require("node:fs");
const { join } = require("node:path");
const {
  CodeGenerator,
  withAndroidManifest,
  withDangerousMod,
  withMainActivity,
} = require("expo/config-plugins");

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

/** Plain HTTP to the home gateway alone (`settings.gatewayLanAddress`); in development also to bundler and sandbox. */
const PLAIN_HTTP = {
  main: '<domain-config cleartextTrafficPermitted="true"><domain includeSubdomains="false">192.168.1.1</domain></domain-config>',
  debug: '<base-config cleartextTrafficPermitted="true" />',
};

function withGatewayHttp(config) {
  const named = withAndroidManifest(config, (mod) => {
    mod.modResults.manifest.application[0].$["android:networkSecurityConfig"] = "@xml/network_security";
    return mod;
  });
  const writeRules = (mod) => {
    for (const [variant, rule] of Object.entries(PLAIN_HTTP)) {
      const folder = join(mod.modRequest.platformProjectRoot, "app/src", variant, "res/xml");
      mkdirSync(folder, { recursive: true });
      writeFileSync(
        join(folder, "network_security.xml"),
        `<network-security-config>${rule}</network-security-config>\n`,
      );
    }
    return mod;
  };
  return withDangerousMod(named, ["android", writeRules]);
}

/**
 * Android opens an app that it had ended, or that is chosen among the recent ones, as it was first opened: with a link
 * that the customer has long followed. React Native takes that one even when they come by a new link.
 */
const FOLLOWED_ONCE = [
  {
    tag: "old-link",
    anchor: /super\.onCreate\(/,
    newSrc: `    val isRecent = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isRecent) intent.data = null`,
  },
  {
    tag: "new-link",
    anchor: /override fun onCreate\(/,
    newSrc: `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
];

const withLinksFollowedOnce = (config) =>
  withMainActivity(config, ({ modResults, ...rest }) => {
    const contents = FOLLOWED_ONCE.reduce(
      (src, change) => CodeGenerator.mergeContents({ ...change, src, offset: 0, comment: "//" }).contents,
      modResults.contents,
    );
    return { modResults: { ...modResults, contents }, ...rest };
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

module.exports = ({ config }) =>
  withQueries({
    ...config,
    plugins: [
      ...config.plugins,
      withGatewayHttp,
      withLinksFollowedOnce,
      ["expo-font", { android: { fonts: androidFonts } }],
      // Maps on Android need a key of their maker's.
      ["react-native-maps", { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY }],
    ],
  });
