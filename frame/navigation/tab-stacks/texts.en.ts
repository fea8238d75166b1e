export const en = {
  /** By the tab's route name. */
  tabs: {
    Home: "Home",
    Services: "Services",
    ServicesLander: "Services",
    Devices: "Devices",
    ActivityLanderPage: "Activity",
    Controls: "Controls",
    ShopMakeover: "Shop",
    Shop: "Shop",
    More: "More",
    Chat: "Chat",
  },
  notInAppYet: {
    title: "Not in the app yet",
    advice: "You can do this on our website in the meantime.",
    openWebsite: "Open website",
  },
};
