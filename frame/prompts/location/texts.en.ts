/**
 * English words for the location permission request, under the keys that rationale reads.
 */
export const en = {
  locationPermission: {
    title: "Share your location?",
    description: "We use it to show what is near you, such as stores and coverage.",
    enableLocation: "Allow",
    buttonNegative: "Don't allow",
    buttonNeutral: "Ask me later",
  },
};
