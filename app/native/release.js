/** What a build for the stores cannot do without. */
const missingIn = ({ BUILD_NUMBER, GOOGLE_MAPS_API_KEY, GOOGLE_SERVICES_JSON, EXPO_PUBLIC_SITE_URL }) => [
  ...(/^[1-9]\d*$/.test(BUILD_NUMBER) ? [] : ["a whole number in BUILD_NUMBER"]),
  ...(GOOGLE_MAPS_API_KEY ? [] : ["the key of Android's maps in GOOGLE_MAPS_API_KEY"]),
  ...(GOOGLE_SERVICES_JSON ? [] : ["the path of google-services.json in GOOGLE_SERVICES_JSON, for pushes"]),
  // Customers' passwords would go to a test site.
  ...(EXPO_PUBLIC_SITE_URL
    ? ["no EXPO_PUBLIC_SITE_URL (it may be exported, or stand in a file such as app/.env)"]
    : []),
];

/** Stores take each number once, so whoever gives a number builds for them. */
exports.buildNumbers = (settings) => {
  if (!settings.BUILD_NUMBER) return {};
  const missing = missingIn(settings);
  if (missing.length > 0) throw new Error(`A release needs ${missing.join(", and ")}.`);
  return {
    ios: { buildNumber: settings.BUILD_NUMBER },
    android: { versionCode: Number(settings.BUILD_NUMBER) },
  };
};
