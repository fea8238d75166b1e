export const en = {
  eula: { headerText: "License agreement", acceptButton: "Agree and continue", closeButton: "Close" },
  whatsNew: {
    title: "A simpler myQuarvel",
    message: "Shop, pay and manage your devices from one calm home page.",
    getStarted: "Get started",
  },
  spanishWarning: {
    title: "Some pages are in English",
    message: "The app speaks your language. A few pages of our website do not yet.",
    continue: "Continue",
  },
  locationPage: {
    title: "Find stores and coverage near you",
    message:
      "Share your location to see the closest stores and the network around you. You can change this at any time.",
    share: "Share location",
    notNow: "Not now",
  },
  notificationsPage: {
    title: "Stay up to date",
    message: "We'll tell you about bills, outages and orders. You choose what you hear about.",
    allow: "Turn on notifications",
    notNow: "Not now",
  },
};
