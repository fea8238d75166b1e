export const en = {
  eulaDisclaimer: {
    disclaimerText: "By continuing, you agree to our ",
    eulaLinkText: "license agreement",
    textBetweenLinks: " and ",
    privacyLinkText: "privacy policy",
    privacyLinkHref: "https://www.quarvel.example/privacy",
    eulaLinkHint: "Opens license agreement",
    privacyLinkHint: "Opens privacy policy",
  },
};
