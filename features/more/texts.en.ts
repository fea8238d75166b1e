/**
 * Holds the English texts of the feature; its shape is the pattern for the Spanish ones.
 */
export const en = {
  more: {
    signIn: "Sign in",
    signOut: "Sign out",
    privacyChoices: "Manage privacy choices including California Consumer Privacy Act (CCPA) Opt-Out",
    noApps: "There are no other apps for this phone right now.",
    appNotOpened: "We couldn’t open that app",
    appNotOpenedAdvice: "Look for it in your app store.",
  },
};
