/**
 * English wording for the internet page; its shape sets the keys for translations.
 */
export const en = {
  internetLander: {
    notLoaded: "We couldn't load your internet service",
    forYou: "For you",
    serviceCheckupTitle: "Service checkup",
    serviceCheckupLoading: "Checking your service…",
    serviceCheckupErrorHeader: "We couldn't check your service",
  },
};
