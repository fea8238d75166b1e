export const en = {
  mainPage: {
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
    notHereTitle: "Not in the app yet",
    notHereText: "You can do this on our website in the meantime.",
    openWebsite: "Open website",
  },
};
